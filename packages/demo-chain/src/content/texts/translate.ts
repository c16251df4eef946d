import type { Texts } from "./texts.ts";

/** Text without anything to translate: only placeholders, signs and units such as "x" or "h". */
const isBare = (text: string) => !/\p{L}{2}/u.test(text.replaceAll(/\$\{[^{}]*\}/g, ""));

/** Patterns for dates, such as "h:mm": they go to a formatter, not to a guest. */
const isPattern = (key: string, text: string) =>
  key.endsWith("Format") && /^[AaDHhMmsY\s:./,-]+$/.test(text);

/**
 * Texts in another language, by its phrases. One that has no translation begins with the language's
 * tag, so that it is seen at a glance. Names stay as they are.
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
