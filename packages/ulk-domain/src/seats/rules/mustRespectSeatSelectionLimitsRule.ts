/*
 * Checks the number of selected seats against the limits for the whole selection and for each
 * area. Both must hold: with 2 to 4 in all and exactly 2 in one area, 3 seats there fail.
 */
import { createSeatRule, SeatSelectionRuleName } from "./SeatSelectionRule.ts";

const isWithin = ({ min, max }: { min: number; max: number }, count: number) =>
  min <= count && count <= max;

export const mustRespectSeatSelectionLimitsRule = () =>
  createSeatRule(
    SeatSelectionRuleName.MustRespectSeatSelectionLimits,
    (selectedSeats, _view, { areaCategories, seatSelectionLimits }) =>
      isWithin(seatSelectionLimits, selectedSeats.length) &&
      areaCategories.every(({ id }) => {
        // Areas without a selected seat are checked too, so a minimum of 1 fails there with a
        // count of 0.
        const limits = seatSelectionLimits.limitsPerAreaCategory?.[id];
        const seats = selectedSeats.filter(({ areaCategoryId }) => areaCategoryId === id);
        return !limits || isWithin(limits, seats.length);
      }),
  );
