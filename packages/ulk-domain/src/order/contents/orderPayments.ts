import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isMemberBalancePayment } from "../lifecycle/paymentKinds.ts";

/**
 * The payments of the order in progress; undefined without one. A balance that pays nothing any more, as after the
 * guest has chosen other seats, is none. A gift card is: the server refuses it until that payment is removed.
 */
export const getOrderPayments = selector(() =>
  getOrder()?.payments?.filter(
    (payment) => payment.value !== 0 || !isMemberBalancePayment(payment),
  ),
);

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

/** Whether it could pay more if it were made anew, as the order has cost less for a moment. */
export const isPaymentReduced = (orderPaymentId: string) =>
  stores.order.data.reducedPaymentIds?.includes(orderPaymentId) ?? false;

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

export const hasMemberBalancePayment = () => getMemberBalancePayment() !== undefined;
