import { runInAction } from "mobx";
import { sumAmounts } from "../../money/money.ts";
import type { Order, OrderResponse } from "../../sales-api/contract/orders.ts";
import { OrderTipType } from "../../stores/OrderSelections.ts";
import { OrderPart } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderItemLines, getOrderItems } from "../contents/orderItems.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { getOrderTipAmount } from "../deliveries/tipAmounts.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import {
  getOrderOutstandingAmount,
  getOutstandingAmountOf,
  isUnpaidStandardBooking,
} from "./orderTotal.ts";

type Contents = Pick<Order, "showtimes" | "payments"> & { items: readonly { itemId: string }[] };

/** Texts or amounts that are equal for equal parts. */
const describe = (
  { showtimes, items, payments }: Contents,
  outstanding: number,
): Record<OrderPart, unknown> => {
  const list = (ids: string[]) => ids.toSorted().join();
  const paid = sumAmounts(...(payments ?? []).map(({ value }) => value));
  return {
    Seats: list((showtimes ?? []).flatMap((one) => (one.seats ?? []).map(({ seatId }) => seatId))),
    Tickets: list(
      (showtimes ?? []).flatMap((one) => (one.tickets ?? []).map((line) => line.ticketTypeId)),
    ),
    Items: list(items.map(({ itemId }) => itemId)),
    // A reservation is paid at the cinema.
    Total: isUnpaidStandardBooking() || sumAmounts(outstanding, paid),
    Payments: paid,
  };
};

/** Where an order of the server differs from what the guest sees, unsaved choices included. */
const findDifferentParts = (saved: Readonly<Order>) => {
  const outstanding = getOrderOutstandingAmount();
  const shown = describe(
    {
      showtimes: [...getOrderShowtimes()],
      items: getOrderItems(),
      payments: getOrder()?.payments ?? [],
    },
    outstanding,
  );
  const actual = describe(
    { ...saved, items: getOrderItemLines(saved) },
    getOutstandingAmountOf(saved) ?? outstanding,
  );
  return (Object.keys(shown) as OrderPart[]).filter((part) => shown[part] !== actual[part]);
};

const discardUnsavedChoices = (saved: Readonly<Order>) => {
  updateOrderSelections({
    showtime: undefined,
    items: undefined,
    itemDeliveries: undefined,
    itemDeliveriesComment: undefined,
    itemPostalDeliveryMethod: undefined,
    subscription: undefined,
  });
  const amount = saved.tip?.amount.valueIncludingTax ?? 0;
  if (isStandardOrder(saved) && getOrderTipAmount()?.valueIncludingTax !== amount)
    updateOrderSelections({ tip: { type: OrderTipType.Amount, amount } });
};

/**
 * Replaces what the guest sees by the order as the server has it: the given one, or the stored one
 * without unsaved choices. Returns where they differed, apart from ignored parts. To be called where
 * money is taken, and before.
 */
export const correctOrder = (response?: OrderResponse, ...ignored: OrderPart[]) =>
  runInAction(() => {
    const saved = response?.order ?? getOrder();
    const parts = saved ? findDifferentParts(saved).filter((part) => !ignored.includes(part)) : [];
    if (!saved || parts.length === 0) return [];
    if (response) storeOrderAnswer(response);
    discardUnsavedChoices(saved);
    // A tip that couldn't be saved is known to the guest.
    stores.orderTemporary.data.correctedParts = response
      ? parts
      : parts.filter((part) => part !== OrderPart.Total);
    return parts;
  });

export const getCorrectedParts = () => stores.orderTemporary.data.correctedParts;

/** To be called once the guest has been told. */
export const clearCorrectedParts = () =>
  runInAction(() => void (stores.orderTemporary.data.correctedParts = []));
