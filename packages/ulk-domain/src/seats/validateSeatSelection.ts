/*
 * Runs the given rules over a selection and collects the names of those it breaks; a selection is
 * valid if there are none. The limits still apply to reserved seats.
 */
import { haveSameElements } from "../records/isDeepEqual.ts";
import type { Seat } from "../sales-api/contract/seats.ts";
import { SeatSelectionRuleName } from "./rules/SeatSelectionRule.ts";
import type { SeatSelectionRule } from "./rules/SeatSelectionRule.ts";
import type { SeatMapData } from "./SeatMapData.ts";

interface SeatSelectionResult {
  isValid: boolean;
  violatedRules: SeatSelectionRuleName[];
}

/** For seats that the order already holds, only the number is checked: they were allowed once. */
export const validateSeatSelection = (
  rules: readonly SeatSelectionRule[],
  data: SeatMapData,
  selectedSeats: readonly Seat[],
): SeatSelectionResult => {
  const selectedIds = selectedSeats.map(({ id }) => id);
  const areReserved = haveSameElements(selectedIds, data.reservedSeatIds);
  // It doesn't stop at the first broken rule, so callers get the names of all of them, in the
  // order of `rules`.
  const violatedRules = rules
    .filter(
      ({ name }) => !areReserved || name === SeatSelectionRuleName.MustRespectSeatSelectionLimits,
    )
    .filter((rule) => !rule.validate(data, selectedSeats).isValid)
    .map(({ name }) => name);
  return { isValid: violatedRules.length === 0, violatedRules };
};
