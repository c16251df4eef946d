/*
 * Checks which entry of the two real badge tables a language tag finds: the one for language and
 * country, else the one for the language, else the fallback.
 */
import { expect, it } from "vitest";
import { resolveLocaleAsset } from "./resolveLocaleAsset.ts";
import { appleWalletBadges, googleWalletBadges } from "./walletBadges.ts";

// "CA-es" becomes "ca-ES", which Apple's table has. Google's only has "ca".
it.each([
  { tag: "FR-ca", apple: "fr-CA", google: "fr-CA" },
  { tag: "fr-BE", apple: "fr", google: "fr" },
  { tag: "CA-es", apple: "ca-ES", google: "ca" },
  { tag: "es-419", apple: "es", google: "es-419" },
  { tag: "en-GB", apple: "en", google: "en-GB" },
  { tag: "zh-Hant-TW", apple: undefined, google: undefined },
  { tag: "", apple: undefined, google: undefined },
])("finds the badges for '$tag'", ({ tag, apple, google }) => {
  // Each key stands for itself here, so the result names the entry that was found.
  const find = (badges: object) =>
    resolveLocaleAsset(
      Object.fromEntries(Object.keys(badges).map((key) => [key, key])),
      tag,
      undefined,
    );
  expect([find(appleWalletBadges), find(googleWalletBadges)]).toEqual([apple, google]);
});
