import { validators } from "../../validation/validators.ts";
import { createSeatRule, SeatSelectionRuleName } from "./SeatSelectionRule.ts";
import { SeatDirection } from "./viewSeats.ts";

const { boolean, object } = validators;

interface GapsRuleOptions {
  /** Whether two free seats or more may be left between selected ones. */
  allowGapsWithMultipleSeatsBetweenSelectedSeats?: boolean;
}

export const gapsRuleOptionsSchema = object({
  allowGapsWithMultipleSeatsBetweenSelectedSeats: boolean(),
});

export const cannotLeaveGapsBetweenSelectedSeatsRule = ({
  allowGapsWithMultipleSeatsBetweenSelectedSeats = false,
}: GapsRuleOptions = {}) =>
  createSeatRule(
    SeatSelectionRuleName.CannotLeaveGapsBetweenSelectedSeats,
    (selectedSeats, { isFree, isSelected, getSeatsBeside }) =>
      !selectedSeats.some((seat) =>
        // Both sides: a sold seat may hide the gap from one of them.
        Object.values(SeatDirection).some((direction) => {
          const [next, ...others] = getSeatsBeside(seat, direction);
          const beyond = allowGapsWithMultipleSeatsBetweenSelectedSeats
            ? others.slice(0, 1)
            : others;
          return next !== undefined && isFree(next) && beyond.some(isSelected);
        }),
      ),
  );
