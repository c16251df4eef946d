import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import { outstandingAmount } from "../orders/orderResponse.ts";
import { orderInProgress } from "../orders/orders.ts";

export const invalidAmount = 11000;
export const nothingToPay = 11001;

/** The order with the amount that is still to pay; refuses if there is none. */
export const orderToPay = (chain: Chain, orderId: string) => {
  const entry = orderInProgress(chain, orderId);
  // A reservation is paid at the counter.
  if (entry.order.booking.mode !== "Paid") throw refuse(invalidAmount);
  const due = outstandingAmount(entry.order);
  if (due <= 0) throw refuse(nothingToPay);
  return { entry, due };
};
