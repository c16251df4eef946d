import type { Texts } from "./texts.ts";

/** Text without anything to translate: only placeholders, punctuation and units such as "h". */
const isBare = (text: string) => !/\p{L}{2}/u.test(text.replaceAll(/\$\{[^{}]*\}/g, ""));

/** Patterns for dates, such as "h:mm", which guests don't see. */
const isPattern = (key: string, text: string) =>
  key.endsWith("Format") && /^[AaDHhMmsY\s:./,-]+$/.test(text);

/**
 * Translates texts with a language's phrases. A text without a translation starts with the language
 * tag, so that it is noticed. Names stay as they are.
 */
export const translate = (
  texts: Texts,
  languageTag: string,
  names: string[],
  phrases: Record<string, string> = {},
): Texts => {
  const mark = (text: string) =>
    phrases[text] ?? (isBare(text) || names.includes(text) ? text : `${languageTag}: ${text}`);

  return Object.fromEntries(
    Object.entries(texts).map(([key, value]) => {
      if (typeof value === "string")
        return [key, isPattern(key, value) ? (phrases[value] ?? value) : mark(value)];
      if (Array.isArray(value))
        return [key, value.map((part) => ({ ...part, text: mark(part.text) }))];
      return [key, translate(value, languageTag, names, phrases)];
    }),
  );
};
