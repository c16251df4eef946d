import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderPayments } from "../contents/orderPayments.ts";
import { markAsKnown } from "../lifecycle/storeOrderAnswer.ts";

/** Removes payments from the order in progress, and adds new ones at the end. */
export const changePayments = (
  isRemoved: (payment: OrderPayment) => boolean,
  ...added: OrderPayment[]
) => {
  const { data } = stores.order;
  const kept = (getOrderPayments() ?? []).filter((payment) => !isRemoved(payment));
  data.order = data.order && { ...data.order, payments: [...kept, ...added] };
  markAsKnown();
};
