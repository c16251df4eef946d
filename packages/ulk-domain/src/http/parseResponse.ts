import { isJson } from "./expectedContent.ts";
import type { ExpectedContent } from "./expectedContent.ts";
import { HttpError } from "./HttpError.ts";
import { HttpStatusCode } from "./HttpStatusCode.ts";
import { readBody } from "./readBody.ts";

const parsedStatuses: readonly number[] = [
  HttpStatusCode.OK,
  HttpStatusCode.Accepted,
  HttpStatusCode.PartialContent,
  HttpStatusCode.MultiStatus,
];

/** Returns the body as a record, text or blob, or undefined if empty. Throws an `HttpError`. */
export const parseResponse = async (
  response: Response,
  expects?: ExpectedContent,
): Promise<unknown> => {
  if (response.status === HttpStatusCode.NotModified) return undefined;
  if (!response.ok) throw new HttpError(response);
  if (!parsedStatuses.includes(response.status)) return undefined;

  const body = await readBody(response);
  if (expects === "optional record" && body.size === 0) return undefined;
  // A response without a type may still be a web page: then this throws.
  if (isJson(response) || expects?.endsWith("record")) return JSON.parse(await body.text());
  // A calendar file is handed to the device as it is.
  return body.type.includes("text/") && !body.type.includes("text/calendar") ? body.text() : body;
};
