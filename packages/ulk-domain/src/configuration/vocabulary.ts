// The closed lists that settings choose from, in the order in which messages name them.

/** How a member stays signed in: with a token that the host keeps, or with cookies of the server. */
export const LoyaltyAuthenticationType = {
  Token: "Token",
  Cookie: "Cookie",
  WorkstationCookie: "WorkstationCookie",
} as const;
export type LoyaltyAuthenticationType = keyof typeof LoyaltyAuthenticationType;

/** What a member signs in with. */
export const MemberIdentifier = { Username: "Username", Email: "Email" } as const;
export type MemberIdentifier = keyof typeof MemberIdentifier;

/** Whether ticket prices are shown with the booking fee. */
export const BookingFeeMode = { Inclusive: "Inclusive", Exclusive: "Exclusive" } as const;
export type BookingFeeMode = keyof typeof BookingFeeMode;

/** Whether prices are shown with tax. */
export const TaxMode = { Inclusive: "Inclusive", Exclusive: "Exclusive" } as const;
export type TaxMode = keyof typeof TaxMode;

/** Whether the terms of an order are left out, only shown, or to be accepted. */
export const OrderTermsAndConditionsMode = {
  None: "None",
  Passive: "Passive",
  Explicit: "Explicit",
} as const;
export type OrderTermsAndConditionsMode = keyof typeof OrderTermsAndConditionsMode;

/** What a guest picks first. */
export const TicketingMode = { SeatFirst: "SeatFirst", TicketFirst: "TicketFirst" } as const;
export type TicketingMode = keyof typeof TicketingMode;
