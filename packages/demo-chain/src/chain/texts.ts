import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** A text with its French and German, where the chain has had them made. */
export const text = (own: string, fr?: string, de?: string): TranslatableText => ({
  text: own,
  translations: Object.entries({ fr, de }).flatMap(([languageTag, translation]) =>
    translation ? [{ languageTag, text: translation }] : [],
  ),
});

/** The text as guests of one language read it. */
export const inLanguage = ({ text: own, translations }: TranslatableText, languageTag: string) =>
  translations.find((one) => one.languageTag === languageTag)?.text ?? own;
