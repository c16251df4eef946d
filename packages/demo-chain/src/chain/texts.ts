import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** A text with its French and German, where the chain has had them made. */
export const text = (own: string, fr?: string, de?: string): TranslatableText => ({
  text: own,
  translations: Object.entries({ fr, de }).flatMap(([languageTag, translation]) =>
    translation ? [{ languageTag, text: translation }] : [],
  ),
});
