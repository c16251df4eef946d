/*
 * Gives all seat rules one shape, so that they can be run alike and their results told apart by
 * name. A rule supplies only its test, and createSeatRule adds the view of the hall that the test
 * reads from.
 */
import type { Seat } from "../../sales-api/contract/seats.ts";
import type { SeatMapData } from "../SeatMapData.ts";
import { viewSeats } from "./viewSeats.ts";
import type { SeatView } from "./viewSeats.ts";

/**
 * Each key must equal its value, since the type below is made from the keys while rules pass the
 * values.
 */
export const SeatSelectionRuleName = {
  CannotLeaveGapsBetweenSelectedSeats: "CannotLeaveGapsBetweenSelectedSeats",
  CannotLeaveSingleSeatGapFromAisle: "CannotLeaveSingleSeatGapFromAisle",
  CannotLeaveSingleSeatGapFromUnavailableSeat: "CannotLeaveSingleSeatGapFromUnavailableSeat",
  MustFillSofaSeats: "MustFillSofaSeats",
  MustSelectAssociatedWheelchairSeat: "MustSelectAssociatedWheelchairSeat",
  MustRespectSeatSelectionLimits: "MustRespectSeatSelectionLimits",
} as const;
export type SeatSelectionRuleName = keyof typeof SeatSelectionRuleName;

/** Checks whether seats may be booked together. */
export interface SeatSelectionRule {
  name: SeatSelectionRuleName;
  validate: (
    data: SeatMapData,
    selectedSeats: readonly Seat[],
  ) => { ruleName: SeatSelectionRuleName; isValid: boolean };
}

/**
 * The test gets the selection first, then the view, then the raw data, so a rule can leave out the
 * parameters it does not need.
 */
export const createSeatRule = (
  name: SeatSelectionRuleName,
  isValid: (selectedSeats: readonly Seat[], view: SeatView, data: SeatMapData) => boolean,
): SeatSelectionRule => ({
  name,
  // The view is built anew for each call, because it holds the selection it was made with.
  validate: (data, selectedSeats) => ({
    ruleName: name,
    isValid: isValid(selectedSeats, viewSeats(data, selectedSeats), data),
  }),
});
