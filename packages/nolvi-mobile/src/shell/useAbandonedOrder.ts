import {
  getPreference,
  PersistentStorageKeys,
  removePreference,
  setPreference,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect } from "react";
import {
  abandonOrder,
  cancelOrderById,
  getOrderId,
  getOrderEmbeddedPaymentStatus,
  OrderEmbeddedPaymentStatus,
} from "ulk-domain/order/lifecycle";

const key = PersistentStorageKeys.orderId;

const unpaidStatuses: readonly OrderEmbeddedPaymentStatus[] = [
  OrderEmbeddedPaymentStatus.NotStarted,
  OrderEmbeddedPaymentStatus.Failed,
];

/** Of an order that may be given up: one that is being paid may be finished in the guest's bank. */
const getOrderIdToKeep = () =>
  unpaidStatuses.includes(getOrderEmbeddedPaymentStatus()) ? getOrderId() : undefined;

const cancelOrderOfLastRun = async () => {
  const orderId = await getPreference<string>(key);
  if (!orderId) return;
  mobileCoreLogger.info(`Abandoned order id "${orderId}" found, trying to cancel it.`);
  // After a reload of the page the cart still holds it.
  if (orderId === getOrderId()) abandonOrder();
  else void cancelOrderById(orderId);
};

const keepOrderId = (orderId: string | undefined) => {
  const kept = orderId ? setPreference(key, orderId) : removePreference(key);
  kept.catch((error: unknown) => mobileCoreLogger.warn("The order's id isn't kept.", error));
};

/** Gives back the seats that a guest had chosen when the app was closed. */
export const useAbandonedOrder = () =>
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    void cancelOrderOfLastRun()
      .catch((error: unknown) => mobileCoreLogger.warn("No order id could be read.", error))
      .then(() => {
        if (!isGone) stop = reaction(getOrderIdToKeep, keepOrderId, { fireImmediately: true });
      });
    return () => {
      isGone = true;
      stop?.();
    };
  }, []);
