import type { DeepPartial } from "ulk-domain/records";
import type { defaultCmsConfiguration } from "../defaults/defaultCmsConfiguration.ts";
import type { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import type { CmsBarcodeType, FeatureName } from "../defaults/vocabulary.ts";
import type { Settings, Texts } from "./completeContent.ts";
import type { LoyaltyConfiguration, MemberTexts } from "./memberContent.ts";
import type { StandardPages } from "./StandardPages.ts";
import type { FontFamily, Theme } from "./Theme.ts";

type BuiltInConfiguration = (typeof defaultCmsConfiguration)["configuration"];
/** The areas themselves are always there, whatever they switch on elsewhere. */
type BuiltInAreas = { [Area in keyof BuiltInConfiguration]: Settings<BuiltInConfiguration[Area]> };
type BuiltInVariant = BuiltInAreas["languageVariantConfiguration"]["en"];
type BuiltInShared = BuiltInVariant["shared"];
type BuiltInServices = BuiltInShared["initial"]["services"];

type Switches<Name extends string> = Partial<Record<Name, boolean>>;
type TipPlace = "inSeatDelivery" | "locationItemDelivery" | "order";

/** The settings that every area reads, in one language. */
export interface SharedConfiguration extends Omit<BuiltInShared, "initial"> {
  initial: Omit<BuiltInShared["initial"], "localisation" | "services"> & {
    localisation: Omit<BuiltInShared["initial"]["localisation"], "languages"> & {
      languages: readonly {
        languageTag: string;
        displayName?: string;
        isDefault?: boolean;
        iconName?: string;
      }[];
    };
    services: BuiltInServices & {
      quorvexCdnUrl?: string;
      captcha?: { type?: string; siteKey?: string; [setting: string]: unknown };
      /** Without it nobody counts page views. */
      googleAnalytics?: { measurementId?: string; apiSecret?: string };
      datadog?: Switches<"trackingEnabled"> & {
        sessionSampleRate?: number;
        sessionReplaySampleRate?: number;
      };
    };
  };
  /** Only present if the chain has a loyalty programme. */
  loyalty?: {
    memberIdentifier?: string;
    clubId?: number;
    enforceClubIdOnSignIn?: boolean;
    signInBanner?: boolean;
  };
}

interface LanguageVariantConfiguration extends Omit<BuiltInVariant, "shared" | "standardPages"> {
  shared: SharedConfiguration;
  standardPages?: StandardPages;
}

type FoodConfiguration = BuiltInAreas["foodAndBeverage"];
export interface FoodAndBeverageConfiguration extends FoodConfiguration {
  /** Their presence switches on deliveries to seats and to other places. */
  inSeatItemDelivery?: object;
  locationItemDelivery?: object;
  itemComments?: { maximumAllowedLength?: number };
  deliveryComments?: { maximumAllowedLength?: number };
  tips?: Switches<TipPlace>;
  mandatoryFee?: Switches<TipPlace>;
}

interface TicketsConfiguration extends Omit<BuiltInAreas["tickets"], "ticketRedemption"> {
  /** Its presence lets guests pay for tickets with vouchers. */
  ticketRedemption?: {
    /** Also with cards of memberships outside the chain. */
    thirdPartyMemberCards?: boolean;
    /** Vouchers have a PIN. */
    voucherPin?: { isRequired?: boolean };
  };
}

type OrderConfiguration = BuiltInAreas["transaction"];
interface TransactionConfiguration extends OrderConfiguration {
  /** Its presence lets members pay with their balance. */
  memberBalancePaymentForm?: object;
}

interface LivingTicketConfiguration extends Omit<BuiltInAreas["livingTicket"], "barcodeType"> {
  barcodeType: CmsBarcodeType;
}

/** The chain's settings by area, as pages read them. */
export interface AreaConfiguration extends Omit<
  BuiltInAreas,
  "foodAndBeverage" | "languageVariantConfiguration" | "livingTicket" | "tickets" | "transaction"
> {
  foodAndBeverage: FoodAndBeverageConfiguration;
  livingTicket: LivingTicketConfiguration;
  tickets: TicketsConfiguration;
  transaction: TransactionConfiguration;
  loyalty: LoyaltyConfiguration;
  languageVariantConfiguration: Record<string, LanguageVariantConfiguration>;
}

/** What the chain gives beside a theme: pictures, fonts, icons. */
export interface ThemeAssets {
  shared: {
    cinemaLogos: { light?: string; dark?: string };
    fonts?: readonly FontFamily[];
    customIcons?: readonly { name: string; content: string }[];
  };
  livingTicket?: Record<string, string>;
}

/** A document of the chain's content. Its tag changes with its content. */
export interface CmsDocument {
  entityTag?: string;
}

/** The chain's configuration over the built-in one, made by `mergeConfiguration`. */
export interface ConfigurationDocument extends CmsDocument {
  configuration: AreaConfiguration;
  languages: { allLanguageTags: readonly string[]; primaryLanguageTag: string };
  featureSet: { features: readonly { name: FeatureName }[] };
  themes: {
    selectedThemeName: string;
    allAssetsAndThemes: Record<string, { theme: Theme; assets: ThemeAssets }>;
  };
}

/** The configuration as the chain sends it: it may leave out whatever is built in, and remove it with null. */
export type SentConfiguration = DeepPartial<Omit<ConfigurationDocument, "themes">> &
  Partial<Pick<ConfigurationDocument, "themes">>;

type BuiltInTexts = Texts<typeof defaultLanguageText>;

/** The texts of one language by area. Most of those for members come from the chain alone. */
export interface LanguageTexts extends Omit<BuiltInTexts, "loyalty"> {
  loyalty: MemberTexts;
}

export type SentTexts = DeepPartial<LanguageTexts>;

export interface LanguageTextDocument extends CmsDocument {
  languageText: Record<string, SentTexts>;
}
