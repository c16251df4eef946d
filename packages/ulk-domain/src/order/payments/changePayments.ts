import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderPayments } from "../contents/orderPayments.ts";

/** Takes payments from the order in progress, and puts a new one after the others. */
export const changePayments = (
  isGone: (payment: OrderPayment) => boolean,
  ...added: OrderPayment[]
) => {
  const { data } = stores.order;
  const kept = (getOrderPayments() ?? []).filter((payment) => !isGone(payment));
  data.order = data.order && { ...data.order, payments: [...kept, ...added] };
};
