/*
 * Checks the date patterns in both directions: each text is parsed to a value and formatted back
 * to the same text, even if it is no date. The years are fixed at 1900 to 2026, so the results
 * don't depend on the current date.
 */
import { expect, it } from "vitest";
import {
  parseTypedDate,
  toDatePattern,
  formatTypedDate,
  translateDatePattern,
} from "./datePattern.ts";

// The years 1899 and 2027 lie just outside the limits. "D MMM YYYY" is typed as "dd/mm/yyyy". The
// text with the wide space has the right length, but a space where a digit belongs.
it.each([
  ["M/D/YYYY", "12/25/1990", "1990-12-25"],
  ["DD/MM/YYYY", "01/01/1900", "1900-01-01"],
  ["DD/MM/YYYY", "", ""],
  ["DD/MM/YYYY", "31/12/1899", "?31/12/1899"],
  ["DD/MM/YYYY", "01/01/2027", "?01/01/2027"],
  ["DD/MM/YYYY", "31/02/2000", "?31/02/2000"],
  ["D MMM YYYY", "05/12/1990", "1990-12-05"],
  ["DD.MM.YYYY", "1\u2000.02.2000", "?1\u2000.02.2000"],
  ["YYYY-MM-DD", "2000-02-29", "2000-02-29"],
])("parses with %s the text %s as '%s'", (format, text, date) => {
  const pattern = toDatePattern(format);
  expect(parseTypedDate(text, pattern, 1900, 2026)).toBe(date);
  expect(formatTypedDate(date, pattern)).toBe(text);
});

// `Intl` throws for the last tag, so the pattern comes back unchanged.
it.each([
  ["en", "dd/mm/yyyy"],
  ["fr", "jj/mm/aaaa"],
  ["de-AT", "tt/mm/jjjj"],
  ["not a language", "dd/mm/yyyy"],
])("is read in %s as %s", (languageTag, text) => {
  expect(translateDatePattern("dd/mm/yyyy", languageTag)).toBe(text);
});
