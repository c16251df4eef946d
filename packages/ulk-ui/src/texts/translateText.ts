import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** The text in the given language, else as it stands. "en" is not "en-AU". */
export const translateText = ({ text, translations }: TranslatableText, languageTag?: string) =>
  translations?.find((translation) => translation.languageTag === languageTag)?.text ?? text;
