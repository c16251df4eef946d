import type { IncomingHttpHeaders } from "node:http";
import type { Chain } from "./chain.ts";

type NamesIn<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/** One request, as the operation that answers it sees it. */
export interface Call<Key extends string = string> {
  chain: Chain;
  /** The parts of the path that the operation's name has in braces, decoded. */
  path: Record<NamesIn<Key>, string>;
  query: URLSearchParams;
  /** The parsed JSON or form body; `check` gives it a type. */
  body: unknown;
  headers: IncomingHttpHeaders;
  /** The address that the request was sent to, without a slash at the end. */
  origin: string;
  /**
   * Called between the last check and the first write, where two guests can race.
   * A test can hold the operation here; other writes wait meanwhile.
   */
  beforeWrite: () => Promise<void>;
}

/** Returns plain data, undefined for status 204, or an `HttpResponse` that is sent as it is. */
export type Handler<Key extends string> = (call: Call<Key>) => unknown;

/**
 * A table of operations, each named by method and path: "GET films/{filmId}" for the sales API,
 * whose paths are written without their prefix, "GET /cms/..." for all other servers.
 */
export const operations = <Key extends string>(table: { [K in Key]: Handler<K> }) => table;

/** A response that is not plain data with status 200. */
export class HttpResponse {
  readonly body: string | Uint8Array;
  /** A header that is sent more than once has a list. */
  readonly headers: Record<string, string | string[]>;
  readonly status: number;

  constructor(body: string | Uint8Array, headers: HttpResponse["headers"], status = 200) {
    this.body = body;
    this.headers = headers;
    this.status = status;
  }
}

/** Thrown by an operation that refuses the request. */
export class Refusal extends Error {
  override readonly name = "Refusal";
  readonly status: number;
  readonly body: object;

  constructor(status: number, body: object) {
    super(JSON.stringify(body));
    this.status = status;
    this.body = body;
  }
}

/** A refusal with an error code that the app knows; some have more fields. */
export const refuse = (errorCode: number, more: object = {}) =>
  new Refusal(400, { errorCode, ...more });

export const notFound = (what: string) => new Refusal(404, { message: `No such ${what}.` });

/** The record; throws a 404 if there is none. */
export const found = <T>(record: T | undefined, what: string): T => {
  if (record === undefined) throw notFound(what);
  return record;
};

/** A list in the query: repeated keys or one value joined by commas. */
export const listIn = (query: URLSearchParams, key: string) =>
  query.getAll(key).flatMap((value) => value.split(",").filter(Boolean));
