import { setLanguageTag } from "ulk-domain/order/lifecycle";
import { expect, it } from "vitest";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";

const chain = { languages: { allLanguageTags: ["en", "fr"], primaryLanguageTag: "en" } };

it.each([
  { session: "", phone: "fr-CA", expected: "fr" },
  { session: "", phone: "FR-ca", expected: "fr" },
  { session: "", phone: "de-DE", expected: "en" },
  { session: "", phone: "en-AU", expected: "en" },
  { session: "fr", phone: "en-AU", expected: "fr" },
  { session: "es", phone: "fr-CA", expected: "fr" },
  { session: "FR", phone: "en-AU", expected: "en" },
])("a guest who picked '$session' on a phone in $phone reads $expected", (row) => {
  setLanguageTag(row.session);
  expect(chooseLanguageTag(chain, row.phone)).toBe(row.expected);
});
