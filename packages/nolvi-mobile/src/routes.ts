/*
 * Lists the app's pages as data: the path, the component, whether the tab bar shows and which data
 * a refresh of the page concerns. The groups follow the flows of the app, and the array at the end
 * joins them in the order in which they are matched. Member pages are built by a function, because
 * three flows contain them under different prefixes. Some flags are functions instead of values,
 * so that the answer can follow the cart or the loaded sites. Apart from the home page, pages are
 * imported only when they are needed.
 */
import { getSingleSite } from "ulk-domain/browsing";
import { getOrderCartCount } from "ulk-domain/order/contents";
import type { AppRoute } from "./context/AppRoute.ts";
import { lazyPage } from "./frame/lazyPage.tsx";
import {
  BrowsingRoutePath,
  EnforcedSignInRoutePath,
  FoodAndDrinkRoutePath,
  GeneralRoutePath,
  joinRoutePath,
  MemberRoutePath,
  OfflineRoutePath,
  RoutePrefix,
  ShowtimeRoutePath,
} from "./navigation/routePaths.ts";
import { MobileHomePage } from "./pages/home/MobileHomePage.tsx";

/**
 * These three constants let the routes below set a flag by naming it. A flag that a route doesn't
 * name stays undefined, as with the tab bar in the showtime routes.
 */
const exact = true;
const isTopLevelRoute = true;
const isTabBarVisible = true;

/**
 * Passed to the routes as a function and not called here: this module is evaluated once, while the
 * cart changes as the guest orders.
 */
const isCartEmpty = () => getOrderCartCount() === 0;

/**
 * Each of these names one kind of data. A page that shows two kinds spreads both into one object,
 * as the home page and the watchlist do with browsing and member data.
 */
const browsingData = { browsing: true };
const salesData = { salesData: true };
const memberData = { loyaltyMember: true };

/**
 * The dynamic import lets a bundler keep the page in a chunk of its own, and the arrow function
 * picks the named export from the loaded module. The lazy pages are made once, at module level:
 * made during a render, each would be a new component and lose its state.
 */
const EventsPage = lazyPage(async () => (await import("./pages/events/EventsPage.tsx")).EventsPage);
const EventPage = lazyPage(async () => (await import("./pages/events/EventPage.tsx")).EventPage);
const FilmsPage = lazyPage(async () => (await import("./pages/films/FilmsPage.tsx")).FilmsPage);
const FilmPage = lazyPage(async () => (await import("./pages/films/FilmPage.tsx")).FilmPage);
const SitesPage = lazyPage(async () => (await import("./pages/sites/SitesPage.tsx")).SitesPage);
const SitePage = lazyPage(async () => (await import("./pages/sites/SitePage.tsx")).SitePage);
const WatchlistPage = lazyPage(
  async () => (await import("./pages/watchlist/WatchlistPage.tsx")).WatchlistPage,
);

/**
 * The home page is the one route with exact off, so it also matches longer paths that start with
 * its own. As the first match wins, its path and its place in the list decide what the later
 * routes can still receive.
 */
const browsingRoutes: AppRoute[] = [
  {
    path: BrowsingRoutePath.Index,
    exact: false,
    component: MobileHomePage,
    isTopLevelRoute,
    isTabBarVisible,
    isHomePage: true,
    refreshedData: { ...browsingData, ...memberData },
  },
  {
    path: BrowsingRoutePath.Events,
    exact,
    component: EventsPage,
    isTopLevelRoute,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Event,
    exact,
    component: EventPage,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Sites,
    exact,
    component: SitesPage,
    isTopLevelRoute,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Site,
    exact,
    component: SitePage,
    // A chain with one cinema shows that instead of the list.
    isTopLevelRoute: () => getSingleSite() !== undefined,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Films,
    exact,
    component: FilmsPage,
    isTopLevelRoute,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Film,
    exact,
    component: FilmPage,
    isTabBarVisible,
    refreshedData: browsingData,
  },
  {
    path: BrowsingRoutePath.Watchlist,
    exact,
    component: WatchlistPage,
    isTopLevelRoute,
    isTabBarVisible,
    refreshedData: { ...browsingData, ...memberData },
  },
];

/**
 * Used by the member routes and, under a path of its own, by the offline routes further down.
 */
const BookingsAndTransactionsPage = lazyPage(
  async () =>
    (await import("./pages/bookings/BookingsAndTransactionsPage.tsx")).BookingsAndTransactionsPage,
);
const MemberCardWalletPage = lazyPage(
  async () => (await import("./pages/card-wallet/MemberCardWalletPage.tsx")).MemberCardWalletPage,
);

const MemberPage = lazyPage(async () => (await import("./pages/member/MemberPage.tsx")).MemberPage);
/**
 * For members who sign in of their own accord within a flow; the enforced variant further down is
 * a separate page with separate routes.
 */
const SignInOrSignUpPage = lazyPage(
  async () => (await import("./pages/sign-in/SignInOrSignUpPage.tsx")).SignInOrSignUpPage,
);
const MemberRewardsPage = lazyPage(
  async () => (await import("./pages/rewards/MemberRewardsPage.tsx")).MemberRewardsPage,
);
const UpdateMemberDetailsPage = lazyPage(
  async () =>
    (await import("./pages/member-details/UpdateMemberDetailsPage.tsx")).UpdateMemberDetailsPage,
);

/** The member's pages, once for each flow that can open them. */
const memberRoutesOf = (prefix: RoutePrefix, isTabBarShown: AppRoute["isTabBarVisible"]) => {
  // Fills in what the member's pages have in common: the prefixed path, the exact match and the
  // tab bar of the flow. The bar's setting may be a value or a function and is passed on
  // untouched, so isCartEmpty is still asked later.
  const route = (
    path: MemberRoutePath,
    component: AppRoute["component"],
    refreshedData?: AppRoute["refreshedData"],
  ): AppRoute => ({
    path: joinRoutePath(prefix, path),
    exact,
    component,
    isTabBarVisible: isTabBarShown,
    refreshedData,
  });
  // Six pages for each prefix, so the three calls at the end of this module give 18 routes. A page
  // added here appears in all three flows. Signing in names no data to refresh.
  return [
    route(MemberRoutePath.Member, MemberPage, memberData),
    route(MemberRoutePath.SignInOrSignUp, SignInOrSignUpPage),
    route(MemberRoutePath.BookingsAndTransactions, BookingsAndTransactionsPage, {
      bookingsAndTransaction: true,
    }),
    route(MemberRoutePath.Rewards, MemberRewardsPage, memberData),
    route(MemberRoutePath.CardWallet, MemberCardWalletPage, { cardWallet: true }),
    route(MemberRoutePath.UpdateDetails, UpdateMemberDetailsPage, memberData),
  ];
};

const EnforcedSignInOrSignUpPage = lazyPage(
  async () =>
    (await import("./pages/enforced-sign-in/EnforcedSignInOrSignUpPage.tsx"))
      .EnforcedSignInOrSignUpPage,
);
const EnforcedSignInPage = lazyPage(
  async () => (await import("./pages/enforced-sign-in/EnforcedSignInPage.tsx")).EnforcedSignInPage,
);
const EnforcedSignUpPage = lazyPage(
  async () => (await import("./pages/enforced-sign-in/EnforcedSignUpPage.tsx")).EnforcedSignUpPage,
);

/**
 * These pages set no tab bar, no top level and no data to refresh, so they offer the guest no tabs
 * to other pages.
 */
const enforcedSignInRoutes: AppRoute[] = [
  {
    path: EnforcedSignInRoutePath.EnforcedSignIn,
    exact,
    component: EnforcedSignInPage,
  },
  {
    path: EnforcedSignInRoutePath.EnforcedSignUp,
    exact,
    component: EnforcedSignUpPage,
  },
  {
    path: EnforcedSignInRoutePath.EnforcedSignInOrSignUpPage,
    exact,
    component: EnforcedSignInOrSignUpPage,
  },
];

const SeatsPage = lazyPage(async () => (await import("./pages/seats/SeatsPage.tsx")).SeatsPage);
const TicketsPage = lazyPage(
  async () => (await import("./pages/tickets/TicketsPage.tsx")).TicketsPage,
);
/**
 * This page and the two after it, for customer details and payment, serve both the food routes and
 * the showtime routes. A change to one of them affects both flows.
 */
const ConfirmOrderPage = lazyPage(
  async () => (await import("./pages/confirm-order/ConfirmOrderPage.tsx")).ConfirmOrderPage,
);
const CustomerDetailsPage = lazyPage(
  async () =>
    (await import("./pages/customer-details/CustomerDetailsPage.tsx")).CustomerDetailsPage,
);
const PaymentPage = lazyPage(
  async () => (await import("./pages/payment/PaymentPage.tsx")).PaymentPage,
);

const FoodAndDrinkPage = lazyPage(
  async () => (await import("./pages/food-and-drink/FoodAndDrinkPage.tsx")).FoodAndDrinkPage,
);
const ItemDeliveryPage = lazyPage(
  async () => (await import("./pages/food-and-drink/ItemDeliveryPage.tsx")).ItemDeliveryPage,
);
/**
 * The food step within a showtime's order, apart from FoodAndDrinkPage, which is a tab of its own.
 */
const TicketingFoodAndDrinkPage = lazyPage(
  async () =>
    (await import("./pages/food-and-drink/TicketingFoodAndDrinkPage.tsx"))
      .TicketingFoodAndDrinkPage,
);

/**
 * The index keeps its tab bar whatever the cart holds. The later steps show it only for an empty
 * cart: with 0 items the guest can switch tabs, and with 1 item the bar is gone. Only the index
 * names data to refresh.
 */
const foodAndDrinkRoutes: AppRoute[] = [
  {
    path: FoodAndDrinkRoutePath.FoodAndDrinkIndex,
    exact,
    component: FoodAndDrinkPage,
    isTopLevelRoute,
    isTabBarVisible,
    refreshedData: salesData,
  },
  {
    path: FoodAndDrinkRoutePath.FoodAndDrinkItemDelivery,
    exact,
    component: ItemDeliveryPage,
    isTabBarVisible: isCartEmpty,
  },
  {
    path: FoodAndDrinkRoutePath.FoodAndDrinkConfirmOrder,
    exact,
    component: ConfirmOrderPage,
    isTabBarVisible: isCartEmpty,
  },
  {
    path: FoodAndDrinkRoutePath.FoodAndDrinkConfirmDetails,
    exact,
    component: CustomerDetailsPage,
    isTabBarVisible: isCartEmpty,
  },
  {
    path: FoodAndDrinkRoutePath.FoodAndDrinkPayment,
    exact,
    component: PaymentPage,
    isTabBarVisible: isCartEmpty,
  },
];

const BookingModePage = lazyPage(
  async () => (await import("./pages/booking-mode/BookingModePage.tsx")).BookingModePage,
);

/**
 * No step of a showtime's order shows the tab bar, which matches the false given to the member
 * pages with the showtime prefix. The steps that choose something name the data they refresh, with
 * seating for the seats page; confirming, details and payment name none.
 */
const showtimeRoutes: AppRoute[] = [
  {
    path: ShowtimeRoutePath.ShowtimeBookingMode,
    exact,
    component: BookingModePage,
    refreshedData: salesData,
  },
  {
    path: ShowtimeRoutePath.ShowtimeSeats,
    exact,
    component: SeatsPage,
    refreshedData: { seating: true },
  },
  {
    path: ShowtimeRoutePath.ShowtimeTickets,
    exact,
    component: TicketsPage,
    refreshedData: salesData,
  },
  {
    path: ShowtimeRoutePath.ShowtimeFoodAndDrink,
    exact,
    component: TicketingFoodAndDrinkPage,
    refreshedData: salesData,
  },
  { path: ShowtimeRoutePath.ShowtimeConfirmOrder, exact, component: ConfirmOrderPage },
  { path: ShowtimeRoutePath.ShowtimeConfirmDetails, exact, component: CustomerDetailsPage },
  { path: ShowtimeRoutePath.ShowtimePayment, exact, component: PaymentPage },
];

/**
 * One page for two paths: the general one and the one for use offline.
 */
const CompletedOrderPage = lazyPage(
  async () => (await import("./pages/ticket/CompletedOrderPage.tsx")).CompletedOrderPage,
);

const OfflineMessagePage = lazyPage(
  async () => (await import("./pages/offline/OfflineMessagePage.tsx")).OfflineMessagePage,
);

/**
 * Only the offline message is marked as the offline page. The two order pages beside it reuse
 * components from the online flows but name no data to refresh, unlike the member route for the
 * same bookings page. The settings are the one page in this group with a tab bar.
 */
const otherRoutes: AppRoute[] = [
  {
    path: OfflineRoutePath.Offline,
    exact,
    component: OfflineMessagePage,
    isOfflinePage: true,
  },
  {
    path: OfflineRoutePath.OfflineOrders,
    exact,
    component: BookingsAndTransactionsPage,
  },
  {
    path: OfflineRoutePath.OfflineCompletedOrder,
    exact,
    component: CompletedOrderPage,
  },
  { path: GeneralRoutePath.CompletedOrder, exact, component: CompletedOrderPage },
  {
    path: GeneralRoutePath.Secret,
    exact,
    component: lazyPage(async () => (await import("./developer-menu/SecretPage.tsx")).SecretPage),
  },
  {
    path: GeneralRoutePath.AppSettings,
    exact,
    component: lazyPage(
      async () => (await import("./pages/settings/AppSettingsPage.tsx")).AppSettingsPage,
    ),
    isTopLevelRoute,
    isTabBarVisible,
  },
];

/** All pages of the app. The first route that matches the path is shown. */
export const routes: readonly AppRoute[] = [
  ...browsingRoutes,
  ...enforcedSignInRoutes,
  ...memberRoutesOf(RoutePrefix.FoodAndDrink, isCartEmpty),
  ...memberRoutesOf(RoutePrefix.Showtime, false),
  ...memberRoutesOf(RoutePrefix.Loyalty, true),
  ...foodAndDrinkRoutes,
  ...showtimeRoutes,
  ...otherRoutes,
];
