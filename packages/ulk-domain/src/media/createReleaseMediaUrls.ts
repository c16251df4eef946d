import type { CdnConfiguration } from "../configuration/Configuration.ts";
import { buildUrl } from "../http/buildUrl.ts";
import { createMediaGetters } from "./createMediaGetters.ts";
import { ReleaseMediaType } from "./mediaTypes.ts";

/** The media of a film on the distributors' server, by the id of its release. */
export const createReleaseMediaUrls =
  ({ url }: NonNullable<CdnConfiguration["quorvex"]>) =>
  (releaseId: string) =>
    createMediaGetters(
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
