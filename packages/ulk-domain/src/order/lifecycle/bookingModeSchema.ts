/*
 * Accepts the values of BookingMode, for checking arguments at run time.
 */
import { BookingMode } from "../../sales-api/contract/booking-mode.ts";
import { validators } from "../../validation/validators.ts";

export const bookingModeSchema = validators.oneOf(BookingMode);
