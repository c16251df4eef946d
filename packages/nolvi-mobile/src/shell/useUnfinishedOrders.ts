import {
  holdInThisTab,
  runUnlessHeld,
  subscribeToNetworkStatus,
  watchAppState,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { compareStructural, reaction } from "mobx";
import { useEffect } from "react";
import { getMemberHash } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import {
  clearOrderState,
  getOrderId,
  hasOrderCustomer,
  isPaymentUndecided,
  settleOrder,
} from "ulk-domain/order/lifecycle";
import { isOrderPath } from "../navigation/routePaths.ts";
import {
  addUnfinishedOrder,
  getUnfinishedOrders,
  removeUnfinishedOrder,
} from "../tickets/unfinishedOrders.ts";

/** In milliseconds: phones often don't notice that they have lost their network, nor that it is back. */
const checkInterval = 20_000;

const logFailure = (error: unknown) =>
  mobileCoreLogger.warn("An order stays unfinished until the next check.", error);

const getLockName = (orderId: string) => `order ${orderId}`;

// Late: few starts find an order to finish, and it brings all that stores tickets.
const loadCode = () => import("./finishOrder.ts");

const finish = async (orderId: string) => {
  const isFree = await runUnlessHeld(getLockName(orderId), async () => {
    const { finishOrder } = await loadCode();
    if (await finishOrder(orderId)) await removeUnfinishedOrder(orderId);
  });
  // A tab opened from another one starts with a copy of its order.
  if (!isFree && getOrderId() === orderId) clearOrderState();
};

/** Whoever signs in later only pays: the server knows the order as that of the customer it has by then. */
const getBuyersHash = () =>
  isMemberSignedIn() && !hasOrderCustomer() ? getMemberHash() : undefined;

/** On the page for payments the guest finds out by themselves. */
const hasLeftPayment = () => isPaymentUndecided() && !isOrderPath(location.pathname);

/**
 * Stores the id of each order until the server says how the order has ended: the app may be closed
 * while the guest pays. Checks at the start, each time the guest or the network returns, and now and
 * then: else a guest who has paid would find no ticket, and buy another one.
 */
export const useUnfinishedOrders = () =>
  useEffect(() => {
    let openOrderId: string | undefined;
    let release = () => {};
    const hold = (orderId: string | undefined) => {
      release();
      openOrderId = orderId;
      if (!orderId) return;
      release = holdInThisTab(getLockName(orderId));
      // While there is a network: browsers request a file of code only once, and the order may end without one.
      loadCode().catch(logFailure);
    };
    const finishAll = async (isOpenOneChecked = () => true) => {
      // Another tab may have finished this one's order during a reload.
      const unfinished = await getUnfinishedOrders();
      const orderIds = new Set([getOrderId(), ...unfinished.map(({ id }) => id)]);
      for (const orderId of orderIds) {
        const isOpen = orderId === openOrderId;
        if (!orderId || (isOpen && !isOpenOneChecked())) continue;
        // The open one may have been paid, or have expired, while the guest was away.
        (isOpen ? settleOrder(orderId) : finish(orderId)).catch(logFailure);
      }
    };

    let wasOnline = true;
    const timer = setInterval(() => {
      if (wasOnline) finishAll(hasLeftPayment).catch(logFailure);
    }, checkInterval);
    const disposers: (() => void)[] = [
      () => clearInterval(timer),
      watchAppState((isActive) => {
        if (isActive) finishAll().catch(logFailure);
      }),
      subscribeToNetworkStatus((isOnline) => {
        if (isOnline && !wasOnline) finishAll().catch(logFailure);
        wasOnline = isOnline;
      }),
    ];
    let isGone = false;
    // Before the order in progress is stored: after a reload it is one of them.
    void finishAll()
      .catch(logFailure)
      .then(() => {
        if (isGone) return;
        disposers.push(
          reaction(getOrderId, hold, { fireImmediately: true }),
          reaction(
            () => ({ orderId: getOrderId(), buyersHash: getBuyersHash() }),
            ({ orderId, buyersHash }) => {
              if (orderId) addUnfinishedOrder(orderId, buyersHash).catch(logFailure);
            },
            { fireImmediately: true, equals: compareStructural },
          ),
        );
      });
    return () => {
      isGone = true;
      for (const dispose of disposers) dispose();
      release();
    };
  }, []);
