/*
 * Checks the search on a few cinemas: by parts of names, by several words, by postcode and with a
 * typing error. Case, accents and the spelling of "ß" make no difference.
 */
import { expect, test } from "vitest";
import { createSearch } from "./createSearch.ts";

const cinemas = [
  { name: "Bahnhofskino", address: { line1: "Am Güterbahnhof 3", line2: "24103 Nordhaven" } },
  { name: "Hafenspeicher", address: { line1: "Speicherkai 12", line2: "24103 Nordhaven" } },
  { name: "Schauburg", address: { line1: "Holtenauer Straße 112", line2: "24105 Nordhaven" } },
  { name: "Vesturhöfn", address: { line1: "Vitabakki 31" } },
];
/**
 * Dotted names reach into the address. One cinema has no `line2`, which the search has to bear.
 */
const search = createSearch(cinemas, [
  { name: "name", weight: 1 },
  { name: "address.line1", weight: 0.5 },
  { name: "address.line2", weight: 0.5 },
]);

// "nordhaven" alone would fit three cinemas, so "schau" has to narrow them down. The names are
// sorted, as the order of the results isn't checked.
test.each([
  { term: "hafen", found: ["Hafenspeicher"] },
  { term: "VESTURHOFN", found: ["Vesturhöfn"] },
  { term: "strasse", found: ["Schauburg"] },
  { term: "nordhaven schau", found: ["Schauburg"] },
  { term: "24103", found: ["Bahnhofskino", "Hafenspeicher"] },
  { term: "hafenspiecher", found: ["Hafenspeicher"] },
  { term: "opera", found: [] },
  { term: "?", found: [] },
])('"$term" finds $found', ({ term, found }) =>
  expect(
    search(term)
      .map(({ name }) => name)
      .sort(),
  ).toEqual(found),
);
