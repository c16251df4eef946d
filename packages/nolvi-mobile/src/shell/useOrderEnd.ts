import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect, useEffectEvent } from "react";
import { withTimeout } from "ulk-domain/http";
import { refreshMemberAfterPurchase } from "ulk-domain/order/completion";
import {
  clearOrderState,
  getOrder,
  getOrderEnd,
  getOrderId,
  isOrderActionInProgress,
} from "ulk-domain/order/lifecycle";
import { clearCurrentRedirectPayment } from "ulk-domain/order/payments";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { useNavigateToCompletedOrder } from "../navigation/destinations.ts";
import {
  CompletedOrderEntryType,
  GeneralRoutePath,
  getFlowPrefix,
  RoutePrefix,
} from "../navigation/routePaths.ts";
import { useNavigation } from "../navigation/useNavigation.ts";
import { waitForTransition } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { tryStoreCompletedOrder } from "../tickets/storeCompletedOrder.ts";
import { outletId } from "./useUnmountLeftPages.ts";

/** In milliseconds: for a ticket whose code is late, and for one that is open already. */
const longestOpening = 5000;

/** An old phone draws a ticket for so long that the transition seems to be over before it begins. */
const waitForNextPage = () =>
  new Promise<void>((resolve) => {
    const onEnter = ({ target }: Event) => {
      // Modals enter, too.
      if ((target as HTMLElement).parentElement?.id === outletId) finish();
    };
    const finish = () => {
      document.removeEventListener("ionViewDidEnter", onEnter, true);
      resolve();
    };
    document.addEventListener("ionViewDidEnter", onEnter, true);
    setTimeout(finish, longestOpening);
  });

/**
 * Follows the end of the order in progress, however the app has learnt of it. A completed one is stored
 * with its tickets. On one of its pages the guest sees them at once, and the order until then; those pages
 * also say when it has expired. A guest who has left them isn't disturbed.
 */
export const useOrderEnd = () => {
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  const { getPathname } = useNavigation();
  const { routes } = useAppConfigContext();
  /** Without its code, the page would be empty while it slides in. */
  const prepareTicket = async () =>
    findRoute(routes, GeneralRoutePath.CompletedOrder)?.component.prepare?.();

  const follow = useEffectEvent(async (end: NonNullable<ReturnType<typeof getOrderEnd>>) => {
    const { orderId, completion } = end;
    const isOrdering = () => getFlowPrefix(getPathname()) !== RoutePrefix.Loyalty;
    if (!completion) {
      if (!isOrdering()) clearOrderState();
      return;
    }
    mobileCoreLogger.info(`Order ${orderId} is paid and completed.`);
    // The action that has completed it does this by itself.
    const order = isOrderActionInProgress() ? undefined : getOrder();
    void tryStoreCompletedOrder(completion.orderId);
    await withTimeout(prepareTicket, longestOpening).catch(() => {});
    await waitForTransition();
    if (isOrdering()) {
      const opened = waitForNextPage();
      navigateToCompletedOrder(completion.orderId, CompletedOrderEntryType.Order);
      await opened;
    }
    if (getOrderId() === orderId) clearOrderState();
    clearCurrentRedirectPayment();
    if (order) await refreshMemberAfterPurchase(order);
  });
  useEffect(
    () =>
      reaction(getOrderEnd, (end) => end && void follow(end), {
        fireImmediately: true,
      }),
    [],
  );
};
