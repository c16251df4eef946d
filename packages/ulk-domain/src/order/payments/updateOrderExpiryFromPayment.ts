/*
 * Gives the order in progress the expiry that a web payment returned, in a new order object with
 * its other fields unchanged, and throws if there is no order.
 */
import { runInAction } from "mobx";
import type { RedirectPayment } from "../../sales-api/contract/payments.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

/** A payment on the web gives the guest more time. */
export const updateOrderExpiryFromPayment = ({
  updatedOrderExpiresAt,
}: Pick<RedirectPayment, "updatedOrderExpiresAt">) => {
  const order = getOrder();
  if (!order) throw new Error("Cannot handle order payment created without an in-progress order.");
  runInAction(() => (stores.order.data.order = { ...order, expiresAt: updatedOrderExpiresAt }));
};
