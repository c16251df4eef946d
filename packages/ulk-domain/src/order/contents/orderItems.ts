import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Order, OrderItemLine } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import type { Promotion } from "../../stores/orderStates.ts";
import { keepList, selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isStandardOrGiftShopOrder } from "../lifecycle/orderKinds.ts";
import { getOrderRelatedItem } from "./salesItems.ts";

/** Subscriptions have no items. */
export const getOrderItemLines = (order: Order, onlyNotRefunded = false) =>
  (isStandardOrGiftShopOrder(order) ? (order.items ?? []) : []).filter(
    (line) => !onlyNotRefunded || line.refundStatus === RefundStatus.NotRefunded,
  );

const modifiableTypes: readonly ItemType[] = [ItemType.Normal, ItemType.Recipe];

/** The modifiers of all groups, in order. */
export const getItemLineModifiers = ({ type, modifierGroups }: OrderItemLine) =>
  modifiableTypes.includes(type) ? (modifierGroups ?? []).flatMap((group) => group.modifiers) : [];

export const hasComment = (line: OrderItemLine) => typeof line.comment === "string";

/**
 * The item lines of the order in progress, or the unsaved choice in their place. Every count, limit
 * and total of items reads these.
 */
export const getOrderItems = selector((): readonly OrderItemLine[] => {
  const order = getOrder();
  return getOrderSelections().items ?? (order ? getOrderItemLines(order) : []);
});

/** Whether a line has exactly this promotion. The server may send `null` for none. */
export const hasPromotion = (line: Promotion, promotion: Promotion) =>
  (["discountId", "rewardId"] as const).every(
    (field) => (line[field] ?? undefined) === (promotion[field] ?? undefined),
  );

/** Finds the lines of an item: all, or those of exactly one promotion. */
export const isLineOfItem = (itemId: string, promotion?: Promotion) => (line: OrderItemLine) =>
  line.itemId === itemId && (!promotion || hasPromotion(line, promotion));

const getOrderItemsOfItem = (itemId: string, promotion?: Promotion) =>
  keepList(getOrderItems().filter(isLineOfItem(itemId, promotion)));

export const countOrderItemsOfItem = (itemId: string, promotion?: Promotion) =>
  getOrderItemsOfItem(itemId, promotion).length;

export const getOrderItemQuantity = (itemId: string) =>
  itemId
    ? countOrderItemsOfItem(itemId)
    : fail("Cannot get order item quantity as no itemId was provided.");

export const getOrderItemCount = () => getOrderItems().length;

export const hasOrderItems = () => getOrderItemCount() > 0;

/** Whether the kitchen has something to do for the order. */
export const hasItemsRequiringPreparation = () =>
  getOrderItems().some(({ itemId }) => {
    const item = getOrderRelatedItem(itemId) ?? fail(`Item '${itemId}' not found.`);
    return item.isPreparationRequired;
  });
