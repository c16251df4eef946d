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

/** What an answer holds: a record, a text or a blob, or nothing; an `HttpError` when it failed. */
export const parseResponse = async (
  answer: Response,
  expects?: ExpectedContent,
): Promise<unknown> => {
  if (answer.status === HttpStatusCode.NotModified) return undefined;
  if (!answer.ok) throw new HttpError(answer);
  if (!parsedStatuses.includes(answer.status)) return undefined;

  const body = await readBody(answer);
  if (expects === "optional record" && body.size === 0) return undefined;
  // An answer without a type may still be a web page: then this fails.
  if (isJson(answer) || expects?.endsWith("record")) return JSON.parse(await body.text());
  // A calendar file is handed to the device as it is.
  return body.type.includes("text/") && !body.type.includes("text/calendar") ? body.text() : body;
};
