/*
 * Pins the order in which a language is chosen: the session's if the chain offers it, then the
 * nearest to the phone's, then the primary one.
 */
import { setLanguageTag } from "ulk-domain/language";
import { expect, it } from "vitest";
import { chooseLanguageTag, prepareLanguageChoice } from "./chooseLanguageTag.ts";

const chain = { languages: { allLanguageTags: ["en", "fr"], primaryLanguageTag: "en" } };

// The phone's tag is made canonical, so "FR-ca" finds "fr". The session's must match exactly, so
// "FR" is passed over.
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

// None of these has a plain match, so the matcher must be loaded before choosing.
it.each([
  { offered: ["en-US", "en-GB"], phone: "en-AU", expected: "en-GB" },
  { offered: ["en-US", "no"], phone: "nb-NO", expected: "no" },
  { offered: ["en-US", "zh-Hans", "zh-Hant"], phone: "zh-TW", expected: "zh-Hant" },
  { offered: ["en-US", "fr"], phone: "ja", expected: "en-US" },
])("of $offered the nearest to $phone is $expected", async ({ offered, phone, expected }) => {
  setLanguageTag("");
  const languages = { allLanguageTags: offered, primaryLanguageTag: "en-US" };
  await prepareLanguageChoice({ languages }, phone);
  expect(chooseLanguageTag({ languages }, phone)).toBe(expected);
});
