import { OrderPaymentType } from "../../sales-api/contract/payments.ts";
import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

export const isMemberBalancePayment = ({ type }: OrderPayment) =>
  type === OrderPaymentType.MemberBalance;

/** Whether the guest can take the payment back before the order is completed. */
export const isRemovablePayment = (payment: OrderPayment) =>
  payment.type === OrderPaymentType.GiftCard || isMemberBalancePayment(payment);

/** What has been paid of the order in progress; nothing without one. */
export const getOrderPayments = () => getOrder()?.payments ?? undefined;

export const getOrderPayment = (orderPaymentId: string) =>
  getOrderPayments()?.find(({ id }) => id === orderPaymentId);

export const getMemberBalancePayment = () => getOrderPayments()?.find(isMemberBalancePayment);

/** One of 0 takes nothing from the balance. */
export const hasMemberBalancePayment = () => Boolean(getMemberBalancePayment()?.value);
