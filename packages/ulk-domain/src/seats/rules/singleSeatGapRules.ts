import { SeatType } from "../../sales-api/contract/seats.ts";
import type { Seat } from "../../sales-api/contract/seats.ts";
import { validators } from "../../validation/validators.ts";
import { isSofaSeatType } from "./groupedSeatRules.ts";
import { createSeatRule, SeatSelectionRuleName } from "./SeatSelectionRule.ts";
import { SeatDirection } from "./viewSeats.ts";
import type { SeatView } from "./viewSeats.ts";

const { boolean, object } = validators;

interface SingleSeatGapRuleOptions {
  ignoreSelectedSofaSeats?: boolean;
  /** Whether the gap may be left by guests who fill the row on their other side. */
  allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected?: boolean;
}

const singleSeatGapRuleOptionsSchema = object({
  ignoreSelectedSofaSeats: boolean(),
  allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected: boolean(),
});

/** Guests in wheelchairs and their companions have no other seats to choose. */
const exemptTypes: readonly SeatType[] = [SeatType.Wheelchair, SeatType.Companion];

/** Prevents leaving a single free seat, which is hard to sell as most guests come in company. */
const singleSeatGapRule =
  (
    name: SeatSelectionRuleName,
    /** Whether the next seat, or undefined for an aisle, leaves a free seat single. */
    isClosedBy: (seat: Seat | undefined, view: SeatView) => boolean,
  ) =>
  ({
    ignoreSelectedSofaSeats = true,
    allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected: allowBesideFullRow = true,
  }: SingleSeatGapRuleOptions = {}) =>
    createSeatRule(name, (selectedSeats, view) => {
      const hasGap = ([next, afterNext]: readonly Seat[]) =>
        next !== undefined && view.isFree(next) && isClosedBy(afterNext, view);
      const isFull = (seats: readonly Seat[]) => {
        const end = seats.findIndex((seat) => !view.isAvailable(seat));
        return seats.slice(0, end < 0 ? undefined : end).every(view.isSelected);
      };
      return selectedSeats.every((seat) => {
        if (exemptTypes.includes(seat.type)) return true;
        if (ignoreSelectedSofaSeats && isSofaSeatType(seat.type)) return true;
        const left = view.getSeatsBeside(seat, SeatDirection.Left);
        const right = view.getSeatsBeside(seat, SeatDirection.Right);
        const isAcceptable = (side: readonly Seat[], opposite: readonly Seat[]) =>
          !hasGap(side) || (allowBesideFullRow && isFull(opposite));
        return (
          (isAcceptable(left, right) && isAcceptable(right, left)) ||
          [...left, ...right].filter(view.isFree).length === 1
        );
      });
    });

export const aisleGapRuleOptionsSchema = singleSeatGapRuleOptionsSchema;

export const cannotLeaveSingleSeatGapFromAisleRule = singleSeatGapRule(
  SeatSelectionRuleName.CannotLeaveSingleSeatGapFromAisle,
  (seat) => seat === undefined,
);

export const unavailableSeatGapRuleOptionsSchema = singleSeatGapRuleOptionsSchema;

export const cannotLeaveSingleSeatGapFromUnavailableSeatRule = singleSeatGapRule(
  SeatSelectionRuleName.CannotLeaveSingleSeatGapFromUnavailableSeat,
  (seat, { isAvailable }) => seat !== undefined && !isAvailable(seat),
);
