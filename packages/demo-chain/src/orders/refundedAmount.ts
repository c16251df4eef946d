import type { Order } from "ulk-domain/sales-api/contract";
import { minus } from "../chain/money.ts";

/** How much of a payment was refunded: the first payments are refunded first. */
export const refundedAmountOf = ({ payments, totalRefunded }: Order, paymentId: string) => {
  let left = totalRefunded?.valueIncludingTax ?? 0;
  for (const { id, value } of payments) {
    const givenBack = Math.min(value, left);
    if (id === paymentId) return givenBack;
    left = minus(left, givenBack);
  }
  return 0;
};
