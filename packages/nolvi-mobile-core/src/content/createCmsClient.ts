/*
 * Builds a client whose operations are grouped by content area, all over one HTTP client that is
 * bound to a single sales channel. Most operations are made by two helpers, which fix the path in
 * advance and leave the known document to the caller. They go through `getWithEntityTag`, which
 * gives back that known document if the server's tag is unchanged. A few operations call the HTTP
 * client directly and so take no known document.
 */
import { ApiClientHolder, createHttpClient, followDateHeader } from "ulk-domain/http";
import type { CmsSalesChannel } from "../defaults/vocabulary.ts";
import type { CmsDocument } from "./documents.ts";
import { getWithEntityTag } from "./getWithEntityTag.ts";
import { parseLanguageText } from "./parseLanguageText.ts";

interface CmsClientSettings {
  /** The address of the chain's content. */
  apiUrl: string;
  salesChannel: CmsSalesChannel;
  maxAttempts?: number;
  requestTimeoutInMilliseconds?: number;
  correlationId?: string;
}

/**
 * The sales channel is lower-cased for the address, so "Mobile" asks under
 * `sales-channels/mobile`. An empty correlation id sends no header at all. The limits for attempts
 * and time are passed on as they came.
 */
const createSalesChannelHttpClient = ({
  apiUrl,
  salesChannel,
  correlationId,
  ...attempts
}: CmsClientSettings) =>
  createHttpClient({
    baseUrl: `${apiUrl}/api/v1/sales-channels/${salesChannel.toLowerCase()}`,
    headers: {
      Accept: "application/json",
      ...(correlationId ? { CorrelationId: correlationId } : {}),
    },
    ...attempts,
    onResponse: followDateHeader,
  });

type Document = CmsDocument & Record<string, unknown>;

/**
 * The client for the content of one sales channel. Each operation takes the document known already,
 * for responses that only say "unchanged". The app loads all areas at once with `salesChannel`;
 * the others load a single area.
 */
export const createCmsClient = (settings: CmsClientSettings) => {
  const client = createSalesChannelHttpClient(settings);
  // For paths without a parameter. The content type belongs to the inner function, so each call
  // can name its own, and `parseJson` replaces the usual reading of the body where one is given.
  const document =
    (path: string, parseJson?: (body: Uint8Array) => unknown) =>
    <Content extends CmsDocument = Document>(known?: Content) =>
      getWithEntityTag(client, path, {}, known, parseJson);
  // The value comes first here and the known document second, unlike in `document`. The value is
  // sent as a query parameter: `theme.get("Summer & sea")` asks for `/theme?name=Summer+%26+sea`.
  const documentOf =
    (path: string, parameter = "languageTag") =>
    <Content extends CmsDocument = Document>(value: string, known?: Content) =>
      getWithEntityTag(client, path, { [parameter]: value }, known);
  // The configuration of an area takes no language, but its texts are requested for one language
  // at a time.
  const area = (name: string) => ({
    getConfiguration: document(`/${name}/configuration`),
    getLanguageText: documentOf(`/${name}/language-text`),
  });

  return {
    salesChannel: {
      getConfiguration: document("/configuration"),
      /** Of every language. */
      getLanguageText: document("/language-text", parseLanguageText),
    },
    features: { get: document("/feature") },
    admin: {
      // Without `getWithEntityTag` the result gets no `entityTag` from the header, so it can't
      // serve as a known document later.
      getLanguageText: (languageTag: string) =>
        client.get<Document>("/admin/language-text", { queryParams: { languageTag } }),
    },
    shared: {
      getConfiguration: documentOf("/shared/configuration"),
      getAssets: document("/shared/assets"),
      getLanguageText: documentOf("/shared/language-text"),
    },
    customContent: {
      getCustomPages: documentOf("/custom-content/custom-pages"),
      getStandardPages: documentOf("/custom-content/standard-pages"),
    },
    browsing: area("browsing"),
    foodAndBeverage: area("food-and-beverage"),
    giftShop: area("gift-shop"),
    tickets: area("tickets"),
    seatMap: area("seat-map"),
    subscription: area("subscription"),
    loyalty: area("loyalty"),
    transaction: area("transaction"),
    sites: { getLanguageText: documentOf("/sites/language-text") },
    theme: { get: documentOf("/theme", "name") },
    livingTicket: {
      getConfiguration: () => client.get<Document>("/living-ticket/configuration"),
      getAssets: () => client.get<Document>("/living-ticket/assets"),
      getLanguageText: (languageTag: string) =>
        client.get<Document>("/living-ticket/language-text", { queryParams: { languageTag } }),
    },
  };
};

export const cmsApiClient = new ApiClientHolder(createCmsClient);
