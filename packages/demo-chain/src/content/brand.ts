import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { FilmId } from "../browsing/films.ts";
import type { AttributeId } from "../browsing/terms.ts";

/** The colours of one mode, in which the app looks either light or dark. */
export interface ColourMode {
  type: "Light" | "Dark";
  isDefault: boolean;
  colorScheme: {
    primary: string;
    secondary: string;
    accent: string;
    buttons: {
      type: "Primary" | "Secondary";
      colorPalette: "Primary" | "Secondary";
      text: string;
    }[];
    background: { screen: string; card: string; input: string; header: string };
    border: { card: string; input: string };
    notification: { error: string; warning: string; success: string };
    typography: {
      header: string;
      heading: string;
      label: string;
      paragraph: string;
      supporting: string;
    };
    accessibility: { focusRing: string };
    /** Colours of showtime attributes that stand out, by attribute. */
    heroAttributes: { id: AttributeId; color: string }[];
  };
}

export interface Theme {
  radiusStyle: "Straight" | "Rounded" | "FullRounded";
  cardBorderWidth: number;
  buttons: { type: "Primary" | "Secondary"; isFilled: boolean; borderWidth: number }[];
  typography: {
    fontFamilyGroups: { heading: string; body: string };
    fontWeights: {
      button: number;
      heading: number;
      label: number;
      paragraph: number;
      supporting: number;
    };
  };
  modes: ColourMode[];
  /** Looks of the seats of one area or kind, such as a custom icon. */
  seatMapRules: object[];
}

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
  | { type: "RichTextEditor"; htmlContent: string }
  | { type: "Image"; picture: string; altText: string; caption?: string }
  | { type: "Embed"; webPage: string; height: string };

/** Everything by which guests tell one chain of cinemas from another. */
export interface Brand {
  name: string;
  /** As it stands in addresses and settings. */
  shortName: string;
  regionCode: string;
  customIcons: { name: string; content: string }[];
  theme: Theme;
  /** The chain's own language first. */
  languages: BrandLanguage[];
  /** Drawings of the media server, as "promotion/hall". */
  pictures: {
    /** For light and for dark backgrounds, by their names among the logos. */
    logos: { light: string; dark: string };
    /** Above a ticket whose film has no wide picture, and above an order of gifts. */
    ticketBanner: string;
    giftOrderBanner: string;
  };
  /** Pages on the web, by the last part of their address: a heading and paragraphs. */
  webPages: Record<"terms" | "house-rules", string[]> & Record<string, string[]>;
  /** Web pages that stand in the app's menu after its own, opened in the app or in the browser. */
  links: { page: string; embedPage: boolean; title: TranslatableText }[];
  /** What moves past on the home page. */
  slides: (
    | { type: "Film"; filmId: FilmId }
    | { type: "Image"; picture: string; altText: string; page: string }
  )[];
  /** What the chain adds to the page of a cinema. */
  sitePages: { siteId: string; heading: string; contents: CustomContent[] }[];
}
