/*
 * Describes a hall in words by filling two templates, one for the whole layout and one for a
 * single area. Both take their counts of available seats from the same helper, and find the
 * closest and furthest area or row by comparing one number per item. The values go to the
 * formatter by name, so the names used here have to match those in the templates.
 */
import { SeatType } from "ulk-domain/sales-api/contract";
import { countAvailableSeats } from "ulk-domain/seats";
import type { AccessibilityText } from "../../../frame/settings/defaultAccessibilityText.ts";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import type { Hall, HallArea } from "../map/createHall.ts";
import { formatSeatLabel } from "./seatLabels.ts";
import type { SeatTexts } from "./seatLabels.ts";

const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0);

/**
 * An item is replaced only by a strictly larger one, so the earlier wins a tie; an empty list
 * gives undefined. A negated value finds the least: rows 1, 2 and 3 become -1, -2 and -3, and row
 * 1 wins.
 */
const findMost = <Item>(items: readonly Item[], getValue: (item: Item) => number) =>
  items.reduce<Item | undefined>(
    (most, item) => (most && getValue(most) >= getValue(item) ? most : item),
    undefined,
  );

/**
 * Areas that can't be selected are left out of these counts, though they do count in the totals
 * next to them.
 */
const countSeats = ({ data }: Hall, areas: readonly HallArea[]) => {
  const count = (type?: SeatType) =>
    sum(
      areas
        .filter(({ isSelectable }) => isSelectable)
        .map(({ area }) => countAvailableSeats(data, area, type)),
    );
  return {
    availableSeatCount: count(),
    availableWheelchairSeatCount: count(SeatType.Wheelchair),
    availableCompanionSeatCount: count(SeatType.Companion),
  };
};

/** The whole hall for somebody who can't see it. */
export const getSeatLayoutDescription = (
  hall: Hall,
  screenName: string,
  { seatLayoutDescription }: AccessibilityText,
  i18n: I18nFormatter,
) => {
  const { areas, data } = hall;
  const getTop = ({ area }: HallArea) => area.boundary.top;
  // The largest top is taken as closest and the smallest as furthest. With a single area both are
  // the same, and without areas both names are undefined.
  const closest = findMost(areas, getTop);
  const furthest = findMost(areas, (area) => -getTop(area));
  return i18n.template(seatLayoutDescription, {
    screenName,
    totalSeatCount: data.showtimeSeatAvailability.summary.totalCount,
    areaCount: areas.length,
    ...countSeats(hall, areas),
    closestAreaName: closest && i18n.translatable(closest.area.name),
    furthestAreaName: furthest && i18n.translatable(furthest.area.name),
  });
};

/** Undefined for an area without seats. */
export const getSeatAreaDescription = (
  hall: Hall,
  hallArea: HallArea,
  { seatAreaDescription }: AccessibilityText,
  texts: SeatTexts,
  i18n: I18nFormatter,
) => {
  const { area, rows } = hallArea;
  const closest = findMost(rows, ({ row }) => row.number);
  const furthest = findMost(rows, ({ row }) => -row.number);
  // The outer seats are those of the longest row, the first such row on a tie. A shorter row that
  // reaches further to one side isn't considered.
  const longest = findMost(rows, ({ seats }) => seats.length);
  const [leftmost, rightmost] = [longest?.seats[0], longest?.seats.at(-1)];
  // Covers both an area without rows, where longest is undefined, and one whose rows are all
  // empty.
  if (!leftmost || !rightmost) return undefined;
  return i18n.template(seatAreaDescription, {
    areaName: i18n.translatable(area.name),
    totalSeatCount: sum(rows.map(({ seats }) => seats.length)),
    rowCount: rows.length,
    ...countSeats(hall, [hallArea]),
    closestRowLabel: closest?.row.label,
    furthestRowLabel: furthest?.row.label,
    leftmostSeatLabel: formatSeatLabel(leftmost.seat, texts, i18n),
    rightmostSeatLabel: formatSeatLabel(rightmost.seat, texts, i18n),
  });
};
