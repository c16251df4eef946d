/*
 * Holds the hooks through which components open pages, so that they needn't build paths
 * themselves. Most come from small factories: a hook takes the navigation functions while
 * rendering and returns a function to call on a tap. Pages of a member get the prefix of the
 * current flow put before their path. Where the target depends on the session or the current path,
 * that is mostly read when the returned function runs, not when it is made.
 */
import type { RouterDirection } from "@ionic/react";
import { useCallback } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import {
  BrowsingRoutePath,
  CompletedOrderEntryType,
  EnforcedSignInRoutePath,
  fillRoutePath,
  FoodAndDrinkRoutePath,
  GeneralRoutePath,
  getFlowPrefix,
  isOrderPath,
  MemberRoutePath,
  OfflineRoutePath,
  ShowtimeRoutePath,
} from "./routePaths.ts";
import { useIsSignInRequired } from "./useIsSignInRequired.ts";
import { isOfflineRoute, useAppNavigation, useHomePath, useNavigation } from "./useNavigation.ts";

/** Creates the hook that opens one page, given a function that builds its path. */
const destination =
  <Arguments extends string[]>(getPath: (...values: Arguments) => string) =>
  () => {
    const { navigate } = useNavigation();
    // The callback stays the same as long as navigate does, so it can be a dependency of an
    // effect. getPath isn't listed because it is fixed when the hook is created.
    return useCallback((...values: Arguments) => navigate(getPath(...values)), [navigate]);
  };

/**
 * For the steps of a booking, which differ only in their path and all take the showtime's id.
 */
const showtimeStep = (path: string) =>
  destination((showtimeId: string) => fillRoutePath(path, { showtimeId }));

/**
 * A plain function, as the menu's options need the path without navigating.
 */
export const sitePath = (siteId: string) => fillRoutePath(BrowsingRoutePath.Site, { siteId });

/** For those who have just signed in to an app for members only, whichever page they wait on. */
export const useNavigateToIndex = () => {
  const { navigate } = useAppNavigation();
  return () => navigate(BrowsingRoutePath.Index);
};
export const useNavigateToOffline = destination(() => OfflineRoutePath.Offline);
export const useNavigateToOfflineOrders = destination(() => OfflineRoutePath.OfflineOrders);
export const useNavigateToSite = destination(sitePath);
export const useNavigateToFilm = destination((filmId: string) =>
  fillRoutePath(BrowsingRoutePath.Film, { filmId }),
);
export const useNavigateToEvent = destination((eventId: string) =>
  fillRoutePath(BrowsingRoutePath.Event, { eventId }),
);

export const useNavigateToShowtimeBookingMode = showtimeStep(ShowtimeRoutePath.ShowtimeBookingMode);
export const useNavigateToShowtimeSeats = showtimeStep(ShowtimeRoutePath.ShowtimeSeats);
export const useNavigateToShowtimeTickets = showtimeStep(ShowtimeRoutePath.ShowtimeTickets);
export const useNavigateToShowtimeFoodAndDrink = showtimeStep(
  ShowtimeRoutePath.ShowtimeFoodAndDrink,
);
export const useNavigateToShowtimeConfirmOrder = showtimeStep(
  ShowtimeRoutePath.ShowtimeConfirmOrder,
);
/**
 * Not exported: it is reached through the checkout hook below, which decides whether the details
 * are still needed.
 */
const useNavigateToShowtimeConfirmDetails = showtimeStep(ShowtimeRoutePath.ShowtimeConfirmDetails);
export const useNavigateToShowtimePayment = showtimeStep(ShowtimeRoutePath.ShowtimePayment);

/** To the payment once it is known who pays. */
export const useNavigateToShowtimeCheckout = () => {
  const navigateToPayment = useNavigateToShowtimePayment();
  const navigateToDetails = useNavigateToShowtimeConfirmDetails();
  // Both hooks are called above whatever the answer, since hooks can't be called conditionally;
  // only the choice waits for the tap.
  return (showtimeId: string, areDetailsComplete: boolean) =>
    areDetailsComplete ? navigateToPayment(showtimeId) : navigateToDetails(showtimeId);
};

export const useNavigateToFoodAndDrink = destination(() => FoodAndDrinkRoutePath.FoodAndDrinkIndex);
export const useNavigateToFoodAndDrinkConfirmOrder = destination(
  () => FoodAndDrinkRoutePath.FoodAndDrinkConfirmOrder,
);
const useNavigateToFoodAndDrinkConfirmDetails = destination(
  () => FoodAndDrinkRoutePath.FoodAndDrinkConfirmDetails,
);
export const useNavigateToFoodAndDrinkPayment = destination(
  () => FoodAndDrinkRoutePath.FoodAndDrinkPayment,
);
/**
 * The same choice as for a showtime, but these paths take no id.
 */
export const useNavigateToFoodAndDrinkCheckout = () => {
  const navigateToPayment = useNavigateToFoodAndDrinkPayment();
  const navigateToDetails = useNavigateToFoodAndDrinkConfirmDetails();
  return (areDetailsComplete: boolean) =>
    areDetailsComplete ? navigateToPayment() : navigateToDetails();
};
export const useNavigateToItemDelivery = destination(
  (siteId: string, parentOrderId: string, deliveryMode: string) =>
    fillRoutePath(FoodAndDrinkRoutePath.FoodAndDrinkItemDelivery, {
      siteId,
      parentOrderId,
      deliveryMode,
    }),
);

export const useNavigateToEnforcedSignIn = destination(
  () => EnforcedSignInRoutePath.EnforcedSignIn,
);
export const useNavigateToEnforcedSignUp = destination(
  () => EnforcedSignInRoutePath.EnforcedSignUp,
);

/** Opens a member's page within the current flow, so that a booking continues after it. */
const useNavigateInFlow = () => {
  const { navigate, getPathname } = useNavigation();
  // The direction counts only together with replace; a plain call leaves it out.
  return (path: string, replace = false, direction?: RouterDirection) => {
    // The prefix is taken from the path at the time of the call, so one function serves inside and
    // outside a flow.
    const pathInFlow = `${getFlowPrefix(getPathname())}${path}`;
    if (replace) navigate(pathInFlow, direction, "replace");
    else navigate(pathInFlow);
  };
};

export const useNavigateToMemberOrSignIn = () => {
  const navigate = useNavigateInFlow();
  // The session is checked at the tap, so signing in or out after the render still leads to the
  // right page.
  return () =>
    navigate(isMemberSignedIn() ? MemberRoutePath.Member : MemberRoutePath.SignInOrSignUp);
};
export const useNavigateToBookingsAndTransactions = () => {
  const navigate = useNavigateInFlow();
  // The tab is part of the path. With replace, changing tabs adds no entry to the history, and
  // "none" is passed as the direction.
  return (bookingTransactionTab: string, replace = false) =>
    navigate(
      fillRoutePath(MemberRoutePath.BookingsAndTransactions, { bookingTransactionTab }),
      replace,
      "none",
    );
};

/**
 * For member pages without parameters. It returns a hook, so call it at module level and not in a
 * component.
 */
const memberDestination = (path: MemberRoutePath) => () => {
  const navigate = useNavigateInFlow();
  return () => navigate(path);
};
export const useNavigateToCardWallet = memberDestination(MemberRoutePath.CardWallet);
export const useNavigateToRewards = memberDestination(MemberRoutePath.Rewards);
export const useNavigateToUpdateDetails = memberDestination(MemberRoutePath.UpdateDetails);

export const useNavigateAfterSignIn = () => {
  const { goBack } = useNavigation();
  const navigate = useNavigateInFlow();
  // When not going back, the member's page replaces the sign-in page in the history, so that Back
  // doesn't lead to the form again.
  return (isGoingBack: boolean) =>
    isGoingBack ? goBack() : navigate(MemberRoutePath.Member, true);
};

/** Pages of a member, and of their order, end with the session. */
export const useNavigateAfterSignOut = () => {
  const { navigate, getPathname } = useAppNavigation();
  const isSignInRequired = useIsSignInRequired();
  const homePath = useHomePath();
  // A required sign-in comes before the rest. Otherwise someone on an order's path is taken to the
  // films, and anyone else to the home path, both as a step back.
  return () => {
    const isOrdering = isOrderPath(getPathname());
    if (isSignInRequired) navigate(EnforcedSignInRoutePath.EnforcedSignInOrSignUpPage);
    else navigate(isOrdering ? BrowsingRoutePath.Films : homePath, "back");
  };
};

export const useNavigateHome = () => {
  const { navigate } = useNavigation();
  const homePath = useHomePath();
  return () => navigate(homePath, "back");
};

export const useNavigateBackFromCompletedOrder = (entryType: string | undefined) => {
  const { navigate, goBack } = useNavigation();
  const homePath = useHomePath();
  // Straight after ordering, home replaces the ticket in the history, so that Back doesn't return
  // to it. For any other entry type, also undefined, the page before is shown again.
  return () =>
    entryType === CompletedOrderEntryType.Order ? navigate(homePath, "back", "replace") : goBack();
};

/** Tickets open over any page, such as from a reminder. */
export const useNavigateToCompletedOrder = () => {
  const { navigate, getPathname } = useAppNavigation();
  return (orderId: string, entryType: CompletedOrderEntryType) => {
    // Read once, so that the choice of the offline page and the check for an open ticket rest on
    // the same path.
    const pathname = getPathname();
    const path = isOfflineRoute(pathname)
      ? OfflineRoutePath.OfflineCompletedOrder
      : GeneralRoutePath.CompletedOrder;
    // Filled with each entry type in turn, because the type is part of the path but doesn't make
    // it another ticket. If order 7 is open under one type, a call for 7 with another type does
    // nothing, while a call for order 8 navigates.
    const fill = (type: CompletedOrderEntryType) =>
      fillRoutePath(path, { orderId, entryType: type });
    // A guest may tap on the reminder while the ticket is open.
    const isOpen = Object.values(CompletedOrderEntryType).map(fill).includes(pathname);
    if (!isOpen) navigate(fill(entryType));
  };
};
