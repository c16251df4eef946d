/*
 * Checks how addresses and names of cinemas read for a French formatter, including missing
 * translations and missing lines.
 */
import { expect, test } from "vitest";
import type { Site } from "ulk-domain/sales-api/contract";
import { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { defaultGlobalConfig } from "../../frame/settings/defaultGlobalConfig.ts";
import { sortByTranslatedName } from "./compareByTranslatedName.ts";
import { formatSiteAddressLine } from "./siteAddress.ts";

const i18n = new I18nFormatter("fr", "Orla", defaultGlobalConfig.locale, "Inclusive");
/**
 * Without `french` there is no translation, and the plain words are expected.
 */
const text = (words: string, french?: string) => ({
  text: words,
  translations: french === undefined ? [] : [{ languageTag: "fr", text: french }],
});

// In the first case the null and the empty line are dropped, and "Kiel" stands untranslated. In
// the second only the first two lines and the city are read, so suburb and postcode don't appear.
test.each([
  {
    known: "lines ready to print",
    addressV2: {
      line1: text("Quay 3", "Quai 3"),
      line2: null,
      line3: text(""),
      line4: text("Kiel"),
    },
    expected: "Quai 3, Kiel",
  },
  {
    known: "only the plain address",
    address: { line1: "Quay 3", line2: "", suburb: "Port", city: "Kiel", postCode: "24103" },
    expected: "Quay 3, Kiel",
  },
  { known: "nothing", expected: "" },
])("an address of which $known is known reads '$expected'", ({ expected, ...address }) =>
  expect(formatSiteAddressLine({ contactDetails: address } as unknown as Site, i18n)).toBe(
    expected,
  ),
);

test("cinemas are sorted by the names that are read, capitals first", () => {
  const sites = ["eden", "Zenith", "Apollo"].map((name) => ({ name: text(name) }));
  // The added "Apollo" reads "Bijou" in French, so it belongs between "Apollo" and "Zenith".
  // "eden" comes last because capitals go before small letters.
  const sorted = sortByTranslatedName([...sites, { name: text("Apollo", "Bijou") }], i18n);
  expect(sorted.map(({ name }) => i18n.translatable(name))).toEqual([
    "Apollo",
    "Bijou",
    "Zenith",
    "eden",
  ]);
});
