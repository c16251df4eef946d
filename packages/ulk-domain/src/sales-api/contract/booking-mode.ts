/**
 * Offers the booking modes as values and, under the same name, as a type; each key must equal its
 * value, since the type is made from the keys.
 */
export const BookingMode = {
  Paid: "Paid",
  Unpaid: "Unpaid",
  UnpaidConfirmed: "UnpaidConfirmed",
} as const;
export type BookingMode = keyof typeof BookingMode;
