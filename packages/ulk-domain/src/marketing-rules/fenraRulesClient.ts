import type { FenraConfiguration } from "../configuration/Configuration.ts";
import { ApiClientHolder } from "../http/ApiClientHolder.ts";
import type { HttpRequestOptions } from "../http/buildRequest.ts";
import { createHttpClient } from "../http/createHttpClient.ts";
import { shareInFlight } from "../http/shareInFlight.ts";
import { Logger } from "../logger/logger.ts";
import { createExperienceBatcher } from "./createExperienceBatcher.ts";
import type { ExperiencesResponse } from "./experiences.ts";

interface FenraClientSettings extends FenraConfiguration {
  /** That of the sales API. */
  authTokenProvider: () => Promise<string>;
}

const fenraRulesClientLogger = new Logger({ messagePrefix: "Wexel Fenra Rules Client" });

const createFenraRulesClient = ({
  url,
  authTokenProvider,
  maxAttempts = 3,
  requestTimeoutInMilliseconds = 1000,
  requestWindowInMilliseconds = 100,
}: FenraClientSettings) => {
  const http = createHttpClient({
    // Empty if the chain doesn't have this service, which is no valid base URL.
    baseUrl: url || undefined,
    credentials: "omit",
    expects: "record",
    headers: { Accept: "application/json", "Content-Type": "application/json" },
    maxAttempts,
    requestTimeoutInMilliseconds,
  });
  const authorise = async (options?: HttpRequestOptions): Promise<HttpRequestOptions> => {
    const headers = new Headers(options?.headers);
    headers.set("Authorization", `Bearer ${await authTokenProvider()}`);
    return { ...options, headers };
  };
  const get = shareInFlight(
    async (path, options) => http.get(path, await authorise(options)),
    fenraRulesClientLogger,
  );

  return {
    /** Returns the experiences of all parts of the page that were requested together. */
    getExperiences: createExperienceBatcher(
      async (request) =>
        http.post<ExperiencesResponse>("/v2/experiences/get", request, await authorise()),
      requestWindowInMilliseconds,
    ),
    getSites: (query: object) => get<unknown>("/v2/Site/nearest", { queryParams: query }),
  };
};

/** The service that knows which films to promote to whom. */
export const fenraRulesClient = new ApiClientHolder(createFenraRulesClient);
