import {
  changePreference,
  getPreference,
  holdInThisTab,
  PersistentStorageKeys,
  runUnlessHeld,
  watchAppState,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect } from "react";
import { clearOrderState, getOrderId } from "ulk-domain/order/lifecycle";

const key = PersistentStorageKeys.orderId;

/** Earlier versions of the app have stored one id as a text. */
type StoredIds = string | string[] | undefined;
const toIds = (stored: StoredIds) => [stored ?? []].flat();

const storeId = (orderId: string) =>
  changePreference<StoredIds>(key, (stored) => [...new Set([...toIds(stored), orderId])]);

const removeId = (orderId: string) =>
  changePreference<StoredIds>(key, (stored) => {
    const ids = toIds(stored).filter((id) => id !== orderId);
    return ids.length > 0 ? ids : undefined;
  });

const logFailure = (error: unknown) =>
  mobileCoreLogger.warn("An order stays unfinished until the next start.", error);

const lockOf = (orderId: string) => `order ${orderId}`;

const finish = async (orderId: string) => {
  const isFree = await runUnlessHeld(lockOf(orderId), async () => {
    const { finishOrder } = await import("./finishOrder.ts");
    if (await finishOrder(orderId)) await removeId(orderId);
  });
  // A tab that was opened from another one begins with a copy of its order.
  if (!isFree && getOrderId() === orderId) clearOrderState();
};

/**
 * Keeps the id of each order on the phone until the server says how the order has ended: the app may
 * end while the guest pays. Asks at the start, and each time the guest returns.
 */
export const useUnfinishedOrders = () =>
  useEffect(() => {
    let openOrderId: string | undefined;
    let release = () => {};
    const hold = (orderId: string | undefined) => {
      release();
      openOrderId = orderId;
      if (!orderId) return;
      release = holdInThisTab(lockOf(orderId));
      storeId(orderId).catch(logFailure);
    };
    const finishAll = async () => {
      const orderIds = toIds(await getPreference<StoredIds>(key));
      for (const orderId of orderIds)
        if (orderId !== openOrderId) void finish(orderId).catch(logFailure);
    };

    const disposers: (() => void)[] = [
      watchAppState((isActive) => {
        if (isActive) finishAll().catch(logFailure);
      }),
    ];
    let isGone = false;
    // First, as after a reload the order in progress is one of them.
    void finishAll()
      .catch(logFailure)
      .then(() => {
        if (!isGone) disposers.push(reaction(getOrderId, hold, { fireImmediately: true }));
      });
    return () => {
      isGone = true;
      for (const dispose of disposers) dispose();
      release();
    };
  }, []);
