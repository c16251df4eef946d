import type { CdnConfiguration } from "../configuration/Configuration.ts";
import { buildUrl } from "../http/buildUrl.ts";
import { mediaOf } from "./mediaOf.ts";
import { ReleaseMediaType } from "./mediaTypes.ts";

/** What the distributors' server has of a film, by the id of its release. */
export const createReleaseMediaUrls =
  ({ url }: NonNullable<CdnConfiguration["quorvex"]>) =>
  (releaseId: string) =>
    mediaOf(
      {
        poster: ReleaseMediaType.FilmPoster,
        backdrop: ReleaseMediaType.FilmBackdrop,
        advertisement: ReleaseMediaType.FilmAdvertisement,
        motionPoster: ReleaseMediaType.FilmMotionPoster,
        still: ReleaseMediaType.FilmStill,
        titleTreatment: ReleaseMediaType.FilmTitleTreatment,
        trailer: ReleaseMediaType.FilmTrailer,
        shortTrailer: ReleaseMediaType.FilmTrailer,
      },
      (type, { width, height, sequenceNumber }) =>
        buildUrl(
          "release/{releaseId}/media/{type}",
          url,
          { releaseId, type },
          { width, height, sequenceNumber },
        ),
    );
