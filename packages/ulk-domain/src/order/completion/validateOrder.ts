/*
 * Decides whether an order may be completed, first by its content and then by its balance. Content
 * is judged from the order passed in, but booking mode and balance are read without it, so callers
 * must pass the order that these belong to.
 */
import { OrderType } from "../../sales-api/contract/orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { getOrderTickets } from "../contents/orderTickets.ts";
import { getOrderBookingMode } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getOrderOutstandingAmount } from "../totals/orderTotal.ts";

type OrderValidationResult = { isValid: true } | { isValid: false; message: string };

type Content = [isThere: (order: Order) => boolean, problem: string];

/** What each kind of order must contain, and the problem if it doesn't. */
const contents: Record<OrderType, Content> = {
  [OrderType.Standard]: [
    (order) => getOrderTickets(order).length > 0 || getOrderItemLines(order).length > 0,
    "Order doesn't contain any tickets or items.",
  ],
  [OrderType.GiftShop]: [
    (order) => getOrderItemLines(order).length > 0,
    "Order doesn't contain any items.",
  ],
  [OrderType.Subscription]: [
    ({ subscription }) => Boolean(subscription),
    "Order doesn't contain a subscription.",
  ],
};

/** Whether a saved order can be completed: it isn't empty, and nothing is left to pay. */
export const validateOrder = (order: Readonly<Order>): OrderValidationResult => {
  // Typed as possibly undefined because the server's data may hold a type that the table lacks.
  // That throws, as it isn't something a guest can put right.
  const content: Content | undefined = contents[order.type];
  if (!content) throw new Error(`Cannot validate order with unknown OrderType: '${order.type}'.`);
  const [isThere, problem] = content;
  // Comes before the balance, or an empty order with nothing to pay would pass.
  if (!isThere(order)) return { isValid: false, message: problem };

  // Only standard orders may be completed with an open balance, and only in a booking mode other
  // than Paid.
  const isPaidLater = isStandardOrder(order) && getOrderBookingMode() !== BookingMode.Paid;
  const outstanding = getOrderOutstandingAmount();
  // The balance must be exactly 0: a negative one is refused as well.
  return isPaidLater || outstanding === 0
    ? { isValid: true }
    : { isValid: false, message: `Order has an unpaid balance of ${outstanding}.` };
};
