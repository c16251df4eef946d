/*
 * Stores the guest's choices of deliveries and points the lines of the cart at them by id. Changes
 * to lines first check the order, then pass through one helper that writes a new list to the
 * unsaved choices, so nothing here sends a request. A delivery must be known before lines can be
 * assigned to it.
 */
import { logger } from "../../logger/logger.ts";
import { fail } from "../../records/fail.ts";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import type { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { assertStandardOrGiftShopOrder, assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { getOrderItemDelivery } from "./currentDeliveries.ts";

/**
 * Replaces the whole list and leaves the lines as they are, so their ids must still fit the new
 * one.
 */
export const setOrderItemDeliveries = (itemDeliveries: ItemDelivery[]) =>
  updateOrderSelections({ itemDeliveries });

/** `null` removes the comment for the kitchen, undefined returns to the saved one. */
export const setItemDeliveriesComment = (itemDeliveriesComment: string | null | undefined) =>
  updateOrderSelections({ itemDeliveriesComment });

export const setItemDeliveryMode = (deliveryMode: ItemDeliveryMode) =>
  updateOrderSelections({ deliveryMode });

/**
 * An empty cart is only logged, so `change` gets at least one line. If it throws, nothing is
 * stored, as it runs before the update.
 */
const changeOrderItems = (
  task: string,
  change: (items: readonly OrderItemLine[]) => OrderItemLine[],
) => {
  const items = getOrderItems();
  if (items.length > 0) updateOrderSelections({ items: change(items) });
  else logger.debug(`${task}. No items selected or in order.`);
};

/**
 * Runs before any line is changed, so that no line refers to an unknown delivery.
 */
const assertDelivery = (task: string, deliveryId: string) => {
  assertStandardOrGiftShopOrder(getOrder(), task);
  if (!getOrderItemDelivery(deliveryId)) fail(`${task}. Delivery not found.`);
};

/** Assigns all items to one delivery. */
export const setOrderItemsDelivery = (deliveryId: string) => {
  const task = "Cannot set delivery for order items";
  assertDelivery(task, deliveryId);
  changeOrderItems(task, (items) => items.map((line) => ({ ...line, deliveryId })));
};

/** The line moves to the end of the order. */
export const setOrderItemDelivery = (lineId: string, deliveryId: string) => {
  const task = "Cannot set delivery for order item";
  assertDelivery(task, deliveryId);
  changeOrderItems(task, (items) => {
    const line =
      items.find(({ id }) => id === lineId) ?? fail(`${task}. Order item line not found.`);
    // Compares the line itself, not its item, so another line of the same item keeps its place and
    // delivery.
    return [...items.filter((one) => one !== line), { ...line, deliveryId }];
  });
};

/**
 * Only the lines lose their delivery: the list of deliveries stays.
 */
export const clearOrderItemsDelivery = () => {
  const task = "Cannot clear deliveries for order items";
  assertStandardOrder(getOrder(), task);
  changeOrderItems(task, (items) => items.map((line) => ({ ...line, deliveryId: undefined })));
};
