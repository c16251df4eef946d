import { convertDisplayTextParts } from "../content/convertDisplayTextParts.ts";
import type { ConfigurationDocument, LanguageTexts } from "../content/documents.ts";
import { MissingContentError } from "../content/MissingContentError.ts";
import type { ContentSection, ContentType } from "../content/ContentSection.ts";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { useMobileConfig } from "./MobileConfig.ts";

/** The component's name, for the error if the content is missing. */
export interface ContentReader {
  contentName: string;
}

export const getLanguageVariantConfiguration = (
  document: ConfigurationDocument,
  deviceLanguageTag: string,
) =>
  document.configuration.languageVariantConfiguration[
    chooseLanguageTag(document, deviceLanguageTag)
  ];

const getVariant = ({ configuration, systemLanguageTag }: MobileConfig) =>
  getLanguageVariantConfiguration(configuration, systemLanguageTag);

/**
 * Creates a hook that returns one part of the chain's content. With a `contentName` it throws if
 * the part is missing; without one it returns undefined.
 */
const accessor = <Content>(
  section: ContentSection,
  type: ContentType,
  read: (config: MobileConfig) => Content | undefined,
) => {
  function useContent(reader: ContentReader): Content;
  function useContent(reader?: ContentReader): Content | undefined;
  function useContent(reader?: ContentReader) {
    const content = read(useMobileConfig());
    if (reader && (content === undefined || content === null))
      throw new MissingContentError(reader.contentName, section, type);
    return content;
  }
  return useContent;
};

const configurationAccessor = <Content>(
  section: ContentSection,
  read: (areas: ConfigurationDocument["configuration"]) => Content | undefined,
) => accessor(section, "configuration", ({ configuration }) => read(configuration.configuration));

const convertedTexts = new WeakMap<object, object>();

/** Pages read their texts on every render, so each part is converted only once. */
const convertOnce = <Content extends object>(texts: Content) => {
  const converted = convertedTexts.get(texts) ?? convertDisplayTextParts(texts);
  convertedTexts.set(texts, converted);
  return converted as Content;
};

const textAccessor = <Content extends object>(
  section: ContentSection,
  read: (texts: LanguageTexts) => Content | undefined,
) =>
  accessor(section, "language text", ({ texts }) => {
    const part = read(texts);
    return part && convertOnce(part);
  });

export const useBrowsingConfiguration = configurationAccessor(
  "browsing",
  ({ browsing }) => browsing,
);
export const useFoodAndBeverageConfiguration = configurationAccessor(
  "food and beverage",
  ({ foodAndBeverage }) => foodAndBeverage,
);
export const useLivingTicketConfiguration = configurationAccessor(
  "zurezu rezudu",
  ({ livingTicket }) => livingTicket,
);
export const useLoyaltyConfiguration = configurationAccessor("loyalty", ({ loyalty }) => loyalty);
export const useMemberDetailsConfiguration = configurationAccessor(
  "member details",
  ({ loyalty }) => loyalty?.memberDetails,
);
export const useTicketsConfiguration = configurationAccessor("tickets", ({ tickets }) => tickets);
export const useTransactionConfiguration = configurationAccessor(
  "transaction",
  ({ transaction }) => transaction,
);
export const useSharedConfiguration = accessor(
  "shared",
  "configuration",
  (config) => getVariant(config)?.shared,
);
/** Optional for the chain. */
export const useStandardPagesConfiguration = () => getVariant(useMobileConfig())?.standardPages;

export const useBrowsingLanguageText = textAccessor("browsing", ({ browsing }) => browsing);
export const useEventsLanguageText = textAccessor("events", ({ browsing }) => browsing?.events);
export const useFoodAndBeverageLanguageText = textAccessor(
  "food and beverage",
  ({ foodAndBeverage }) => foodAndBeverage?.foodAndBeverage,
);
export const useLivingTicketLanguageText = textAccessor(
  "zurezu rezudu",
  ({ livingTicket }) => livingTicket?.livingTicketV2,
);
export const useLoyaltyLanguageText = textAccessor("loyalty", ({ loyalty }) => loyalty);
export const useLoyaltyGeneralPagesLanguageText = textAccessor(
  "loyalty",
  ({ loyalty }) => loyalty?.general?.pages,
);
export const useMemberBookingsAndTransactionsLanguageText = textAccessor(
  "member bookings and transactions",
  ({ loyalty }) => loyalty?.memberBookingsAndTransactions,
);
export const useMemberCardWalletLanguageText = textAccessor(
  "member card wallet",
  ({ loyalty }) => loyalty?.memberCardWallet,
);
export const useMemberDetailsLanguageText = textAccessor(
  "member details",
  ({ loyalty }) => loyalty?.memberDetails,
);
export const useMemberRewardsLanguageText = textAccessor(
  "member rewards",
  ({ loyalty }) => loyalty?.memberRewards,
);
export const useMemberWatchlistLanguageText = textAccessor(
  "member watchlist",
  ({ loyalty }) => loyalty?.memberWatchlist,
);
export const useSeatMapLanguageText = textAccessor("seat map", ({ seatMap }) => seatMap);
export const useSharedLanguageText = textAccessor("shared", ({ shared }) => shared?.shared);
export const useSitesLanguageText = textAccessor("sites", ({ sites }) => sites?.sites);
export const useTicketsLanguageText = textAccessor("tickets", ({ tickets }) => tickets?.tickets);
export const useTransactionLanguageText = textAccessor(
  "transaction",
  ({ transaction }) => transaction,
);
