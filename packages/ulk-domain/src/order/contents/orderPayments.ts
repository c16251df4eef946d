import { getOrder } from "../lifecycle/currentOrder.ts";
import { isMemberBalancePayment } from "../lifecycle/paymentKinds.ts";

/** The payments of the order in progress; undefined without one. */
export const getOrderPayments = () => getOrder()?.payments ?? undefined;

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

/** A payment of 0 doesn't use the balance. */
export const hasMemberBalancePayment = () => Boolean(getMemberBalancePayment()?.value);
