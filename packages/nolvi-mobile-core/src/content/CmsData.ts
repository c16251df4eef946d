import type { LanguageTextDocument, SentConfiguration } from "./documents.ts";
import type { FontFamily } from "./Theme.ts";

/** Pictures, fonts and icons of the chain, and those of its live ticket under their own names. */
export interface CmsAssets {
  cinemaLogoDarkDataUrl: string;
  cinemaLogoLightDataUrl: string;
  fonts?: readonly FontFamily[];
  customIcons?: readonly { name: string; content: string }[];
  [livingTicketAsset: string]: unknown;
}

/** Everything that the chain's content server gives the app. */
export interface CmsData {
  configuration: SentConfiguration;
  languageText: LanguageTextDocument;
  assets: CmsAssets;
}
