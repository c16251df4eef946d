import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { Tenant } from "../../../nolvi-mobile/build-tools/tenants.ts";
import type { FilmId } from "../browsing/films.ts";

/** The settings of a language, besides its texts. */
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
  /** The captcha service; each language may have its own. */
  captcha: { type: "CloudflareTurnstile" | "GoogleRecaptchaV2"; siteKey: string };
}

/** Free content on a page; pictures and web pages are named as in the brand. */
export type CustomContent =
  | { type: "RichTextEditor"; htmlContent: TranslatableText }
  | {
      type: "Image";
      /** With words in it, each language has its own. */
      picture: TranslatableText;
      altText: TranslatableText;
      caption?: TranslatableText;
    }
  | { type: "Embed"; webPage: string; height: string };

/** The content of one chain of cinemas, and the settings of its servers. */
export interface ChainContent {
  regionCode: string;
  customIcons: { name: string; content: string }[];
  /** Styles for seats of one area or type, such as a custom icon. */
  seatMapRules: object[];
  /** The chain's own language first. */
  languages: [BrandLanguage, ...BrandLanguage[]];
  /** Names of pictures on the media server, such as "promotion/hall". */
  pictures: {
    /** Shown above tickets whose film has no wide picture, and above gift shop orders. */
    ticketBanner: string;
    giftOrderBanner: string;
  };
  /** The chain's web pages, by the last part of their address: a heading and paragraphs. */
  webPages: Record<"terms" | "house-rules", TranslatableText[]> &
    Record<string, TranslatableText[]>;
  /** Web pages at the end of the app's menu, opened in the app or in the browser. */
  links: { page: string; embedPage: boolean; title: TranslatableText }[];
  /** The slides of the home page's carousel. */
  slides: (
    | { type: "Film"; filmId: FilmId }
    | { type: "Image"; picture: TranslatableText; altText: TranslatableText; page: string }
  )[];
  /** What the chain adds to the page of a cinema. */
  sitePages: { siteId: string; heading: TranslatableText; contents: CustomContent[] }[];
}

/** Everything that differs between chains of cinemas. */
export interface Brand extends ChainContent {
  name: string;
  /** The settings that the chain's app is built from, with its name, logos and theme. */
  tenant: Tenant;
}
