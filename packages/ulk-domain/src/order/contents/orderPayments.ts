import { OrderPaymentType } from "../../sales-api/contract/payments.ts";
import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

export const isMemberBalancePayment = ({ type }: OrderPayment) =>
  type === OrderPaymentType.MemberBalance;

/** Whether the guest can remove the payment before the order is completed. */
export const isRemovablePayment = (payment: OrderPayment) =>
  payment.type === OrderPaymentType.GiftCard || isMemberBalancePayment(payment);

/** The payments of the order in progress; undefined without one. */
export const getOrderPayments = () => getOrder()?.payments ?? undefined;

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

/** A payment of 0 doesn't use the balance. */
export const hasMemberBalancePayment = () => Boolean(getMemberBalancePayment()?.value);
