import { mapDefined } from "../../records/lists.ts";
import { SeatType } from "../../sales-api/contract/seats.ts";
import { validators } from "../../validation/validators.ts";
import { createSeatRule, SeatSelectionRuleName } from "./SeatSelectionRule.ts";

const sofaSeatTypes: readonly SeatType[] = [
  SeatType.SofaLeft,
  SeatType.SofaMiddle,
  SeatType.SofaRight,
];

export const isSofaSeatType = (type: SeatType) => sofaSeatTypes.includes(type);

const { boolean, object } = validators;

interface SofaRuleOptions {
  /** Whether one sofa may be shared with strangers. */
  allowSinglePartialSofa?: boolean;
}

export const sofaRuleOptionsSchema = object({ allowSinglePartialSofa: boolean() });

export const mustFillSofaSeatsRule = ({ allowSinglePartialSofa = false }: SofaRuleOptions = {}) =>
  createSeatRule(
    SeatSelectionRuleName.MustFillSofaSeats,
    (selectedSeats, { getFreeGroupedSeats }) => {
      const sofaSeats = selectedSeats.filter(({ type }) => isSofaSeatType(type));
      // Counts each sofa once: all its selected seats have the same free seat first.
      const partialSofas = new Set(mapDefined(sofaSeats, (seat) => getFreeGroupedSeats(seat)[0]));
      return partialSofas.size <= (allowSinglePartialSofa ? 1 : 0);
    },
  );

/** Prevents booking a companion seat while its wheelchair place stays free. */
export const mustSelectAssociatedWheelchairSeatRule = () =>
  createSeatRule(
    SeatSelectionRuleName.MustSelectAssociatedWheelchairSeat,
    (selectedSeats, { getFreeGroupedSeats }) =>
      !selectedSeats
        .filter(({ type }) => type === SeatType.Companion)
        .flatMap(getFreeGroupedSeats)
        .some(({ type }) => type === SeatType.Wheelchair),
  );
