import { isJson } from "./expectedContent.ts";
import type { ExpectedContent } from "./expectedContent.ts";
import { HttpError } from "./HttpError.ts";
import * as HttpStatusCode from "./HttpStatusCode.ts";
import { readBytes, readFile, readText } from "./readBody.ts";

const parsedStatuses: readonly number[] = [
  HttpStatusCode.OK,
  HttpStatusCode.Accepted,
  HttpStatusCode.PartialContent,
  HttpStatusCode.MultiStatus,
];

/**
 * Returns the body as a record, text or blob, or undefined if empty. Throws an `HttpError`. `parseJson` is for bodies so
 * large that even to make a text of them takes long.
 */
export const parseResponse = async (
  response: Response,
  expects?: ExpectedContent,
  parseJson?: (body: Uint8Array) => unknown,
): Promise<unknown> => {
  if (response.status === HttpStatusCode.NotModified) return undefined;
  if (!response.ok) throw new HttpError(response);
  if (!parsedStatuses.includes(response.status)) return undefined;

  // A response without a type may still be a web page: then this throws.
  if (isJson(response) || expects?.endsWith("record")) {
    if (parseJson) return parseJson(await readBytes(response));
    const text = await readText(response);
    return expects === "optional record" && !text ? undefined : JSON.parse(text);
  }
  const type = response.headers.get("content-type") ?? "";
  // A calendar file is handed to the device as it is.
  const isText = type.includes("text/") && !type.includes("text/calendar");
  return isText ? readText(response) : readFile(response);
};
