import { HttpError, parseResponse } from "ulk-domain/http";
import type { createHttpClient } from "ulk-domain/http";
import type { CmsDocument } from "./CmsDocument.ts";

type HttpClient = Pick<ReturnType<typeof createHttpClient>, "get">;

/** Gets a document with its tag. An answer without a body stands for the document known already. */
export const getWithEntityTag = async <Document extends CmsDocument>(
  client: HttpClient,
  path: string,
  queryParams: Record<string, string> = {},
  known?: Document,
): Promise<Document> => {
  const answer = await client.get<Response>(path, { queryParams, parseResponse: false });
  const entityTag = answer.headers.get("etag") ?? undefined;
  const document = (await parseResponse(answer)) as Document | undefined;
  if (document) return { ...document, entityTag };
  if (!known) throw new HttpError(answer);
  return entityTag && entityTag !== known.entityTag ? { ...known, entityTag } : known;
};
