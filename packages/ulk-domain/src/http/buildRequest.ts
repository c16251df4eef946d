import { buildUrl } from "./buildUrl.ts";
import type { ExpectedContent } from "./expectedContent.ts";
import type { PollingConfiguration } from "./poll.ts";

interface SendingOptions {
  /** Whether cookies go with the request. */
  credentials?: RequestCredentials;
  /** How the browser's own cache is used. */
  cache?: RequestCache;
  /** The first attempt included. */
  maxAttempts?: number;
  /** Of each attempt. */
  requestTimeoutInMilliseconds?: number;
  /** Returns the parsed body; if false, the raw response, whatever its status. */
  parseResponse?: boolean;
  /** What a successful response must contain, unless its status says that it is empty. */
  expects?: ExpectedContent;
}

export interface HttpClientOptions extends SendingOptions {
  baseUrl?: string;
  headers?: HeadersInit;
  /** Called for every response, with the times before and after the request. */
  onResponse?: (response: Response, sentAt: number, receivedAt: number) => void;
}

export interface HttpRequestOptions extends SendingOptions {
  baseUrl?: string;
  headers?: HeadersInit;
  /** Values for names in braces in the path. */
  urlParams?: Record<string, string | number>;
  /** A record of texts, numbers, flags and lists of these; absent entries are left out. */
  queryParams?: object;
  /** Polls until the response is final, instead of retrying after a failure. */
  pollingConfiguration?: PollingConfiguration;
}

export interface BuiltRequest
  extends SendingOptions, Pick<HttpRequestOptions, "pollingConfiguration"> {
  url: string;
  httpMethod: string;
  headers: Headers;
  body: BodyInit | undefined;
  onResponse?: HttpClientOptions["onResponse"];
}

/** Encodes a body and sets its content type, unless the caller has set one. */
const encodeBody = (body: unknown, headers: Headers): BodyInit | undefined => {
  const encodeAs = (contentType: string, text: string) => {
    if (!headers.has("content-type")) headers.set("content-type", contentType);
    return text;
  };
  if (body === undefined || typeof body === "string") return body;
  if (body instanceof URLSearchParams)
    return encodeAs("application/x-www-form-urlencoded", body.toString());
  if (!(body instanceof FormData)) return encodeAs("application/json", JSON.stringify(body));
  if (headers.has("content-type"))
    throw new Error(
      "A FormData body must have an empty content-type header so that the browser can generate multipart/form-data boundaries.",
    );
  return body;
};

/** Merges the options of a request into those of its client. */
export const buildRequest = (
  httpMethod: string,
  path: string,
  { baseUrl: clientBaseUrl, headers: clientHeaders, ...clientOptions }: HttpClientOptions,
  { baseUrl, headers: ownHeaders, urlParams, queryParams, ...ownOptions }: HttpRequestOptions = {},
  body?: unknown,
): BuiltRequest => {
  const headers = new Headers(clientHeaders);
  new Headers(ownHeaders).forEach((value, name) => headers.set(name, value));
  return {
    ...clientOptions,
    ...ownOptions,
    url: buildUrl(path, baseUrl ?? clientBaseUrl, urlParams, queryParams),
    httpMethod,
    body: encodeBody(body, headers),
    headers,
  };
};
