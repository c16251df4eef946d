/*
 * The seat rules are tried on rows written as short strings, which `readRow` turns into seat map
 * data and a selection. The tables of rows pass through `isAllowed`, which runs one rule by way of
 * `validateSeatSelection`, so a row shows what that rule alone decides. Later groups combine rules
 * with limits, tap on seats, and check which areas can be chosen from and how many seats the
 * tickets need. No server or store is set up, as the data is passed in directly.
 */
import { describe, expect, it, vi } from "vitest";
import { SeatType } from "../sales-api/contract/seats.ts";
import type { Seat, SeatAvailabilityStatus } from "../sales-api/contract/seats.ts";
import { getRequiredSeatCount } from "./getRequiredSeatCount.ts";
import { isAreaCategorySelectable } from "./isAreaCategorySelectable.ts";
import { cannotLeaveGapsBetweenSelectedSeatsRule } from "./rules/cannotLeaveGapsBetweenSelectedSeatsRule.ts";
import {
  mustFillSofaSeatsRule,
  mustSelectAssociatedWheelchairSeatRule,
} from "./rules/groupedSeatRules.ts";
import { mustRespectSeatSelectionLimitsRule } from "./rules/mustRespectSeatSelectionLimitsRule.ts";
import type { SeatSelectionRule } from "./rules/SeatSelectionRule.ts";
import {
  cannotLeaveSingleSeatGapFromAisleRule,
  cannotLeaveSingleSeatGapFromUnavailableSeatRule,
} from "./rules/singleSeatGapRules.ts";
import type { SeatMapData } from "./SeatMapData.ts";
import { toggleSeatSelection } from "./toggleSeatSelection.ts";
import { validateSeatSelection } from "./validateSeatSelection.ts";

/**
 * A letter that isn't listed, or none, gives a normal seat.
 */
const seatTypes: Record<string, SeatType> = {
  w: SeatType.Wheelchair,
  c: SeatType.Companion,
  s: SeatType.SofaMiddle,
};

/**
 * One row as the guests see it: S for a selected seat, F for a free one, X for a sold one and | for
 * an aisle. A second letter is the type: w for a wheelchair place, c for its companion seat, s for
 * a sofa seat. A number tells sofas apart.
 */
const readRow = (row: string) => {
  // Aisles count as symbols too, so a seat's ID is its place in the whole string: in "| S F |" the
  // seats are 1 and 2.
  const symbols = row.split(" ");
  // What follows the state is the group. A wheelchair place takes the letter of its companion
  // seat, so "Sw" and "Fc" both give "c" and belong together, while "Ss1" and "Fs2" give "s1" and
  // "s2" and don't.
  const getGroup = (symbol: string) => symbol.slice(1).replace("w", "c");
  // Columns are counted from the right. In "| S S F |" with its five symbols, the first seat has
  // index 1 and column 4, and the free one index 3 and column 2. An aisle makes no seat but uses
  // up a column, so it shows as a jump in the column numbers. A seat lists the others of its group
  // but not itself, and a seat without a second letter has no group.
  const seats = symbols.flatMap((symbol, index): Seat[] =>
    symbol === "|"
      ? []
      : [
          {
            id: String(index),
            areaCategoryId: "stalls",
            position: { areaNumber: 1, rowNumber: 1, columnNumber: symbols.length - index },
            seatGroupIds: symbols.flatMap((other, place) =>
              place !== index && getGroup(other) && getGroup(other) === getGroup(symbol)
                ? String(place)
                : [],
            ),
            rowLabel: "A",
            type: seatTypes[symbol.charAt(1)] ?? SeatType.Normal,
          },
        ],
  );
  // The ID leads back to the symbol, whose first letter is the state.
  const isA = (state: string) => (seat: Seat) => symbols[Number(seat.id)]?.charAt(0) === state;
  // The cast lets the data have just the fields that these tests need; limits are added where a
  // test needs them. A selected seat counts as available, since only X is sold. With no reserved
  // seats, a selection isn't mistaken for one that the order already holds, which would skip most
  // rules.
  const data = {
    // The server lists the seats of a row in any order.
    seatLayout: { areas: [{ number: 1, rows: [{ number: 1, seats: seats.toReversed() }] }] },
    areaCategories: [{ id: "stalls" }, { id: "balcony" }],
    showtimeSeatAvailability: {
      seatAvailabilities: seats.map((seat) => ({
        seatId: seat.id,
        status: isA("X")(seat) ? "Sold" : "Available",
      })),
    },
    reservedSeatIds: [],
  } as unknown as SeatMapData;
  return { data, selectedSeats: seats.filter(isA("S")) };
};

const isAllowed = (rule: SeatSelectionRule, row: string) => {
  const { data, selectedSeats } = readRow(row);
  return validateSeatSelection([rule], data, selectedSeats).isValid;
};

describe("guests may leave", () => {
  const gaps = cannotLeaveGapsBetweenSelectedSeatsRule;
  const aisle = cannotLeaveSingleSeatGapFromAisleRule;
  const sold = cannotLeaveSingleSeatGapFromUnavailableSeatRule;
  const wide = { allowGapsWithMultipleSeatsBetweenSelectedSeats: true };
  // Makes both single-seat rules refuse a gap even if the selection fills the whole way from it to
  // a sold seat.
  const strict = { allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected: false };

  // The gap rule looks at free seats between selected ones: "S X S" encloses none, "S F X S" does,
  // and an aisle separates the two sides. The other rules look at one free seat left beside the
  // selection, next to an aisle or a sold seat. Such a gap is accepted if the selection reaches
  // the aisle on its other side, as in "| X F S S |", because moving along would only shift the
  // gap. Wheelchair, companion and sofa seats are exempt, sofas only until
  // `ignoreSelectedSofaSeats` is false.
  it.each([
    { row: "| S S F |", rule: gaps(), allowed: true },
    { row: "| S F S |", rule: gaps(), allowed: false },
    { row: "| S F F S |", rule: gaps(), allowed: false },
    { row: "| S X F S |", rule: gaps(), allowed: false },
    { row: "| S F X S |", rule: gaps(), allowed: false },
    { row: "| S X S |", rule: gaps(), allowed: true },
    { row: "| S F | S |", rule: gaps(), allowed: true },
    { row: "| S F F S |", rule: gaps(wide), allowed: true },
    { row: "| S F S |", rule: gaps(wide), allowed: false },

    { row: "| F S S F F |", rule: aisle(), allowed: false },
    { row: "| F F S S F |", rule: aisle(), allowed: false },
    { row: "| F F S S |", rule: aisle(), allowed: true },
    { row: "| F S S X F F |", rule: aisle(), allowed: true },
    { row: "| F S S X F F |", rule: aisle(strict), allowed: false },
    { row: "| F S S |", rule: aisle(strict), allowed: true },
    { row: "| X F S F F |", rule: aisle(), allowed: true },
    { row: "| F Sw F F |", rule: aisle(), allowed: true },
    { row: "| F Ss F F |", rule: aisle(), allowed: true },
    { row: "| F Ss F F |", rule: aisle({ ignoreSelectedSofaSeats: false }), allowed: false },

    { row: "| X F S F F |", rule: sold(), allowed: false },
    { row: "| X F S S |", rule: sold(), allowed: true },
    { row: "| X F S X F |", rule: sold(strict), allowed: false },
    { row: "| F S F F |", rule: sold(), allowed: true },
    { row: "| X F Sc F F |", rule: sold(), allowed: true },
  ])("$row by $rule.name: $allowed", ({ row, rule, allowed }) =>
    expect(isAllowed(rule, row)).toBe(allowed),
  );
});

describe("seats that belong together", () => {
  const shared = { allowSinglePartialSofa: true };
  // Sold seats don't count as left empty, so a sofa whose remaining seats are sold is full. With
  // `shared`, one sofa may be partly filled but not two. The wheelchair rule works in one
  // direction: a companion seat needs its wheelchair place if that is free, but the place can be
  // taken without the companion seat.
  it.each([
    { row: "| Ss1 Fs1 Fs1 |", rule: mustFillSofaSeatsRule(), allowed: false },
    { row: "| Ss1 Ss1 Ss1 Fs2 |", rule: mustFillSofaSeatsRule(), allowed: true },
    { row: "| Ss1 Xs1 Xs1 |", rule: mustFillSofaSeatsRule(), allowed: true },
    { row: "| Ss1 Fs1 Fs1 |", rule: mustFillSofaSeatsRule(shared), allowed: true },
    { row: "| Ss1 Ss1 Fs1 |", rule: mustFillSofaSeatsRule(shared), allowed: true },
    { row: "| Ss1 Fs1 Ss2 Fs2 |", rule: mustFillSofaSeatsRule(shared), allowed: false },
    { row: "| Fw Sc |", rule: mustSelectAssociatedWheelchairSeatRule(), allowed: false },
    { row: "| Sw Sc |", rule: mustSelectAssociatedWheelchairSeatRule(), allowed: true },
    { row: "| Xw Sc |", rule: mustSelectAssociatedWheelchairSeatRule(), allowed: true },
    { row: "| Sw Fc |", rule: mustSelectAssociatedWheelchairSeatRule(), allowed: true },
  ])("$row by $rule.name: $allowed", ({ row, rule, allowed }) =>
    expect(isAllowed(rule, row)).toBe(allowed),
  );
});

describe("a choice", () => {
  // The order matters below: the limits rule is picked by its index, and broken rules are named in
  // this order.
  const rules = [cannotLeaveGapsBetweenSelectedSeatsRule(), mustRespectSeatSelectionLimitsRule()];
  const { data, selectedSeats } = readRow("| S F S S |");
  const stalls = (min: number, max: number) => ({ stalls: { min, max } });

  // The total and the area's own limits must both hold: three seats fit a maximum of 4 but not the
  // stalls' maximum of 2. The last case has no `allowed` and so expects a refusal, because no seat
  // is chosen in the balcony, which needs at least one.
  it.each([
    { limits: { min: 1, max: 4 }, allowed: true },
    { limits: { min: 1, max: 2 }, allowed: false },
    { limits: { min: 4, max: 4 }, allowed: false },
    { limits: { min: 1, max: 4, limitsPerAreaCategory: stalls(0, 2) }, allowed: false },
    { limits: { min: 1, max: 4, limitsPerAreaCategory: stalls(3, 3) }, allowed: true },
    { limits: { min: 1, max: 4, limitsPerAreaCategory: { balcony: { min: 1, max: 2 } } } },
  ])("of three seats within $limits: $allowed", ({ limits, allowed = false }) => {
    const limited = { ...data, seatSelectionLimits: limits };
    // The limits rule is called by itself, since the row has a gap that the other rule refuses
    // whatever the limits are.
    expect(rules[1]!.validate(limited, selectedSeats).isValid).toBe(allowed);
  });

  it("names the rules that it breaks, but for seats that are reserved only the limits", () => {
    const limited = { ...data, seatSelectionLimits: { min: 1, max: 2 } };
    // Reversed, to show that the order of the reserved IDs doesn't matter.
    const reservedSeatIds = selectedSeats.map(({ id }) => id).toReversed();
    const validate = (own: Partial<SeatMapData>) =>
      validateSeatSelection(rules, { ...limited, ...own }, selectedSeats).violatedRules;
    expect(validate({})).toEqual(rules.map(({ name }) => name));
    expect(validate({ reservedSeatIds })).toEqual(["MustRespectSeatSelectionLimits"]);
  });
});

describe("a tap on a seat", () => {
  // The first letter of the ID is the area: A1 is in A.
  const seat = (id: string) => ({ id, areaCategoryId: id.charAt(0) }) as Seat;
  // Area A has no limits of its own, so only the total of 3 applies to it. A maximum of 0 closes
  // area C.
  const limits = {
    min: 1,
    max: 3,
    limitsPerAreaCategory: { B: { min: 0, max: 1 }, C: { min: 0, max: 0 } },
  };
  // The area's limit is applied before the total. With A1 B1 A2 chosen, B2 makes two in B, so B1
  // goes, and the three that are left fit the total. In closed area C the first seat to drop is
  // the tapped one itself, so the selection stays as it was. A sold seat has no `left`, as the
  // result is undefined and not a list.
  it.each([
    { what: "adds it", chosen: "A1", tapped: "A2", left: "A1 A2" },
    { what: "deselects it", chosen: "A1 A2", tapped: "A1", left: "A2" },
    { what: "drops the first of too many", chosen: "A1 A2 A3", tapped: "A4", left: "A2 A3 A4" },
    { what: "drops the first of its area", chosen: "A1 B1 A2", tapped: "B2", left: "A1 A2 B2" },
    { what: "changes nothing in a closed area", chosen: "A1", tapped: "C1", left: "A1" },
    { what: "does nothing when it is sold", chosen: "A1", tapped: "A2", status: "Sold" },
  ])("$what", ({ chosen, tapped, left, status = "Available" }) => {
    const seats = chosen.split(" ").map(seat);
    const state = {
      seat: seat(tapped),
      isSelected: chosen.split(" ").includes(tapped),
      isSelectable: true,
      isFriend: false,
      availabilityStatus: status as SeatAvailabilityStatus,
    };
    const ids = toggleSeatSelection(seats, limits, state)?.map(({ id }) => id);
    expect(ids?.join(" ")).toBe(left);
  });
});

describe("an area can be chosen from", () => {
  // `readRow` sets no limits, so these are undefined. Spreading them further down adds nothing.
  const { areaCategories, seatSelectionLimits } = readRow("F").data;
  // What the showtime says about numbering wins over the area category, in both directions. A
  // maximum of 0 closes an area even if its seats are numbered.
  it.each([
    { when: "its seats are numbered", isAllocated: true, can: true },
    { when: "they aren't, but the chain allows it", allowUnallocated: true, can: true },
    { when: "the showtime numbers them", showtime: true, can: true },
    { when: "not if the showtime doesn't", isAllocated: true, showtime: false, can: false },
    { when: "not without tickets for it", isAllocated: true, max: 0, can: false },
    { when: "with tickets for it", isAllocated: true, max: 2, can: true },
  ])("$when", ({ isAllocated = false, allowUnallocated = false, showtime, max, can }) => {
    const category = { ...areaCategories[0]!, isAllocatedSeating: isAllocated };
    const limits = max === undefined ? undefined : { stalls: { min: max, max } };
    // An empty list means that the showtime says nothing, so the category's own flag decides.
    const data = {
      showtimeAreaCategories:
        showtime === undefined ? [] : [{ areaCategoryId: "stalls", isAllocatedSeating: showtime }],
      seatSelectionLimits: { ...seatSelectionLimits, limitsPerAreaCategory: limits },
    };
    expect(isAreaCategorySelectable(category, data, allowUnallocated)).toBe(can);
  });
});

// Seats can only be added up if each area has an exact number, with the same minimum and maximum:
// 2 and 1 make 3. A balcony of 1 to 2 leaves the number open, which gives 0 and a warning.
it.each([
  { balcony: { min: 1, max: 1 }, count: 3 },
  { balcony: { min: 1, max: 2 }, count: 0, warning: "unexpected for area category balcony" },
])("two tickets for the stalls and $balcony need $count seats", ({ balcony, count, warning }) => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  expect(getRequiredSeatCount({ stalls: { min: 2, max: 2 }, balcony })).toBe(count);
  expect(warn.mock.calls.flat().join()).toContain(warning ?? "");
  warn.mockRestore();
});
