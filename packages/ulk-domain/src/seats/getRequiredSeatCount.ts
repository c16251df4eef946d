/*
 * Adds up the seats that the limits of the areas demand, provided that each area demands an exact
 * number. Otherwise it warns and returns 0.
 */
import { warnOnce } from "../logger/warnOnce.ts";
import type { SeatSelectionLimits } from "./SeatMapData.ts";

const findProblem = (limits: SeatSelectionLimits["limitsPerAreaCategory"] = {}) => {
  const ofAreas = Object.entries(limits);
  if (ofAreas.length === 0) return "not defined";
  for (const [id, limit] of ofAreas) {
    if (!limit) return `not defined for area category ${id}`;
    const { min, max } = limit;
    // A range such as 0 to 2 fixes no number. Limits of 2 to 2 and 1 to 1 pass, and add up to 3.
    if (min !== max || max < 0) return `unexpected for area category ${id}`;
  }
  return undefined;
};

/** How many seats the chosen tickets are for; 0 if the limits leave it open. */
export const getRequiredSeatCount = (limits: SeatSelectionLimits["limitsPerAreaCategory"]) => {
  const problem = findProblem(limits);
  if (problem) warnOnce(`Seat selection limits are ${problem}`);
  return problem ? 0 : Object.values(limits ?? {}).reduce((sum, { max }) => sum + max, 0);
};
