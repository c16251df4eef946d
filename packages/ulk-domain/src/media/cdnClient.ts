import type { CdnConfiguration } from "../configuration/Configuration.ts";
import { ApiClientHolder } from "../http/ApiClientHolder.ts";
import { createHttpClient } from "../http/createHttpClient.ts";
import { HttpStatusCode } from "../http/HttpStatusCode.ts";
import type { Film } from "../sales-api/contract/films.ts";
import { CdnClientError, CdnClientErrorCode } from "./CdnClientError.ts";
import { createMediaUrls } from "./createMediaUrls.ts";
import type { MediaEntityOptions } from "./createMediaUrls.ts";
import { createReleaseMediaUrls } from "./createReleaseMediaUrls.ts";

const createCdnClient = ({ wexel, quorvex }: Partial<CdnConfiguration>) => {
  if (!wexel) throw new CdnClientError(CdnClientErrorCode.WexelProviderNotConfigured);
  const mediaUrls = createMediaUrls(wexel);
  const getReleaseMedia = quorvex && createReleaseMediaUrls(quorvex);
  const { head } = createHttpClient();

  return {
    ...mediaUrls,

    /** Media of the film's release, where the distributors' server is set up and has one. */
    film: ({ id, externalIds }: Film, options?: MediaEntityOptions) => {
      const releaseId = externalIds?.quorvexReleaseId;
      return getReleaseMedia && releaseId
        ? getReleaseMedia(releaseId)
        : mediaUrls.film(id, options);
    },

    /** Asks the server. Any failure counts as no. */
    isCdnMediaAvailable: async (url: string | undefined) => {
      if (!url) return false;
      return (await head(url).catch(() => undefined)) === HttpStatusCode.OK;
    },

    /** The content type that the server names, if it has the medium. */
    getCdnMediaType: async (url: string | undefined) => {
      if (!url) return undefined;
      const answer = await head<Response>(url, { parseResponse: false }).catch(() => undefined);
      const isFound = answer?.status === HttpStatusCode.OK;
      return (isFound && answer.headers.get("content-type")) || undefined;
    },
  };
};

/** Turns entities into the addresses of their pictures and clips. */
export const cdnClient = new ApiClientHolder(createCdnClient);
