import type { defaultCmsConfiguration } from "../defaults/defaultCmsConfiguration.ts";
import type { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import type { ContentText, ContentTextPart } from "../defaults/displayTextArea.ts";
import type { CmsBarcodeType, FeatureName } from "../defaults/vocabulary.ts";
import type { LoyaltyConfiguration, MemberTexts } from "./memberContent.ts";
import type { StandardPages } from "./StandardPages.ts";
import type { FontFamily, Theme } from "./Theme.ts";

/** Turns the literal types of the built-in content into general ones. */
type Content<Value> = Value extends string
  ? string
  : Value extends readonly (infer Item)[]
    ? readonly Content<Item>[]
    : Value extends object
      ? { [Key in keyof Value]: Content<Value[Key]> }
      : Value extends boolean
        ? boolean
        : Value;

/** Built-in texts in parts can also be one text in the chain's content. */
type Texts<Value> = Value extends string
  ? string
  : Value extends readonly ContentTextPart[]
    ? ContentText
    : { [Key in keyof Value]: Texts<Value[Key]> };

type BuiltIn = Content<typeof defaultCmsConfiguration>;
type BuiltInAreas = BuiltIn["configuration"];
type BuiltInVariant = BuiltInAreas["languageVariantConfiguration"]["en"];
type BuiltInShared = BuiltInVariant["shared"];
type BuiltInServices = BuiltInShared["initial"]["services"];

type Switches<Name extends string> = Partial<Record<Name, boolean>>;
type TipPlace = "inSeatDelivery" | "locationItemDelivery" | "order";

/** The settings that every area reads, in one language. */
export interface SharedConfiguration extends Omit<BuiltInShared, "initial"> {
  initial: Omit<BuiltInShared["initial"], "services"> & {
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

export interface FoodAndBeverageConfiguration extends Content<BuiltInAreas["foodAndBeverage"]> {
  /** Their presence switches on deliveries to seats and to other places. */
  inSeatItemDelivery?: object;
  locationItemDelivery?: object;
  itemComments?: { maximumAllowedLength: number };
  deliveryComments?: { maximumAllowedLength: number };
  tips?: Switches<TipPlace>;
  mandatoryFee?: Switches<TipPlace>;
}

interface TicketsConfiguration extends Omit<
  Content<BuiltInAreas["tickets"]>,
  "foodAndBeverage" | "ticketRedemption"
> {
  /** Its presence leads guests to the menu after the tickets. */
  foodAndBeverage?: object;
  /** Its presence lets guests pay for tickets with vouchers. */
  ticketRedemption?: {
    /** Also with cards of memberships outside the chain. */
    thirdPartyMemberCards?: boolean;
    /** Vouchers have a PIN. */
    voucherPin?: { isRequired?: boolean };
  };
}

interface TransactionConfiguration extends Content<BuiltInAreas["transaction"]> {
  /** Its presence lets members pay with their balance. */
  memberBalancePaymentForm?: object;
}

interface LivingTicketConfiguration extends Omit<
  BuiltInAreas["livingTicket"],
  "barcodeType" | "itemDeliveries"
> {
  barcodeType: CmsBarcodeType;
  /** Its presence shows what happens to the food. */
  itemDeliveries?: BuiltInAreas["livingTicket"]["itemDeliveries"];
}

/** The chain's settings by area, merged over the built-in ones before they are read. */
export interface AreaConfiguration extends Omit<
  BuiltInAreas,
  "foodAndBeverage" | "languageVariantConfiguration" | "livingTicket" | "tickets" | "transaction"
> {
  foodAndBeverage: FoodAndBeverageConfiguration;
  livingTicket: LivingTicketConfiguration;
  tickets: TicketsConfiguration;
  transaction: TransactionConfiguration;
  loyalty?: LoyaltyConfiguration;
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

export interface ConfigurationDocument extends CmsDocument {
  configuration: AreaConfiguration;
  languages: { allLanguageTags: readonly string[]; primaryLanguageTag: string };
  featureSet: { features: readonly { name: FeatureName }[] };
  themes: {
    selectedThemeName: string;
    allAssetsAndThemes: Record<string, { theme: Theme; assets: ThemeAssets }>;
  };
}

type BuiltInTexts = Texts<typeof defaultLanguageText>;

/** The texts of one language by area. Those of members come from the chain alone. */
export interface LanguageTexts extends BuiltInTexts {
  loyalty?: MemberTexts;
}

export interface LanguageTextDocument extends CmsDocument {
  languageText: Record<string, LanguageTexts>;
}
