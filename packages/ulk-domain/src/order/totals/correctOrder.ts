import { runInAction } from "mobx";
import type { Order, OrderResponse } from "../../sales-api/contract/orders.ts";
import { OrderTipType } from "../../stores/OrderSelections.ts";
import type { OrderSelections } from "../../stores/OrderSelections.ts";
import { OrderPart } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";
import { getDeliveryModeOf, getOrderItemDeliveries } from "../deliveries/itemDeliveryMethods.ts";
import { getOrderTipAmount } from "../deliveries/tipAmounts.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { describeSavedOrder, describeShownOrder } from "./describeOrderParts.ts";

const orderParts = Object.values(OrderPart);

const noChoices = {
  showtime: undefined,
  items: undefined,
  itemDeliveries: undefined,
  itemPostalDeliveryMethod: undefined,
  subscription: undefined,
} satisfies Partial<OrderSelections>;

const hasUnsavedChoices = () => {
  const selections = getOrderSelections();
  return Object.keys(noChoices).some(
    (field) => selections[field as keyof typeof noChoices] !== undefined,
  );
};

/** Where an order of the server differs from what the guest sees. */
const findDifferentParts = (saved: Readonly<Order>, hasComment: boolean) => {
  const shown = describeShownOrder(hasComment);
  const actual = describeSavedOrder(saved, hasComment);
  return orderParts.filter((part) => shown[part] !== actual[part]);
};

/** Where it differs from the order that they know, unless they have chosen anew since. */
const findUndoneParts = (saved: Readonly<Order>) => {
  const { knownOrder } = stores.orderTemporary.data;
  if (!knownOrder) return [];
  const known = describeSavedOrder(knownOrder, true);
  const actual = describeSavedOrder(saved, true);
  const { showtime, items } = getOrderSelections();
  const choices: Partial<Record<OrderPart, unknown>> = {
    Seats: showtime,
    Tickets: showtime,
    Items: items,
    Total: hasUnsavedChoices() || undefined,
  };
  return orderParts.filter((part) => known[part] !== actual[part] && choices[part] === undefined);
};

const discardUnsavedChoices = (saved: Readonly<Order>) => {
  updateOrderSelections({ ...noChoices, itemDeliveriesComment: undefined });
  const deliveries = getOrderItemDeliveries(saved);
  if (deliveries.length > 0) updateOrderSelections({ deliveryMode: getDeliveryModeOf(deliveries) });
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
    if (!saved) return [];
    const isUnsaved = hasUnsavedChoices();
    // A comment alone that couldn't be saved is still in its form, where the guest can try again.
    const hasComment = isUnsaved || response !== undefined;
    const undone = findUndoneParts(saved);
    const different = [...findDifferentParts(saved, hasComment), ...undone];
    const parts = orderParts.filter((part) => different.includes(part) && !ignored.includes(part));
    if (response && parts.length > 0) storeOrderAnswer(response);
    stores.orderTemporary.data.knownOrder = undefined;
    if (parts.length === 0) {
      if (isUnsaved) discardUnsavedChoices(saved);
      return [];
    }
    discardUnsavedChoices(saved);
    // A tip that couldn't be saved is known to the guest.
    stores.orderTemporary.data.correctedParts = response
      ? parts
      : parts.filter((part) => part !== OrderPart.Total || undone.includes(part));
    return parts;
  });

export const getCorrectedParts = () => stores.orderTemporary.data.correctedParts;

/** To be called once the guest has been told. */
export const clearCorrectedParts = () =>
  runInAction(() => void (stores.orderTemporary.data.correctedParts = []));
