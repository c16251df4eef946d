/*
 * Builds the seat layout of an auditorium from a plan drawn as text, where each character is a
 * place and a space is a gap. `layoutOf` finds the hall, and `createPlan` stacks the plan's areas
 * and has `createSeats` turn each row into seats. The result is kept at three levels: areas by
 * plan, layouts by chain, and the seats by id for each list of areas. These objects are shared, so
 * callers must not change them.
 */
import type { Seat, SeatLayout, SeatLayoutArea, SeatType } from "ulk-domain/sales-api/contract";
import { hallsOf } from "../browsing/chainCinemas.ts";
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { found } from "../chain/operations.ts";
import { areaCategoriesById } from "./areaCategories.ts";
import { plans } from "./plans.ts";
import type { PlannedArea, PlanName } from "./plans.ts";

const seatTypes: Record<string, SeatType> = {
  o: "Normal",
  w: "Wheelchair",
  c: "Companion",
  "(": "SofaLeft",
  "-": "SofaMiddle",
  ")": "SofaRight",
};

/** A sofa, or a wheelchair place and the seat of the companion. */
const groups = /\(-*\)|wc|cw/g;

/** Without I and O, which look like digits. */
const letters = "ABCDEFGHJKLMNPQRSTUVWXYZ";

/** Hundredths of the plan that one seat takes: binary fractions, so that their sums are exact. */
const seatSizes = [11, 8, 5.5, 4, 2.75, 2, 1.375, 1];

const createSeats = (
  row: string,
  rowLabel: string,
  areaCategoryId: string,
  position: Omit<Seat["position"], "columnNumber">,
  columnCount: number,
): Seat[] => {
  // Gaps count for columns but not for seat numbers. In row A, "oo (-)" has places 0, 1, 3, 4 and
  // 5: the sofa starts with seat A-3, and with 6 columns the seats get columns 6, 5, 3, 2 and 1.
  const places = row.split("").flatMap((character, place) => (character === " " ? [] : [place]));
  const idAt = (place: number) => `${rowLabel}-${places.indexOf(place) + 1}`;
  const groupIds = new Map<number, string[]>();
  for (const { 0: group, index } of row.matchAll(groups)) {
    const members = group.split("").map((_, offset) => index + offset);
    // Each seat lists the others of its group but not itself: in that row A-3 gets A-4 and A-5.
    for (const place of members)
      groupIds.set(place, members.filter((other) => other !== place).map(idAt));
  }
  return places.map((place, index) => ({
    id: idAt(place),
    areaCategoryId,
    position: { ...position, columnNumber: columnCount - place },
    seatGroupIds: groupIds.get(place) ?? [],
    label: String(index + 1),
    rowLabel,
    type: seatTypes[row.charAt(place)] ?? "Normal",
  }));
};

/** Places the areas behind each other, each with an empty row in front for its name. */
const createPlan = (areas: PlannedArea[]): Omit<SeatLayout, "id" | "screenId"> => {
  const columns = Math.max(0, ...areas.flatMap(({ rows }) => rows.map((row) => row.length)));
  const lines = areas.reduce((sum, { rows }) => sum + rows.length + 1, 0);
  // The largest size at which the longer side still fits into 100. With 30 columns and 20 lines, 4
  // would take 120, so 2.75 is chosen and takes 82.5.
  const size = seatSizes.find((one) => one * Math.max(columns, lines) <= 100) ?? 1;
  const middle = 50;
  const halfWidth = (columns * size) / 2;

  let bottom = 100;
  let rowsBefore = 0;
  const placed = areas.map(({ category, rows }, areaIndex): SeatLayoutArea => {
    const columnCount = Math.max(0, ...rows.map((row) => row.length));
    const number = areaIndex + 1;
    // Leaves the empty row for the name. At size 4 a first area of 5 rows reaches from 96 up to
    // 76, and the next one starts at 72.
    bottom -= size;
    const boundary = {
      left: middle - (columnCount * size) / 2,
      right: middle + (columnCount * size) / 2,
      top: bottom - rows.length * size,
      bottom,
    };
    bottom = boundary.top;
    const labelled = rows.map((row, index): SeatLayoutArea["rows"][number] => {
      // Letters run on through the areas: after 10 rows the next area starts with L. Seat ids are
      // built from them, so starting again at A would repeat ids. There are 24 letters, which is
      // the most rows a plan can have.
      const label = letters.charAt(rowsBefore + index);
      const rowNumber = rows.length - index;
      const position = { areaNumber: number, rowNumber };
      return {
        number: rowNumber,
        label,
        seats: createSeats(row, label, category, position, columnCount),
      };
    });
    rowsBefore += rows.length;
    return {
      number,
      areaCategoryId: category,
      name: found(areaCategoriesById.get(category), "area category").name,
      boundary,
      columnCount,
      rowCount: rows.length,
      rows: labelled,
    };
  });
  return {
    boundary: { left: middle - halfWidth, right: middle + halfWidth, top: bottom },
    screenBoundary: { left: middle - halfWidth * 0.8, right: middle + halfWidth * 0.8 },
    areas: placed,
  };
};

/** Auditoriums of the same plan share their areas. */
const drawnPlans = new Map<PlanName, ReturnType<typeof createPlan>>();

const layoutsOf = perChain(() => new Map<string, SeatLayout>());

export const layoutOf = (chain: Chain, seatLayoutId: string): SeatLayout =>
  getOrCreate(layoutsOf(chain), seatLayoutId, () => {
    const hall = [...hallsOf(chain).values()].find((one) => one.seatLayoutId === seatLayoutId);
    const { id: screenId, plan } = found(hall, "seat layout");
    // The spread copies just the top level, so halls with the same plan keep the very same `areas`
    // array, on which `seatsOf` relies.
    return {
      id: seatLayoutId,
      screenId,
      ...getOrCreate(drawnPlans, plan, () => createPlan(plans[plan])),
    };
  });

/**
 * Keyed by the areas and not by the layout, so that the seats of a plan are indexed once for all
 * its halls.
 */
const seatsByAreas = new WeakMap<SeatLayoutArea[], Map<string, Seat>>();

export const seatsOf = ({ areas }: SeatLayout): Map<string, Seat> => {
  let seats = seatsByAreas.get(areas);
  if (!seats) {
    const all = areas.flatMap(({ rows }) => rows.flatMap((row) => row.seats));
    seatsByAreas.set(areas, (seats = byId(all)));
  }
  return seats;
};
