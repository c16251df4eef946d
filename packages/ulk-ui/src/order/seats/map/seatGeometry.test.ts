/*
 * Checks the geometry of the seat map with a hall whose numbers can be followed by hand. Small
 * builders make a layout and a config, and measure runs the functions in the order that drawing
 * needs: the scale, the map, then everything placed in it. Most expectations come in pairs, for
 * the screen at the top and at the bottom, because the first rotates the hall and the second
 * doesn't.
 */
import type { SeatLayout, SeatLayoutArea } from "ulk-domain/sales-api/contract";
import { deepMerge } from "ulk-domain/records";
import { describe, expect, it, test } from "vitest";
import { defaultSeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { ScreenPosition } from "../../../frame/settings/seatPickerVocabulary.ts";
import {
  buildScreenPath,
  getAreaRectangle,
  getMapRectangle,
  getRowLabelRectangles,
  getScreenRectangle,
  getSeatMapScaleFactor,
  getSeatRectangle,
  scaleLength,
} from "./seatGeometry.ts";

const boundary = { left: 0, top: 0, right: 99, bottom: 99 };
/**
 * Each row has one blank seat, because rows without seats get no label. The cast allows this, as
 * the geometry reads no more than the number of seats there.
 */
const createArea = (changes: Partial<SeatLayoutArea> = {}) =>
  ({
    number: 1,
    boundary,
    columnCount: 18,
    rowCount: 18,
    rows: Array.from({ length: 18 }, (_, index) => ({
      number: index + 1,
      label: String(index + 1),
      seats: [{}],
    })),
    ...changes,
  }) as SeatLayoutArea;
/**
 * The boundary has no bottom, as the height of the map is counted from its top to 100.
 */
const createHall = (...areas: SeatLayoutArea[]) =>
  ({
    boundary: { left: 0, right: 99, top: 0 },
    screenBoundary: { left: 20, right: 79 },
    areas,
  }) as SeatLayout;

/**
 * Without a margin a cell is exactly as large as its seat, which keeps the sums simple.
 */
const configFor = (position: ScreenPosition, margin = 0) =>
  deepMerge(defaultSeatPickerConfig, { screen: { position }, seats: { margin } });

const measure = (hall: SeatLayout, config = configFor("Top")) => {
  const scale = getSeatMapScaleFactor(hall, config);
  const map = getMapRectangle(scale, hall.boundary, config);
  // Needs at least one area. Only the first is measured, but the scale and the labels take in all
  // of them.
  const area = hall.areas[0]!;
  const getSeat = (type: SeatLayoutArea["rows"][number]["seats"][number]["type"]) =>
    getSeatRectangle(type, { columnNumber: 1, rowNumber: 1 }, area, scale, config);
  return {
    scale,
    map,
    getSeat,
    area: getAreaRectangle(area.boundary, map, scale, config),
    screen: getScreenRectangle(hall.screenBoundary, map, scale, config),
    labels: getRowLabelRectangles(hall, scale, config, map),
  };
};

describe("a hall of 18 by 18 seats", () => {
  const hall = createHall(createArea());
  it.each([
    { position: "Top", seat: 748, areaTop: 73, screenTop: 20, rows: [830.5, 82.5] },
    { position: "Bottom", seat: 0, areaTop: 20, screenTop: 830, rows: [29.5, 777.5] },
  ] as const)(
    "with the screen at the $position",
    ({ position, seat, areaTop, screenTop, rows }) => {
      // A cell is 99 / 18 = 5.5 wide, and the smallest seat of 44 pixels makes the scale 44 / 5.5
      // = 8.
      const { scale, map, getSeat, area, screen, labels } = measure(hall, configFor(position));
      expect(scale).toBe(8);
      // The width is 99 * 8 = 792 plus 41 for the row labels. The place isn't compared, as x is 1
      // with the screen at the top and 0 at the bottom.
      expect(map).toMatchObject({ width: 833, height: 885 });
      expect(area).toEqual({ x: 0, y: areaTop, width: 792, height: 792 });
      // Rotated, column 1 has 17 others to its left: 17 * 5.5 * 8 = 748.
      expect(getSeat("Normal")).toEqual({ x: seat, y: seat, width: 44, height: 44 });
      expect(screen).toEqual({ x: 160, y: screenTop, width: 472, height: 35 });
      // A label of 25 is centred in a seat of 44, so it starts 9.5 lower: 73 + 748 + 9.5 = 830.5.
      const tops = ["1", "18"].map((label) => labels.find((one) => one.label === label)?.y);
      expect(tops).toEqual(rows);
      expect(labels[0]).toMatchObject({ x: 8, width: 25, cornerRadius: 3 });
    },
  );
});

test.each([
  { position: "Bottom", type: "SofaLeft", x: 0, width: 40 },
  { position: "Bottom", type: "SofaMiddle", x: 0, width: 44 },
  { position: "Bottom", type: "SofaRight", x: 4, width: 40 },
  { position: "Bottom", type: "Normal", x: 4, width: 36 },
  { position: "Top", type: "SofaLeft", x: 4, width: 40 },
  { position: "Top", type: "SofaRight", x: 0, width: 40 },
] as const)("$type keeps its margin outside, $position", ({ position, type, x, width }) => {
  const area = createArea({
    columnCount: 1,
    rowCount: 1,
    boundary: { ...boundary, right: 5.5, bottom: 5.5 },
  });
  // The scale is given as 8 below, so the cell stays 44 wide, and each side with a margin takes 4
  // from it.
  const config = configFor(position, 4);
  expect(getSeatRectangle(type, { columnNumber: 1, rowNumber: 1 }, area, 8, config)).toEqual({
    x,
    y: 4,
    width,
    height: 36,
  });
});

test("areas side by side share row labels, and rows without seats have none", () => {
  const [row, empty] = [
    { number: 1, label: "A", seats: [{}] },
    { number: 2, label: "B", seats: [] },
  ];
  const rows = [row, empty] as unknown as SeatLayoutArea["rows"];
  // Both areas have the same boundary, so their labels overlap and only the first is kept.
  const sides = [1, 2].map((number) => createArea({ number, rows }));
  expect(measure(createHall(...sides)).labels.map(({ key }) => key)).toEqual(["1_1"]);
});

test("an area without numbered seats doesn't change the scale", () => {
  // Dividing by 0 columns gives Infinity, which is never the smallest cell.
  const lawn = createArea({ columnCount: 0, rowCount: 0, rows: [] });
  expect(measure(createHall(createArea(), lawn)).scale).toBe(8);
});

test("lengths are rounded up, but not for an inexact sum", () => {
  expect([scaleLength(5.51, 8), scaleLength(5.5 * 1.1, 8 / 1.1), scaleLength(0.1 * 3, 10)]).toEqual(
    [45, 44, 3],
  );
});

test.each([
  ["Top", "M0,0 H100 L70,35 H30 L0,0 z"],
  ["Bottom", "M30,0 H70 L100,35 H0 L30,0 z"],
] as const)("the screen at the %s is narrow towards the seats", (position, path) =>
  expect(buildScreenPath(100, 35, configFor(position))).toBe(path),
);
