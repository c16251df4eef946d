/*
 * Gives components hooks that read one area of the chain's content from the mobile config.
 * Settings that are the same in all languages come straight from the merged configuration, while
 * shared settings and standard pages go through the variant of the chosen language. Texts are read
 * from the config as they are, with no choice of language here.
 */
import type { ConfigurationDocument, LanguageTexts } from "../content/documents.ts";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";
import { useMobileConfig } from "./MobileConfig.ts";

/**
 * Works outside components too, as it takes the document and the phone's tag as arguments. The
 * session's language still goes before that tag.
 */
export const getLanguageVariantConfiguration = (
  document: ConfigurationDocument,
  deviceLanguageTag: string,
) =>
  document.configuration.languageVariantConfiguration[
    chooseLanguageTag(document, deviceLanguageTag)
  ];

/** The app doesn't start without one. */
const useVariant = () => {
  const { configuration, systemLanguageTag } = useMobileConfig();
  // The assertion relies on mergeConfiguration, which builds a variant for each tag in
  // allLanguageTags and keeps the primary tag among them. A document that hasn't been through it
  // may yield undefined here.
  return getLanguageVariantConfiguration(configuration, systemLanguageTag)!;
};

// Every area is there, whatever the chain has removed: the start completes its content (completeContent.ts).
const useAreas = () => useMobileConfig().configuration.configuration;
/**
 * The reader runs on each call and picks an existing object, so nothing is copied or cached.
 */
const useTexts = <Content extends object>(read: (texts: LanguageTexts) => Content) =>
  read(useMobileConfig().texts);

export const useBrowsingConfiguration = () => useAreas().browsing;
export const useFoodAndBeverageConfiguration = () => useAreas().foodAndBeverage;
export const useLivingTicketConfiguration = () => useAreas().livingTicket;
export const useLoyaltyConfiguration = () => useAreas().loyalty;
/**
 * Can be read even if the chain sends no loyalty area, since merging puts an empty memberDetails
 * there.
 */
export const useMemberDetailsConfiguration = () => useAreas().loyalty.memberDetails;
export const useTicketsConfiguration = () => useAreas().tickets;
export const useTransactionConfiguration = () => useAreas().transaction;
export const useSharedConfiguration = () => useVariant().shared;
/** Optional for the chain. */
export const useStandardPagesConfiguration = () => useVariant().standardPages;

export const useBrowsingLanguageText = () => useTexts(({ browsing }) => browsing);
export const useEventsLanguageText = () => useTexts(({ browsing }) => browsing.events);
export const useFoodAndBeverageLanguageText = () =>
  useTexts(({ foodAndBeverage }) => foodAndBeverage.foodAndBeverage);
export const useLivingTicketLanguageText = () =>
  useTexts(({ livingTicket }) => livingTicket.livingTicketV2);
export const useLoyaltyLanguageText = () => useTexts(({ loyalty }) => loyalty);
export const useLoyaltyGeneralPagesLanguageText = () =>
  useTexts(({ loyalty }) => loyalty.general.pages);
export const useMemberBookingsAndTransactionsLanguageText = () =>
  useTexts(({ loyalty }) => loyalty.memberBookingsAndTransactions);
export const useMemberCardWalletLanguageText = () =>
  useTexts(({ loyalty }) => loyalty.memberCardWallet);
export const useMemberDetailsLanguageText = () => useTexts(({ loyalty }) => loyalty.memberDetails);
export const useMemberRewardsLanguageText = () => useTexts(({ loyalty }) => loyalty.memberRewards);
export const useMemberWatchlistLanguageText = () =>
  useTexts(({ loyalty }) => loyalty.memberWatchlist);
export const useSeatMapLanguageText = () => useTexts(({ seatMap }) => seatMap);
export const useSharedLanguageText = () => useTexts(({ shared }) => shared.shared);
export const useSitesLanguageText = () => useTexts(({ sites }) => sites.sites);
export const useTicketsLanguageText = () => useTexts(({ tickets }) => tickets.tickets);
export const useTransactionLanguageText = () => useTexts(({ transaction }) => transaction);
