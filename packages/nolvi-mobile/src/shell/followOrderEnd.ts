import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { withTimeout } from "ulk-domain/http";
import { refreshMemberAfterPurchase } from "ulk-domain/order/completion";
import { hasOnlyFood } from "ulk-domain/order/context";
import { leaveExpiredFoodOrder } from "ulk-domain/order/items";
import {
  clearOrderState,
  getOrder,
  getOrderId,
  isOrderActionInProgress,
} from "ulk-domain/order/lifecycle";
import type { OrderEnd } from "ulk-domain/order/lifecycle";
import { clearCurrentRedirectPayment } from "ulk-domain/order/payments";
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

interface OrderPages {
  /** Whether the guest is on one of them. */
  isOrdering: () => boolean;
  /** Loads the code of the ticket: without it, the page would be empty while it slides in. */
  prepareTicket: () => Promise<unknown>;
  openTicket: (orderId: string) => void;
}

/** Stores a completed order with its tickets, and shows them to a guest who is still on its pages. */
export const followOrderEnd = async (
  { orderId, completion }: OrderEnd,
  { isOrdering, prepareTicket, openTicket }: OrderPages,
) => {
  if (!completion) {
    if (isOrdering()) return;
    // Food can be bought later, too; the seats of a booking are gone.
    if (hasOnlyFood()) leaveExpiredFoodOrder();
    else clearOrderState();
    return;
  }
  mobileCoreLogger.info(`Order ${orderId} is paid and completed.`);
  // The action that has completed it does this by itself.
  const order = isOrderActionInProgress("expire-order") ? undefined : getOrder();
  void tryStoreCompletedOrder(completion.orderId);
  await withTimeout(prepareTicket, longestOpening).catch(() => {});
  await waitForTransition();
  if (isOrdering()) {
    const opened = waitForNextPage();
    openTicket(completion.orderId);
    await opened;
  }
  if (getOrderId() === orderId) clearOrderState();
  clearCurrentRedirectPayment();
  if (order) await refreshMemberAfterPurchase(order);
};
