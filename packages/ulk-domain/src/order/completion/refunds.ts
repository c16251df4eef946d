import {
  CreateFullRefundError,
  CreateFullRefundErrorCode,
} from "../../sales-api/contract/errors/completedOrders.ts";
import {
  ItemRefundUnavailableReason,
  RefundMethod,
  RefundUnavailableReason,
} from "../../sales-api/contract/refunds.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isOrderFullyRefunded } from "../contents/completedOrders.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { getOrderTickets } from "../contents/orderTickets.ts";
import { areAllItemDeliveriesImmediate } from "../deliveries/itemDeliveryPreparation.ts";
import { hasExpiresAtPassed, isCompletedStandardOrder } from "../lifecycle/orderKinds.ts";
import { changeCompletedOrder } from "./changeCompletedOrder.ts";

export const isFullRefundAvailable = (order: Order) => {
  const { isAvailable, availableMethods } = order.refundAvailability ?? {};
  return (
    !hasExpiresAtPassed(order) &&
    isAvailable === true &&
    availableMethods?.includes(RefundMethod.Full) === true
  );
};

/** Reasons of single lines that also explain why nothing can be refunded, the first that applies. */
const explainingLineReasons = [
  ItemRefundUnavailableReason.ItemDeliveryPreparationStarted,
  ItemRefundUnavailableReason.ShowtimeRefundWindowEnded,
];

export type FullRefundUnavailableReason =
  | RefundUnavailableReason
  | (typeof explainingLineReasons)[number];

/** What applies only to these lines, or to other orders, may not be all that stands in the way. */
const reasonsWithOthers: readonly (RefundUnavailableReason | undefined)[] = [
  RefundUnavailableReason.NoRefundableOrderLines,
  RefundUnavailableReason.ActiveChildOrders,
];

/** For an order whose full refund isn't available. */
export const getRefundUnavailableReason = (
  order: Order,
): FullRefundUnavailableReason | undefined => {
  const reason = order.refundAvailability?.unavailableReason;
  if (reason === RefundUnavailableReason.AlreadyRefunded) return reason;
  if (hasExpiresAtPassed(order)) return RefundUnavailableReason.OrderExpired;
  if (!reasonsWithOthers.includes(reason)) return reason;
  const lines = [...getOrderItemLines(order), ...getOrderTickets(order)];
  const lineReasons = lines.map(({ refundAvailability }) => refundAvailability.unavailableReason);
  return explainingLineReasons.find((one) => lineReasons.includes(one)) ?? reason;
};

/** The food that was added to an order and has to be refunded before it, if that is all that stands in its way. */
export const getOrderToRefundFirst = (order: Order, childOrders: readonly Order[]) =>
  getRefundUnavailableReason(order) === RefundUnavailableReason.ActiveChildOrders
    ? childOrders.find((child) => !isOrderFullyRefunded(child))
    : undefined;

/** Whether a guest may expect a refund, and reads why if there is none. */
export const isRefundExpected = (order: Order) => {
  if (!isCompletedStandardOrder(order)) return false;
  if (isFullRefundAvailable(order)) return true;
  const isPreparedAtOnce = !order.showtimes?.length && areAllItemDeliveriesImmediate(order);
  const isUnpaid =
    order.refundAvailability?.unavailableReason === RefundUnavailableReason.UnpaidBooking;
  return !isPreparedAtOnce && !isUnpaid;
};

const requestRefund = async (orderId: string) => {
  try {
    await ulkapiClient.instance.v1.orders.completed.createFullRefund(orderId, {});
  } catch (error) {
    // An earlier attempt has refunded the order, and only its response was lost.
    const isRefunded =
      error instanceof CreateFullRefundError &&
      error.errorCode === CreateFullRefundErrorCode.AlreadyRefunded;
    if (!isRefunded) throw error;
  }
};

/** The completed order has to be loaded again afterwards. */
export const refundOrder = async (orderId: string) => {
  await changeCompletedOrder(
    orderId,
    () => requestRefund(orderId),
    ({ order }) => isOrderFullyRefunded(order),
  );
};
