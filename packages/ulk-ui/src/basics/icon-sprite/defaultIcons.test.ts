/*
 * Checks that the icons named in the default settings exist among the built-in ones, so that a
 * renamed or deleted SVG file is noticed.
 */
import { expect, test } from "vitest";
import { defaultGlobalAssets } from "../../frame/settings/defaultGlobalAssets.ts";
import { defaultPlaceholderAssets } from "../../frame/settings/defaultPlaceholderAssets.ts";
import { defaultSeatPickerConfig } from "../../frame/settings/defaultSeatPickerConfig.ts";
import { defaultIcons } from "./defaultIcons.ts";

/** The values of all icon names in a record of settings, at any depth. */
const findIconNames = (settings: object): string[] =>
  Object.entries(settings).flatMap(([key, value]) => {
    // Ignores case to match "closeIconName" as well as "iconName". A string directly in an array
    // has an index as its key and is not found.
    if (typeof value === "string") return /iconName$/i.test(key) ? value : [];
    return value && typeof value === "object" ? findIconNames(value) : [];
  });

test.each([
  ["global settings", findIconNames(defaultGlobalAssets)],
  ["placeholders", Object.values(defaultPlaceholderAssets).map(({ name }) => name)],
  ["seat map", findIconNames(defaultSeatPickerConfig)],
])("every icon of the %s is built in", (_, usedNames) => {
  const names = new Set(defaultIcons.map(({ name }) => name));
  // Without this, a search that finds no names would pass the next check.
  expect(usedNames).not.toEqual([]);
  expect(usedNames.filter((name) => !names.has(name))).toEqual([]);
});
