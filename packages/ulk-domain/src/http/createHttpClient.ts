/*
 * Binds one set of client options to a function for each supported HTTP method. They all go
 * through `request`, which hands path, options and body to `buildRequest`, sends the result with
 * `sendRequest` and passes the response to a parser, unless `parseResponse` is off in the built
 * request. Nothing is stored between calls except the merged options.
 */
import { buildRequest } from "./buildRequest.ts";
import type { HttpClientOptions, HttpRequestOptions } from "./buildRequest.ts";
import { parseResponse } from "./parseResponse.ts";
import { defaultTimeout, sendRequest } from "./sendRequest.ts";

const defaultOptions = {
  credentials: "same-origin",
  maxAttempts: 3,
  requestTimeoutInMilliseconds: defaultTimeout,
  parseResponse: true,
} satisfies HttpClientOptions;

const assertBaseUrl = (baseUrl: string) => {
  try {
    // The constructor throws for a base that isn't absolute, such as "films", so a wrong setting
    // fails when the client is created and not at its first request.
    new URL("/", baseUrl);
  } catch {
    throw new Error(`Base URL '${baseUrl}' is invalid`);
  }
};

/**
 * A client for one server. Its methods return the parsed body, typed by the caller, or throw an
 * `HttpError`; with `parseResponse` false they return the raw response.
 */
export const createHttpClient = (options: HttpClientOptions = {}) => {
  // An option that is present but undefined still replaces its default here.
  const clientOptions = { ...defaultOptions, ...options };
  if (clientOptions.baseUrl !== undefined) assertBaseUrl(clientOptions.baseUrl);

  const request = async <Result>(
    method: string,
    path: string,
    requestOptions?: HttpRequestOptions,
    body?: unknown,
    parse: typeof parseResponse = parseResponse,
  ) => {
    const built = buildRequest(method, path, clientOptions, requestOptions, body);
    const response = await sendRequest(built);
    // The cast checks nothing at run time: `Result` is the caller's claim about the body.
    return (built.parseResponse ? await parse(response, built.expects) : response) as Result;
  };

  return {
    get: <Result>(path: string, requestOptions?: HttpRequestOptions) =>
      request<Result>("GET", path, requestOptions),
    post: <Result>(path: string, body?: unknown, requestOptions?: HttpRequestOptions) =>
      request<Result>("POST", path, requestOptions, body),
    put: <Result>(path: string, body?: unknown, requestOptions?: HttpRequestOptions) =>
      request<Result>("PUT", path, requestOptions, body),
    // The body comes last here, unlike in `post` and `put`.
    delete: <Result>(path: string, requestOptions?: HttpRequestOptions, body?: unknown) =>
      request<Result>("DELETE", path, requestOptions, body),
    /** Returns the status of the response, also of a failed one. */
    head: <Result = number>(path: string, requestOptions?: HttpRequestOptions) =>
      request<Result>("HEAD", path, requestOptions, undefined, async ({ status }) => status),
  };
};

export type HttpClient = ReturnType<typeof createHttpClient>;
