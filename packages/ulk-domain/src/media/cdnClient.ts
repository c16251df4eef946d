import type { CdnConfiguration } from "../configuration/Configuration.ts";
import { ApiClientHolder } from "../http/ApiClientHolder.ts";
import { createHttpClient } from "../http/createHttpClient.ts";
import * as HttpStatusCode from "../http/HttpStatusCode.ts";
import type { Film } from "../sales-api/contract/films.ts";
import { CdnClientError, CdnClientErrorCode } from "./CdnClientError.ts";
import { createMediaUrls } from "./createMediaUrls.ts";
import type { MediaEntityOptions } from "./createMediaUrls.ts";
import { createReleaseMediaUrls } from "./createReleaseMediaUrls.ts";

/** The guest is waiting for a video, which the browser can often play without knowing its type. */
const mediaTypeOptions = {
  parseResponse: false,
  maxAttempts: 1,
  requestTimeoutInMilliseconds: 10_000,
};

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

    /** Checks with the server. Any failure counts as unavailable. */
    isCdnMediaAvailable: async (url: string | undefined) => {
      if (!url) return false;
      return (await head(url).catch(() => undefined)) === HttpStatusCode.OK;
    },

    /** The content type, if the server has the file. */
    getCdnMediaType: async (url: string | undefined) => {
      if (!url) return undefined;
      const response = await head<Response>(url, mediaTypeOptions).catch(() => undefined);
      const isFound = response?.status === HttpStatusCode.OK;
      return (isFound && response.headers.get("content-type")) || undefined;
    },
  };
};

/** Turns entities into the addresses of their pictures and clips. */
export const cdnClient = new ApiClientHolder(createCdnClient);
