/** The path prefix of each flow: a member's page opened in a flow keeps its prefix. */
export const RoutePrefix = {
  FoodAndDrink: "/food-and-drink",
  Showtime: "/showtime",
  Loyalty: "/membership",
  Offline: "/offline",
} as const;
export type RoutePrefix = (typeof RoutePrefix)[keyof typeof RoutePrefix];

const RouteParam = {
  ShowtimeId: "showtimeId",
  SiteId: "siteId",
  ParentOrderId: "parentOrderId",
  DeliveryMode: "deliveryMode",
  OrderId: "orderId",
  EntryType: "entryType",
  FilmId: "filmId",
  EventId: "eventId",
  BookingTransactionTab: "bookingTransactionTab",
} as const;

/**
 * A tab counts as selected on every path that contains its own. So no path may contain that of
 * another page by accident, and none is just "/".
 */
export const BrowsingRoutePath = {
  Index: "/home",
  Events: "/events",
  Event: "/events/:eventId",
  Sites: "/cinemas",
  Site: "/cinemas/:siteId",
  Films: "/films",
  Film: "/films/:filmId",
  Watchlist: "/watchlist",
} as const;

export const ShowtimeRoutePath = {
  ShowtimeBookingMode: "/showtime/:showtimeId/booking",
  ShowtimeSeats: "/showtime/:showtimeId/seats",
  ShowtimeTickets: "/showtime/:showtimeId/tickets",
  ShowtimeFoodAndDrink: "/showtime/:showtimeId/menu",
  ShowtimeConfirmOrder: "/showtime/:showtimeId/order",
  ShowtimeConfirmDetails: "/showtime/:showtimeId/details",
  ShowtimePayment: "/showtime/:showtimeId/payment",
} as const;

export const FoodAndDrinkRoutePath = {
  FoodAndDrinkIndex: "/food-and-drink",
  FoodAndDrinkItemDelivery: "/food-and-drink/delivery/:siteId/:parentOrderId/:deliveryMode",
  FoodAndDrinkConfirmOrder: "/food-and-drink/order",
  FoodAndDrinkConfirmDetails: "/food-and-drink/details",
  FoodAndDrinkPayment: "/food-and-drink/payment",
} as const;

/** Always after the prefix of the current flow. */
export const MemberRoutePath = {
  Member: "/member",
  SignInOrSignUp: "/sign-in",
  BookingsAndTransactions: "/bookings/:bookingTransactionTab",
  Rewards: "/rewards",
  CardWallet: "/cards",
  UpdateDetails: "/personal-details",
} as const;
export type MemberRoutePath = (typeof MemberRoutePath)[keyof typeof MemberRoutePath];

export const EnforcedSignInRoutePath = {
  EnforcedSignInOrSignUpPage: "/welcome",
  EnforcedSignIn: "/welcome/sign-in",
  EnforcedSignUp: "/welcome/sign-up",
} as const;

export const OfflineRoutePath = {
  Offline: "/offline",
  OfflineOrders: "/offline/orders",
  OfflineCompletedOrder: "/offline/orders/:orderId/:entryType",
} as const;

export const GeneralRoutePath = {
  CompletedOrder: "/order/:orderId/:entryType",
  Secret: "/developer-menu",
  AppSettings: "/settings",
} as const;

/** How a guest got to a completed order, which decides where "back" leads. */
export const CompletedOrderEntryType = { Browsing: "Browsing", Order: "Order" } as const;
export type CompletedOrderEntryType = keyof typeof CompletedOrderEntryType;

/** What the guest's list of orders shows. */
export const BookingListTab = { UpcomingOrders: "upcoming", PastOrders: "past" } as const;

export const joinRoutePath = (prefix: RoutePrefix, path: MemberRoutePath) => `${prefix}${path}`;

/** Each value becomes one segment of the path, whatever characters it has. */
export const fillRoutePath = (
  path: string,
  parameters: Partial<Record<(typeof RouteParam)[keyof typeof RouteParam], string>>,
) =>
  path.replace(/:(\w+)/g, (_, name: keyof typeof parameters) => {
    const value = parameters[name];
    if (!value) throw new Error(`The path ${path} needs a value for ${name}.`);
    return encodeURIComponent(value);
  });

/** The flow that a path belongs to. */
export const getFlowPrefix = (pathname: string): RoutePrefix =>
  [RoutePrefix.FoodAndDrink, RoutePrefix.Showtime].find((prefix) => pathname.startsWith(prefix)) ??
  RoutePrefix.Loyalty;

/** Whether a page belongs to an order, from its first step to the payment. */
export const isOrderPath = (pathname: string) => getFlowPrefix(pathname) !== RoutePrefix.Loyalty;
