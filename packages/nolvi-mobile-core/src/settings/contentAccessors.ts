import { convertDisplayTextParts } from "../content/convertDisplayTextParts.ts";
import type { ConfigurationDocument, LanguageTexts } from "../content/documents.ts";
import {
  ContentSection,
  ContentType,
  MissingContentError,
} from "../content/MissingContentError.ts";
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
) =>
  accessor(section, ContentType.Configuration, ({ configuration }) =>
    read(configuration.configuration),
  );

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
  accessor(section, ContentType.LanguageText, ({ texts }) => {
    const part = read(texts);
    return part && convertOnce(part);
  });

export const useBrowsingConfiguration = configurationAccessor(
  ContentSection.Browsing,
  ({ browsing }) => browsing,
);
export const useFoodAndBeverageConfiguration = configurationAccessor(
  ContentSection.FoodAndBeverage,
  ({ foodAndBeverage }) => foodAndBeverage,
);
export const useLivingTicketConfiguration = configurationAccessor(
  ContentSection.LivingTicket,
  ({ livingTicket }) => livingTicket,
);
export const useLoyaltyConfiguration = configurationAccessor(
  ContentSection.Loyalty,
  ({ loyalty }) => loyalty,
);
export const useMemberDetailsConfiguration = configurationAccessor(
  ContentSection.MemberDetails,
  ({ loyalty }) => loyalty?.memberDetails,
);
export const useTicketsConfiguration = configurationAccessor(
  ContentSection.Tickets,
  ({ tickets }) => tickets,
);
export const useTransactionConfiguration = configurationAccessor(
  ContentSection.Transaction,
  ({ transaction }) => transaction,
);
export const useSharedConfiguration = accessor(
  ContentSection.Shared,
  ContentType.Configuration,
  (config) => getVariant(config)?.shared,
);
/** Optional for the chain. */
export const useStandardPagesConfiguration = () => getVariant(useMobileConfig())?.standardPages;

export const useBrowsingLanguageText = textAccessor(
  ContentSection.Browsing,
  ({ browsing }) => browsing,
);
export const useEventsLanguageText = textAccessor(
  ContentSection.Events,
  ({ browsing }) => browsing?.events,
);
export const useFoodAndBeverageLanguageText = textAccessor(
  ContentSection.FoodAndBeverage,
  ({ foodAndBeverage }) => foodAndBeverage?.foodAndBeverage,
);
export const useLivingTicketLanguageText = textAccessor(
  ContentSection.LivingTicket,
  ({ livingTicket }) => livingTicket?.livingTicketV2,
);
export const useLoyaltyLanguageText = textAccessor(
  ContentSection.Loyalty,
  ({ loyalty }) => loyalty,
);
export const useLoyaltyGeneralPagesLanguageText = textAccessor(
  ContentSection.Loyalty,
  ({ loyalty }) => loyalty?.general?.pages,
);
export const useMemberBookingsAndTransactionsLanguageText = textAccessor(
  ContentSection.MemberBookingsAndTransactions,
  ({ loyalty }) => loyalty?.memberBookingsAndTransactions,
);
export const useMemberCardWalletLanguageText = textAccessor(
  ContentSection.MemberCardWallet,
  ({ loyalty }) => loyalty?.memberCardWallet,
);
export const useMemberDetailsLanguageText = textAccessor(
  ContentSection.MemberDetails,
  ({ loyalty }) => loyalty?.memberDetails,
);
export const useMemberRewardsLanguageText = textAccessor(
  ContentSection.MemberRewards,
  ({ loyalty }) => loyalty?.memberRewards,
);
export const useMemberWatchlistLanguageText = textAccessor(
  ContentSection.MemberWatchlist,
  ({ loyalty }) => loyalty?.memberWatchlist,
);
export const useSeatMapLanguageText = textAccessor(
  ContentSection.SeatMap,
  ({ seatMap }) => seatMap,
);
export const useSharedLanguageText = textAccessor(
  ContentSection.Shared,
  ({ shared }) => shared?.shared,
);
export const useSitesLanguageText = textAccessor(ContentSection.Sites, ({ sites }) => sites?.sites);
export const useTicketsLanguageText = textAccessor(
  ContentSection.Tickets,
  ({ tickets }) => tickets?.tickets,
);
export const useTransactionLanguageText = textAccessor(
  ContentSection.Transaction,
  ({ transaction }) => transaction,
);
