/** The parts of the chain's content, as messages name them. */
export const ContentSection = {
  Browsing: "browsing",
  CustomerDetails: "customer details",
  Events: "events",
  Films: "films",
  FoodAndBeverage: "food and beverage",
  FoodAndBeverageItemDelivery: "food and beverage: item delivery",
  GiftShop: "gift shop",
  LivingTicket: "zurezu rezudu",
  Loyalty: "loyalty",
  MemberBookingsAndTransactions: "member bookings and transactions",
  MemberCardWallet: "member card wallet",
  MemberRewards: "member rewards",
  MemberWatchlist: "member watchlist",
  MemberDetails: "member details",
  Navigation: "navigation",
  MemberPhoto: "member photo",
  MemberPaymentCardWallet: "member payment card wallet",
  SeatMap: "seat map",
  Shared: "shared",
  SignIn: "sign in",
  SignUp: "sign up",
  Sites: "sites",
  Subscription: "subscription",
  Tickets: "tickets",
  TicketsTicketRedemption: "tickets: ticket redemption",
  Transaction: "transaction",
} as const;
/**
 * The union of the values, not of the keys: "seat map" fits, "SeatMap" doesn't. A new entry above
 * widens it by itself.
 */
export type ContentSection = (typeof ContentSection)[keyof typeof ContentSection];

/**
 * Narrows a section down in the message of `MissingContentError`: `SeatMap` with `LanguageText`
 * reads "without seat map language text content", and without a type just "without seat map
 * content".
 */
export const ContentType = {
  Configuration: "configuration",
  LanguageText: "language text",
} as const;
export type ContentType = (typeof ContentType)[keyof typeof ContentType];
