import { getOrder } from "../lifecycle/currentOrder.ts";
import { isMemberBalancePayment } from "./paymentKinds.ts";

/** What has been paid of the order in progress; nothing without one. */
export const getOrderPayments = () => getOrder()?.payments ?? undefined;

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

/** One of 0 takes nothing from the balance. */
export const hasMemberBalancePayment = () => Boolean(getMemberBalancePayment()?.value);
