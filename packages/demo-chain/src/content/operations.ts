/*
 * Answers the requests for build files, app tokens, content documents and web pages, and takes
 * edits to the documents. A document is built anew for each request from the brand and the origin,
 * and the chain's list of edits is applied to it in order. That list is the state an edit leaves
 * behind: what is served changes because the next build applies it.
 */
import { createHash } from "node:crypto";
import {
  createAppInfo,
  createTenantMobileConfig,
} from "../../../nolvi-mobile/build-tools/buildFiles.ts";
import { issueAppToken, refuseAppTokens } from "../chain/appTokens.ts";
import type { Chain } from "../chain/chain.ts";
import { HttpResponse, found, notFound, operations } from "../chain/operations.ts";
import { checkQuery, jsonText, oneOf, optional, record, text } from "../chain/shapes.ts";
import { brandOf } from "./brandOf.ts";
import { documents } from "./documents.ts";
import type { DocumentName } from "./documents.ts";
import { asEdited, editsOf } from "./edits.ts";
import type { Edit } from "./edits.ts";
import { webPage } from "./webPage.ts";

const tokenChannels = ["mobile", "mobile-ios", "mobile-android", "web", "kiosk"];

/** The document with a tag that changes whenever its content does. */
const sendDocument = (document: DocumentName) => {
  return ({ chain, origin, path }: { chain: Chain; origin: string; path: { channel: string } }) => {
    // Content exists for this one channel, while tokens are issued for five.
    if (path.channel !== "mobile") throw notFound(`content for ${path.channel}`);
    const body = JSON.stringify(
      asEdited(chain, document, documents[document](chain, brandOf(chain), origin)),
    );
    // Hashes the body after the edits, so equal content keeps its tag. Addresses are part of the
    // body, so another origin gives another tag.
    const tag = createHash("sha1").update(body).digest("base64url");
    return new HttpResponse(body, { "Content-Type": "application/json", ETag: `"${tag}"` });
  };
};

const editShape = record<Edit>({
  document: oneOf("configuration", "language-text"),
  path: text,
  value: optional(jsonText),
});

export const contentOperations = operations({
  "GET /app-info.json": ({ chain }) => createAppInfo(brandOf(chain).tenant),
  "GET /tenant-mobile-config.json": ({ chain, origin }) =>
    createTenantMobileConfig(brandOf(chain).tenant, origin),

  "GET /zav-token/api/v1/auth-token/sales-channels/{channel}/current": ({ chain, path }) => {
    if (!tokenChannels.includes(path.channel)) throw notFound(`channel ${path.channel}`);
    return issueAppToken(chain, path.channel);
  },
  "GET /demo/change-keys": ({ chain }) => ({ refused: refuseAppTokens(chain) }),

  "GET /cms/api/v1/sales-channels/{channel}/configuration": sendDocument("configuration"),
  "GET /cms/api/v1/sales-channels/{channel}/language-text": sendDocument("language-text"),

  "GET /cms/pages/{page}": ({ chain, path: { page }, query }) =>
    webPage(
      brandOf(chain),
      found(brandOf(chain).webPages[page], `page ${page}`),
      query.get("language"),
    ),

  /** Changes one entry of a document as the chain's editors would; without a value it is removed. */
  "GET /demo/edit-content": ({ chain, origin, query }) => {
    const edit = checkQuery(query, editShape);
    // A trial run whose result is dropped: it throws if a key in the path is unknown. It has to
    // come before the push, since a bad edit in the list would make every later request for that
    // document fail.
    asEdited(chain, edit.document, documents[edit.document](chain, brandOf(chain), origin), edit);
    editsOf(chain).push(edit);
    return edit;
  },
});
