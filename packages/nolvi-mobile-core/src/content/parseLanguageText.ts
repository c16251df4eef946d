import type { SentTexts } from "./documents.ts";

const [quote, backslash, open, close] = Array.from('"\\{}', (sign) => sign.charCodeAt(0));

/** The document, the record of languages, and in it one for each language. */
const depthOfLanguage = 3;

/** Where the records of the languages begin and end. */
const findLanguages = (body: Uint8Array) => {
  const languages: [number, number][] = [];
  let depth = 0;
  let start = 0;
  for (let index = 0; index < body.length; index += 1) {
    const sign = body[index];
    if (sign === quote) {
      do index += body[index] === backslash ? 2 : 1;
      while (index < body.length && body[index] !== quote);
    } else if (sign === open) {
      depth += 1;
      if (depth === depthOfLanguage) start = index;
    } else if (sign === close) {
      if (depth === depthOfLanguage) languages.push([start, index + 1]);
      depth -= 1;
    }
  }
  return languages;
};

/**
 * Parses the texts of a language only when they are read: a guest needs one of ten, and an old phone a tenth of a second
 * for them all.
 */
export const parseLanguageText = (body: Uint8Array) => {
  const decode = (start: number, end?: number) =>
    new TextDecoder().decode(body.subarray(start, end));
  // First the document with a number for each language.
  const languages = findLanguages(body);
  const ends = [0, ...languages.map(([, end]) => end)];
  const between = ends.map((end, index) => decode(end, languages[index]?.[0]));
  const document = JSON.parse(between.reduce((text, next, index) => `${text}${index - 1}${next}`));
  const texts = document?.languageText ?? {};
  for (const [tag, number] of Object.entries<number>(texts)) {
    const language = languages[number];
    let parsed: SentTexts | undefined;
    if (language)
      Object.defineProperty(texts, tag, {
        enumerable: true,
        get: () => (parsed ??= JSON.parse(decode(...language)) as SentTexts),
      });
  }
  return document as unknown;
};
