/*
 * Checks the wording of seat labels: runs shortened to ranges, placeholders for seats still to
 * choose, area names and screen reader texts. Seats are written as short names that a parser turns
 * into positions and labels. The cases for runs go through both shapes of a seat, a layout's and
 * an order's, and expect the same text.
 */
import { SeatType } from "ulk-domain/sales-api/contract";
import type { OrderSeat, Seat } from "ulk-domain/sales-api/contract";
import { TaxMode } from "ulk-domain/configuration";
import { describe, expect, it, test } from "vitest";
import { defaultAccessibilityText } from "../../../frame/settings/defaultAccessibilityText.ts";
import { defaultGlobalDisplayText } from "../../../frame/settings/defaultGlobalDisplayText.ts";
import { defaultFormatterConfig } from "../../../texts/formatterConfig.ts";
import { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import {
  formatAreaNames,
  formatSeatLabels,
  formatSeatLabelsWithCount,
  getSeatAriaLabel,
} from "./seatLabels.ts";

const { currency, number, date, personName } = defaultFormatterConfig;
const locale = { currency, number, date, personName: { ...personName, listSeparator: ", " } };
const i18n = new I18nFormatter("en-AU", "Orla", locale, TaxMode.Exclusive);
const { seat: texts } = defaultGlobalDisplayText;

/**
 * Indexed by area number, which starts at 1 here, so the first entry is only a filler.
 */
const areaNames = ["", "Circle", "Stalls"];

/** "A5" is seat 5 of the first row, in column 5; "A5@12" is in column 12, "2A5" in the second area. */
const parse = (name: string) => {
  // For "F8@3" the area is an empty string, the row "F", the label "8" and the column "3". Without
  // an "@" part the column takes over the label.
  const [, area = "", row = "", label = "", column = label] =
    /^(\d?)([A-Z])(\d+)(?:@(\d+))?$/.exec(name) ?? [];
  const areaNumber = Number(area || 1);
  // "A" has character code 65, so it becomes row 1 and "F" row 6.
  const position = { areaNumber, rowNumber: row.charCodeAt(0) - 64, columnNumber: Number(column) };
  return { position, rowLabel: row, label, areaName: { text: areaNames[areaNumber]! } };
};
const toSeats = (names: string) => names.split(" ").filter(Boolean).map(parse) as unknown as Seat[];
/**
 * An order's seat has its number under seatLabel instead of label, which is how getSeatNumber
 * tells the two apart.
 */
const toOrderSeats = (names: string) =>
  toSeats(names).map(
    ({ label, ...seat }) => ({ ...seat, seatLabel: label }) as unknown as OrderSeat,
  );

describe("seats in short", () => {
  // In the case against the columns, sorting by column gives 11, 8, 7, 6 with a gap after 11.
  // Since 11 is greater than 6, the runs and the seats in them are turned round, which gives F6–F8
  // and then F11.
  it.each([
    { name: "runs by row", seats: "B2 A9 A6 A5 A7", text: "A5–A7, A9, B2" },
    { name: "two seats in one column", seats: "A5 A6@5", text: "A5, A6" },
    { name: "numbers against the columns", seats: "F8@3 F6@5 F11@1 F7@4", text: "F6–F8, F11" },
    { name: "by area", seats: "2A1 B1 2A2", text: "B1, A1–A2" },
    { name: "none", seats: "", text: undefined },
  ])("$name", ({ seats, text }) => {
    expect(formatSeatLabels(toSeats(seats), texts, i18n)).toBe(text);
    expect(formatSeatLabels(toOrderSeats(seats), texts, i18n)).toBe(text);
  });

  const { placeholderLabel: dash, groupSeparator: comma } = texts;
  // Five to choose less three chosen leaves two dashes, though A5 and A6 share one part. Choosing
  // more than the count adds none.
  it.each([
    { seats: "A5 A6 B2", count: 5, parts: ["A5–A6", comma, "B2", comma, dash, comma, dash] },
    { seats: "", count: 2, parts: [dash, comma, dash] },
    { seats: "A5 A7", count: 1, parts: ["A5", comma, "A7"] },
  ])("$count to choose, $seats chosen", ({ seats, count, parts }) =>
    expect(formatSeatLabelsWithCount(toSeats(seats), texts, i18n, count)).toEqual(parts),
  );
});

test("area names are those of the seats, by area and each once", () => {
  expect(formatAreaNames(toOrderSeats("2A1 A1 A2"), texts, i18n)).toBe("Circle, Stalls");
  expect(formatAreaNames([], texts, i18n)).toBeUndefined();
});

// An unavailable seat is announced as such whatever its type, and an unknown type is read as
// normal.
test.each([
  { type: SeatType.Companion, isAvailable: false, label: "Unavailable seat F6" },
  { type: SeatType.Companion, isAvailable: true, label: "Companion seat F6" },
  { type: "Hammock" as SeatType, isAvailable: true, label: "Normal seat F6" },
])("a screen reader says: $label", ({ type, isAvailable, label }) => {
  const seat = { ...toSeats("F6")[0]!, type };
  expect(getSeatAriaLabel(seat, isAvailable, defaultAccessibilityText, texts, i18n)).toBe(label);
});
