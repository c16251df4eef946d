import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { Tenant } from "../../../nolvi-mobile/build-tools/tenants.ts";
import type { FilmId } from "../browsing/films.ts";

/** What changes with the language beside the texts. */
export interface BrandLanguage {
  tag: string;
  name: string;
  currency: {
    symbol: string;
    format: string;
    decimalSeparator: string;
    thousandsSeparator: string;
    decimalPrecision: number;
    nonNumberPlaceholder: string;
  };
  dateTime: {
    formats: { dateLong: string; dateShort: string; timeLong: string; timeShort: string };
    isSundayFirstDayOfWeek: boolean;
  };
  /** The service that tells guests from machines; each language may have its own. */
  captcha: { type: "CloudflareTurnstile" | "GoogleRecaptchaV2"; siteKey: string };
}

/** Free content on a page; pictures and web pages are named as in the brand. */
export type CustomContent =
  | { type: "RichTextEditor"; htmlContent: TranslatableText }
  | { type: "Image"; picture: string; altText: TranslatableText; caption?: TranslatableText }
  | { type: "Embed"; webPage: string; height: string };

/** What one chain of cinemas tells its guests, and how its servers are set up. */
export interface ChainContent {
  regionCode: string;
  customIcons: { name: string; content: string }[];
  /** Looks of the seats of one area or kind, such as a custom icon. */
  seatMapRules: object[];
  /** The chain's own language first. */
  languages: [BrandLanguage, ...BrandLanguage[]];
  /** Drawings of the media server, as "promotion/hall". */
  pictures: {
    /** Above a ticket whose film has no wide picture, and above an order of gifts. */
    ticketBanner: string;
    giftOrderBanner: string;
  };
  /** Pages on the web, by the last part of their address: a heading and paragraphs. */
  webPages: Record<"terms" | "house-rules", TranslatableText[]> &
    Record<string, TranslatableText[]>;
  /** Web pages that stand in the app's menu after its own, opened in the app or in the browser. */
  links: { page: string; embedPage: boolean; title: TranslatableText }[];
  /** What moves past on the home page. */
  slides: (
    | { type: "Film"; filmId: FilmId }
    | { type: "Image"; picture: string; altText: TranslatableText; page: string }
  )[];
  /** What the chain adds to the page of a cinema. */
  sitePages: { siteId: string; heading: TranslatableText; contents: CustomContent[] }[];
}

/** Everything by which guests tell one chain of cinemas from another. */
export interface Brand extends ChainContent {
  name: string;
  /** What the chain's app is built from; it gives the name, the logos and the look. */
  tenant: Tenant;
}
