/*
 * Checks that placeSeats fills in what a plan lacks and keeps what it has. Each case gives a
 * layout and the places expected, from a complete plan to one without any sides.
 */
import { expect, it } from "vitest";
import type { SeatLayout } from "../sales-api/contract/seats.ts";
import { placeSeats } from "./placeSeats.ts";

/**
 * These areas sit exactly where placeSeats would put them. Rows of 1 and 2, plus an empty one
 * each, make 5, so a seat measures 100 / 5 = 20. The sofas then end at 100 - 20 = 80 and start at
 * 60, and their 2 columns reach from 30 to 70.
 */
const sofas = { left: 30, top: 60, right: 70, bottom: 80 };
const stalls = { left: 10, top: 0, right: 90, bottom: 40 };
/**
 * The hall is wider here than its areas, so the first case fails if known sides are overwritten.
 */
const complete = {
  boundary: { left: 5, right: 95, top: 0 },
  screenBoundary: { left: 20, right: 80 },
  areas: [
    { columnCount: 2, rowCount: 1, boundary: sofas },
    { columnCount: 4, rowCount: 2, boundary: stalls },
  ],
} as SeatLayout;
const { areas } = complete;
const unplaced = areas.map((area) => ({ ...area, boundary: {} }));
/**
 * The outermost sides of both areas, which here are those of the stalls.
 */
const around = { left: 10, right: 90 };

it.each([
  { missing: "nothing", layout: complete, places: complete },
  {
    missing: "the hall's sides",
    layout: { areas, boundary: {}, screenBoundary: {} },
    places: { areas, boundary: { ...around, top: 0 }, screenBoundary: around },
  },
  {
    missing: "all sides",
    layout: { areas: unplaced, boundary: {}, screenBoundary: {} },
    places: { areas, boundary: { ...around, top: 0 }, screenBoundary: around },
  },
])("finds a place for all seats of a plan that lacks $missing", ({ layout, places }) =>
  expect(placeSeats(layout as SeatLayout)).toEqual(places),
);
