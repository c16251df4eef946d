import { selector } from "../../stores/selector.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isMemberBalancePayment } from "../lifecycle/paymentKinds.ts";

/**
 * The payments of the order in progress; undefined without one. A card or balance that pays nothing any more,
 * as after the guest has chosen other seats, is none.
 */
export const getOrderPayments = selector(() =>
  getOrder()?.payments?.filter(({ value }) => value !== 0),
);

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

export const hasMemberBalancePayment = () => getMemberBalancePayment() !== undefined;
