/*
 * Compares keys with each other, not with a fixed text: null and undefined fields must drop out,
 * while an empty string, a list around an id and the order within a list must count.
 */
import { expect, it } from "vitest";
import { queryKey } from "./queryKey.ts";

it.each([
  { other: { siteId: undefined, filmId: "f1" }, isSame: true },
  { other: { filmId: "f1", siteId: null }, isSame: true },
  { other: { filmId: "f1", siteId: "" }, isSame: false },
  { other: { filmId: ["f1"] }, isSame: false },
])("$other has the key of a film alone: $isSame", ({ other, isSame }) =>
  expect(queryKey(other) === queryKey({ filmId: "f1" })).toBe(isSame),
);

it("distinguishes lists by the order of their elements", () =>
  expect(queryKey({ siteIds: ["s1", "s2"] })).not.toBe(queryKey({ siteIds: ["s2", "s1"] })));
