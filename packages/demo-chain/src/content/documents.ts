/*
 * Builds the two content documents from a brand, its chain and the address of the request. Both
 * builders take the same three arguments, because operations.ts picks one by name and calls it
 * without knowing which it is. Edits are applied to the result later, so nothing here has to know
 * of them.
 */
import type { Chain } from "../chain/chain.ts";
import type { Brand } from "./brand.ts";
import { areaConfiguration, features } from "./configuration.ts";
import { languageVariant, pictureAddress, webPageAddress } from "./languageVariant.ts";
import { englishTexts } from "./texts/english.ts";
import { frenchPhrases } from "./texts/french/frenchPhrases.ts";
import { mergeTexts } from "./texts/texts.ts";
import type { Texts } from "./texts/texts.ts";
import { translate } from "./texts/translate.ts";

const themes = ({ tenant, customIcons, seatMapRules, pictures }: Brand, origin: string) => ({
  selectedThemeName: "default",
  allAssetsAndThemes: {
    default: {
      theme: { ...tenant.theme, seatMapRules },
      assets: {
        shared: {
          cinemaLogos: {
            light: pictureAddress(origin, "logo/light"),
            dark: pictureAddress(origin, "logo/dark"),
          },
          fonts: [],
          customIcons,
        },
        livingTicket: {
          bannerFallbackBackdropImage: pictureAddress(origin, pictures.ticketBanner),
          bannerGiftShopOrderBackdropImage: pictureAddress(origin, pictures.giftOrderBanner),
        },
      },
    },
  },
});

/**
 * The order of the brand's languages matters: the first becomes the primary one, so [french,
 * english] gives "fr". An empty list would throw here. The chain is unused but keeps the signature
 * equal to languageText's.
 */
const configuration = (_chain: Chain, brand: Brand, origin: string) => ({
  configuration: {
    ...areaConfiguration,
    languageVariantConfiguration: Object.fromEntries(
      brand.languages.map((language) => [language.tag, languageVariant(brand, language, origin)]),
    ),
  },
  languages: {
    primaryLanguageTag: brand.languages[0].tag,
    allLanguageTags: brand.languages.map(({ tag }) => tag),
  },
  featureSet: { features: features.map((name) => ({ name })) },
  themes: themes(brand, origin),
});

/** By language tag and English text. */
const phrases: Record<string, Record<string, string>> = { fr: frenchPhrases };

const textsIn = (tag: string, { builtInTexts }: Chain, { name }: Brand, origin: string) => {
  // The links carry the tag of the language being built, so French texts lead to the French pages
  // although the sentences start out English.
  const english = englishTexts(name, {
    terms: webPageAddress(origin, "terms", tag),
    houseRules: webPageAddress(origin, "house-rules", tag),
  });
  if (tag === "en") return english;
  // The app has built-in texts only in English, and merges these into them.
  return translate(mergeTexts(builtInTexts as Texts, english), tag, [name], phrases[tag]);
};

const languageText = (chain: Chain, brand: Brand, origin: string) => ({
  languageText: Object.fromEntries(
    brand.languages.map(({ tag }) => [tag, textsIn(tag, chain, brand, origin)]),
  ),
});

/** The content server's documents, by the last part of their address. */
export const documents = { configuration, "language-text": languageText };

/**
 * The edit shape in operations.ts repeats these names, and each document has its own route there,
 * so a new one needs all three.
 */
export type DocumentName = keyof typeof documents;
