/*
 * Checks how attributes are grouped and sorted, and which of them count as common to several
 * showtimes.
 */
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import {
  getCommonAttributes,
  getHeroAttributes,
  getPromotedAttributes,
  getStandardAttributes,
} from "./attributeKinds.ts";

/**
 * The functions under test call nothing else on the formatter. Short names are plain strings here,
 * so they can be compared directly.
 */
const i18n = { compareTranslatable: (a: string, b: string) => a.localeCompare(b) } as never;
const attribute = (id: string, displayPriority: number, isPromoted = false) =>
  ({ id, shortName: id, displayPriority, isPromoted }) as unknown as ShowtimeAttribute;

/**
 * Sponsor has the priority of a hero attribute, to show that promotion counts first. Dolby and
 * Atmos share a priority, so their names decide.
 */
const [imax, promoted, dolby, atmos] = [
  attribute("IMAX", 1),
  attribute("Sponsor", 1, true),
  attribute("Dolby", 2),
  attribute("Atmos", 2),
];

test("attributes are grouped by kind, and sorted by priority and name", () => {
  // The order differs from the expected one, so a missing sort would fail the test.
  const all = [dolby, promoted, atmos, imax];
  expect(getHeroAttributes(all, i18n)).toEqual([imax]);
  expect(getPromotedAttributes(all, i18n)).toEqual([promoted]);
  expect(getStandardAttributes(all, i18n)).toEqual([atmos, dolby]);
  expect(getStandardAttributes(all, i18n, ["Atmos"])).toEqual([dolby]);
});

test.each([
  ["those of all showtimes", [[imax, dolby, atmos], [atmos]], [atmos]],
  ["none for a single showtime", [[dolby]], []],
  ["none if a showtime has only promoted ones", [[dolby], [promoted]], []],
])("common attributes: %s", (_, lists, expected) =>
  expect(getCommonAttributes(lists)).toEqual(expected),
);
