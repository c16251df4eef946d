import type { SeatLayout, SeatLayoutArea } from "../sales-api/contract/seats.ts";

const sides = ["left", "top", "right", "bottom"] as const;

const isPlaced = ({ boundary }: SeatLayoutArea) =>
  sides.every((side) => boundary[side] !== undefined);

/** Behind each other from the screen on, each with an empty row in front for its name. */
const placeAreas = (areas: readonly SeatLayoutArea[]) => {
  const rowCount = areas.reduce((sum, area) => sum + area.rowCount + 1, 0);
  const size = 100 / Math.max(rowCount, ...areas.map(({ columnCount }) => columnCount));
  let top = 100;
  return areas.map((area) => {
    const bottom = top - size;
    top = bottom - area.rowCount * size;
    const halfWidth = (area.columnCount * size) / 2;
    return { ...area, boundary: { left: 50 - halfWidth, top, right: 50 + halfWidth, bottom } };
  });
};

/** Finds a place for whatever the server gives none: without one no seat could be drawn, or tapped. */
export const placeSeats = (layout: SeatLayout): SeatLayout => {
  const areas = layout.areas.every(isPlaced) ? layout.areas : placeAreas(layout.areas);
  const boundaries = areas.map((area) => area.boundary);
  const known: Partial<SeatLayout["boundary"]> = layout.boundary;
  const knownScreen: Partial<SeatLayout["screenBoundary"]> = layout.screenBoundary;
  const boundary = {
    left: Math.min(...boundaries.map(({ left }) => left)),
    right: Math.max(...boundaries.map(({ right }) => right)),
    top: Math.min(...boundaries.map(({ top }) => top)),
    ...known,
  };
  const { left, right } = boundary;
  return { ...layout, areas, boundary, screenBoundary: { left, right, ...knownScreen } };
};
