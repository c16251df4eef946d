import { OrderPaymentType } from "../../sales-api/contract/payments.ts";
import type { OrderPayment } from "../../sales-api/contract/payments.ts";

export const isMemberBalancePayment = ({ type }: OrderPayment) =>
  type === OrderPaymentType.MemberBalance;

/** Whether the guest can take the payment back before the order is completed. */
export const isRemovablePayment = (payment: OrderPayment) =>
  payment.type === OrderPaymentType.GiftCard || isMemberBalancePayment(payment);
