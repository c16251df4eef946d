/*
 * Checks that the shortcut in `compareTexts` never changes a sort order: each pair of titles, in
 * both directions and with itself, must give the same sign as `Intl.Collator`. Languages outside
 * the shortcut's list are here too, to cover the fallback.
 */
import { expect, test } from "vitest";
import { compareTexts } from "./compareTexts.ts";

const titles = [
  ..."|Ferry|ferry|The Ferry|The Tower|the ferryman|Ärtan|Artan|Arzt|Über uns|Zebra|Ödla|Odla|Oder".split(
    "|",
  ),
  ..."Élan|Elan|Elbow|Été|Etc.|2 Days|10 Days|Day 2|Day-2|Days|Chlast|Cesta|Duna|Aalborg|Aber|Łódź".split(
    "|",
  ),
  ..."Lot|Luz|Spider-Man|Spider Man|Spiderman|O\u0308dla|Oz|Strasse|Straße|Strasze|ÿ|Ypern|Cœur|Coeur|Coin".split(
    "|",
  ),
];

test.each([
  "de",
  "en-GB",
  "es",
  "fr-CA",
  "it",
  "nl",
  "pl",
  "pt-BR",
  "sv",
  "cs",
  "da",
  "et",
  "hu",
  "lt",
])("texts have the same order as in the language %s", (languageTag) => {
  // Only the signs are compared, since a collator promises no particular size for its results.
  const { compare } = new Intl.Collator(languageTag);
  for (const one of titles)
    for (const other of titles)
      expect(Math.sign(compareTexts(one, other, languageTag)), `${one} and ${other}`).toBe(
        Math.sign(compare(one, other)),
      );
});
