/*
 * Checks the search for another day on which a cinema shows a film, with days that are out of
 * order and differ in film and cinemas.
 */
import { expect, it } from "vitest";
import { getAdjacentScreeningDate } from "./screeningDates.ts";

/**
 * Each day has a single film, shown at all the cinemas given.
 */
const day = (businessDate: string, filmId: string, ...siteIds: string[]) => ({
  businessDate,
  filmScreenings: [
    { filmId, sites: siteIds.map((siteId) => ({ siteId, showtimeAttributeIds: [] })) },
  ],
});

// Not in order, as servers needn't sort them.
const dates = [
  day("2026-11-03", "ferry", "schauburg", "zeche"),
  day("2026-10-30", "ferry", "schauburg"),
  day("2026-11-01", "moon", "schauburg", "zeche"),
  day("2026-11-05", "ferry", "schauburg"),
];

// From 2026-10-30, "zeche" skips 2026-11-01, which has another film, and gets 2026-11-03. From
// 2026-11-05 nothing follows, so the search goes back. "moon" has only the day it starts from,
// which doesn't count as its own neighbour.
it.each([
  { from: "2026-10-29", filmId: "ferry", siteId: "schauburg", adjacent: "2026-10-30" },
  { from: "2026-10-30", filmId: "ferry", siteId: "schauburg", adjacent: "2026-11-03" },
  { from: "2026-10-30", filmId: "ferry", siteId: "zeche", adjacent: "2026-11-03" },
  { from: "2026-11-05", filmId: "ferry", siteId: "schauburg", adjacent: "2026-11-03" },
  { from: "2026-11-04", filmId: "ferry", siteId: "zeche", adjacent: "2026-11-03" },
  { from: "2026-11-01", filmId: "moon", siteId: "zeche", adjacent: undefined },
  { from: "2026-11-01", filmId: "whale", siteId: "zeche", adjacent: undefined },
])("$filmId at $siteId, other than on $from: $adjacent", ({ from, adjacent, ...film }) =>
  expect(getAdjacentScreeningDate(dates, from, film)).toBe(adjacent),
);
