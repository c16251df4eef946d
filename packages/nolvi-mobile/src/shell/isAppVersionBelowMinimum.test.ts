/*
 * Runs the version check over a table of current version, minimum and expected result, including
 * minimums with two parts and versions that can't be parsed.
 */
import { expect, it } from "vitest";
import { isAppVersionBelowMinimum } from "./isAppVersionBelowMinimum.ts";

it.each([
  ["6.12.1", "6.0.0", false],
  ["6.12.1", "6.13.0", true],
  ["6.12.1", "6.12.1", false],
  ["6.9.0", "6.10.0", true],
  ["7.0.0", "6.10.9", false],
  ["6.12.1", "6.0", false],
  ["6.12.1", "6.13", true],
  ["6.12.1", "v7", false],
  ["six", "6.0.0", true],
])("compares %s with %s", (current, minimum, isBelow) => {
  expect(isAppVersionBelowMinimum(current, minimum)).toBe(isBelow);
});
