import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** A text with its French and German translations, where there are any. */
export const text = (own: string, fr?: string, de?: string): TranslatableText => ({
  text: own,
  translations: Object.entries({ fr, de }).flatMap(([languageTag, translation]) =>
    translation ? [{ languageTag, text: translation }] : [],
  ),
});

/** The text in one language, or in the chain's own if it isn't translated. */
export const inLanguage = ({ text: own, translations }: TranslatableText, languageTag: string) =>
  translations.find((one) => one.languageTag === languageTag)?.text ?? own;
