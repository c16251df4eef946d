import type { Order } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { getOrderTickets } from "../contents/orderTickets.ts";
import { isSubscriptionOrder } from "../lifecycle/orderKinds.ts";

/** Whether every line is refunded, also when there is none. Subscriptions are never refunded. */
export const isOrderFullyRefunded = (order: Order) =>
  !isSubscriptionOrder(order) &&
  [...getOrderTickets(order), ...getOrderItemLines(order)].every(
    (line) => line.refundStatus === RefundStatus.Refunded,
  );
