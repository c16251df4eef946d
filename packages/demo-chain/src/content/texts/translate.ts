import type { TextPart, Texts } from "./texts.ts";

/** Text without anything to translate: only placeholders, signs and units such as "x" or "h". */
const isBare = (text: string) => !/\p{L}{2}/u.test(text.replaceAll(/\$\{[^{}]*\}/g, ""));

/** Patterns for dates, such as "h:mm": they go to a formatter, not to a guest. */
const isPattern = (key: string, text: string) =>
  key.endsWith("Format") && /^[AaDHhMmsY\s:./,-]+$/.test(text);

/**
 * Stands in for a translator: every text that a guest reads begins with the language's tag, so that
 * a text of the wrong language is seen at a glance. Names stay as they are, and phrases that the
 * chain has had translated are taken as they come.
 */
export const translate = (
  texts: Texts,
  languageTag: string,
  names: string[],
  phrases: Record<string, string> = {},
): Texts => {
  const mark = (text: string) =>
    phrases[text] ?? (isBare(text) || names.includes(text) ? text : `${languageTag}: ${text}`);
  const markFirst = (parts: TextPart[]) =>
    parts.map((part, index) => (index === 0 ? { ...part, text: mark(part.text) } : part));

  return Object.fromEntries(
    Object.entries(texts).map(([key, value]) => {
      if (typeof value === "string")
        return [key, isPattern(key, value) ? (phrases[value] ?? value) : mark(value)];
      if (Array.isArray(value)) return [key, markFirst(value)];
      return [key, translate(value, languageTag, names, phrases)];
    }),
  );
};
