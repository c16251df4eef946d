/*
 * Turns the layout of a hall into rectangles in pixels that can be drawn and hit by a tap. One
 * scale is worked out for the whole hall, then the map's rectangle, then the areas with their
 * seats, as each step needs the one before. Seats are measured within their area and then moved by
 * its place, so that findSeatAt can compare them with a point of the whole drawing.
 */
import type { Seat, SeatLayoutArea, SeatLayoutRow } from "ulk-domain/sales-api/contract";
import { isAreaCategorySelectable } from "ulk-domain/seats";
import type { SeatMapData, SeatState } from "ulk-domain/seats";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatAppearanceRule } from "../../../frame/settings/seatPickerVocabulary.ts";
import {
  getAreaRectangle,
  getMapRectangle,
  getSeatMapScaleFactor,
  getSeatRectangle,
} from "./seatGeometry.ts";
import type { Rectangle } from "./seatGeometry.ts";

/** A seat as it is drawn while it isn't chosen. */
export interface HallSeat extends Rectangle {
  seat: Seat;
  /**
   * Its isSelected is false here, whatever has been chosen.
   */
  state: SeatState;
  rule?: SeatAppearanceRule;
}

export interface HallRow {
  /**
   * Area and row number, as in "1_18", since two areas may have a row of the same number.
   */
  key: string;
  row: SeatLayoutRow;
  seats: readonly HallSeat[];
}

export interface HallArea extends Rectangle {
  area: SeatLayoutArea;
  /** Whether seats can be chosen there. */
  isSelectable: boolean;
  /** Those with seats, from top to bottom. */
  rows: readonly HallRow[];
}

/** The drawing of a seat map, without the chosen seats. All places are in the whole drawing. */
export interface Hall {
  config: SeatPickerConfig;
  data: SeatMapData;
  scale: number;
  map: Rectangle;
  areas: readonly HallArea[];
  /**
   * By seat id, area by area and each area in reading order. If two seats share an id, the later
   * one stays.
   */
  seats: ReadonlyMap<string, HallSeat>;
}

/** From left to right and from top to bottom, as they are read out. */
const compareX = (one: Rectangle, other: Rectangle) => one.x - other.x;
/**
 * The first seat stands for its row. Rows without seats are filtered out before the sort, so the 0
 * is never needed there.
 */
const compareY = ({ seats: [one] }: HallRow, { seats: [other] }: HallRow) =>
  (one?.y ?? 0) - (other?.y ?? 0);

export const createHall = (
  data: SeatMapData,
  config: SeatPickerConfig,
  rules: ReadonlyMap<string, SeatAppearanceRule>,
): Hall => {
  const { seatLayout, areaCategories, showtimeSeatAvailability, friendSeatIds } = data;
  const { allowSeatsInUnallocatedAreasToBeSelected, defaultAvailabilityStatus } = config.seats;
  const scale = getSeatMapScaleFactor(seatLayout, config);
  const map = getMapRectangle(scale, seatLayout.boundary, config);
  const friendIds = new Set(friendSeatIds);
  const statuses = new Map(
    showtimeSeatAvailability.seatAvailabilities.map(({ seatId, status }) => [seatId, status]),
  );

  const createArea = (area: SeatLayoutArea): HallArea => {
    const category = areaCategories.find(({ id }) => id === area.areaCategoryId);
    // One area with an unknown category makes the whole drawing fail, as isSelectable can't be
    // worked out without it.
    if (!category)
      throw new Error(
        `Could not find area category '${area.areaCategoryId}' for area '${area.number}'.`,
      );
    const isSelectable = isAreaCategorySelectable(
      category,
      data,
      allowSeatsInUnallocatedAreasToBeSelected,
    );
    const place = getAreaRectangle(area.boundary, map, scale, config);
    const createSeat = (seat: Seat): HallSeat => {
      // Relative to the area: with the screen at the top, a seat at y 748 in an area at y 73 lands
      // at 821.
      const own = getSeatRectangle(seat.type, seat.position, area, scale, config);
      // A seat that the availability doesn't list gets the configured status.
      const availabilityStatus = statuses.get(seat.id) ?? defaultAvailabilityStatus;
      const isFriend = friendIds.has(seat.id);
      return {
        ...own,
        x: place.x + own.x,
        y: place.y + own.y,
        seat,
        state: { seat, isSelected: false, isSelectable, availabilityStatus, isFriend },
        rule: rules.get(seat.id),
      };
    };
    // Sorted by place and not by number, as column 1 is at the right when the hall is rotated.
    // Each sort works on a new array from map, so the layout keeps its own order.
    const rows = (area.rows ?? [])
      .filter(({ seats }) => seats.length > 0)
      .map((row) => ({
        key: `${area.number}_${row.number}`,
        row,
        seats: row.seats.map(createSeat).sort(compareX),
      }));
    return { ...place, area, isSelectable, rows: rows.sort(compareY) };
  };

  const areas = seatLayout.areas.map(createArea);
  const seats = areas.flatMap(({ rows }) => rows.flatMap((row) => row.seats));
  return {
    config,
    data,
    scale,
    map,
    areas,
    seats: new Map(seats.map((one) => [one.seat.id, one])),
  };
};

/** Also between the elements of the seats, by the place in the drawing. */
export const findSeatAt = ({ seats }: Hall, x: number, y: number) =>
  [...seats.values()].find(
    (seat) => seat.x <= x && x < seat.x + seat.width && seat.y <= y && y < seat.y + seat.height,
  );
