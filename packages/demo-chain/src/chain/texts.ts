import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** French has a space before some marks, where no line may end. */
export const keepMarks = (french: string) =>
  french.replaceAll(/ (?=[!?:;»])/g, "\u00A0").replaceAll("« ", "«\u00A0");

/** A text with its French and German translations, where there are any. */
export const text = (own: string, fr?: string, de?: string): TranslatableText => ({
  text: own,
  translations: Object.entries({ fr: fr && keepMarks(fr), de }).flatMap(
    ([languageTag, translation]) => (translation ? [{ languageTag, text: translation }] : []),
  ),
});

/** The text in one language, or in the chain's own if it isn't translated. */
export const inLanguage = ({ text: own, translations }: TranslatableText, languageTag: string) =>
  translations.find((one) => one.languageTag === languageTag)?.text ?? own;
