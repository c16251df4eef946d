import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError } from "../../errors/OrderError.ts";
import { sumAmounts } from "../../money/money.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";

/** What is left to pay, and what for. */
const describePurchase = ({ showtimes, items, payments, totalPrice }: Readonly<Order>) => {
  const paid = (payments ?? []).map(({ value }) => -value);
  const contents = [
    ...(showtimes ?? []).flatMap(({ seats, tickets }) => [
      ...seats.map(({ seatId }) => seatId),
      ...tickets.map(({ ticketTypeId }) => ticketTypeId),
    ]),
    ...(items ?? []).map(({ itemId }) => itemId),
  ];
  return [sumAmounts(totalPrice.valueIncludingTax, ...paid), ...contents.toSorted()].join();
};

/**
 * To be called in an order action, before a payment starts. On a bad network, a repeated request
 * may arrive late and undo later changes. Then the action fails, and the guest sees the new order.
 */
export const assertOrderUnchanged = async (order: Readonly<Order>, task: string) => {
  const response = await ulkapiClient.instance.v1.orders.getById(order.id);
  if (describePurchase(response.order) === describePurchase(order)) return;
  if (getOrder() === order) storeOrderAnswer(response);
  throw new OrderError(GenericErrorCode.InvalidState, `${task}. The order has changed.`);
};

/** Whether a payment failed only because the guest saw another sum or other contents. */
export const isOrderChangedError = (error: unknown) =>
  error instanceof OrderError && error.errorCode === GenericErrorCode.InvalidState;
