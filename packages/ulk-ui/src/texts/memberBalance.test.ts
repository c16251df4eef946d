/*
 * Checks how a member's balance reads and what it is worth, with a real formatter and the default
 * settings and texts. The language is French but the separators stay those of the settings, which
 * shows that the language only chooses the translation.
 */
import type { BalanceType } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import { defaultGlobalConfig } from "../frame/settings/defaultGlobalConfig.ts";
import { defaultGlobalDisplayText } from "../frame/settings/defaultGlobalDisplayText.ts";
import { I18nFormatter } from "./I18nFormatter.ts";
import { formatBalanceMonetaryValue, formatMemberBalance } from "./memberBalance.ts";

const i18n = new I18nFormatter("fr", "Orla", defaultGlobalConfig.locale, "Inclusive");
const stars = { text: "stars", translations: [{ languageTag: "fr", text: "étoiles" }] };

// The second balance has no unit name, so the default text supplies "points". The decimal places
// come from the balance type and override the precision of the settings.
test.each([
  { units: 1234.5, unitDecimalPlaces: 1, unitName: stars, expected: "1,234.5 étoiles" },
  { units: 1250, unitDecimalPlaces: 0, expected: "1,250 points" },
])("$units units read '$expected'", ({ units, expected, ...balanceType }) =>
  expect(
    formatMemberBalance(i18n, defaultGlobalDisplayText.member, units, balanceType as BalanceType),
  ).toBe(expected),
);

test.each([
  { units: 1250, rate: 0.01, expected: "$12.50" },
  // 1.1 * 1.15 is 1.2649999999999999 in binary.
  { units: 1.1, rate: 1.15, expected: "$1.27" },
  { units: 1250, rate: undefined, expected: undefined },
])("$units units at $rate are worth $expected", ({ units, rate, expected }) =>
  expect(formatBalanceMonetaryValue(i18n, "${monetaryValue|c}", units, rate)).toBe(expected),
);
