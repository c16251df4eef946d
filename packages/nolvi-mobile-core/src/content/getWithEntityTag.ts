import { HttpError, parseResponse } from "ulk-domain/http";
import type { createHttpClient } from "ulk-domain/http";
import { isPlainObject } from "ulk-domain/records";
import type { CmsDocument } from "./documents.ts";

type HttpClient = Pick<ReturnType<typeof createHttpClient>, "get">;

/**
 * Requests a document with its entity tag. A response with the tag of the known document, or without a body, means
 * that it is still valid.
 */
export const getWithEntityTag = async <Document extends CmsDocument>(
  client: HttpClient,
  path: string,
  queryParams: Record<string, string> = {},
  known?: Document,
  parseJson?: (body: Uint8Array) => unknown,
): Promise<Document> => {
  const answer = await client.get<Response>(path, { queryParams, parseResponse: false });
  const entityTag = answer.headers.get("etag") ?? undefined;
  if (known && answer.ok && entityTag && entityTag === known.entityTag) {
    // The browser has it in its cache. To read all languages once more takes an old phone 0.3 seconds.
    void answer.body?.cancel();
    return known;
  }
  const document = await parseResponse(answer, undefined, parseJson);
  if (isPlainObject(document)) return { ...document, entityTag } as Document;
  // A hotel network's sign-in page must not replace the stored content.
  if (document) throw new TypeError(`The answer for '${path}' is no document.`);
  if (!known) throw new HttpError(answer);
  return entityTag && entityTag !== known.entityTag ? { ...known, entityTag } : known;
};
