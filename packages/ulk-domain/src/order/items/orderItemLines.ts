/*
 * Reads item lines and their modifiers from a saved order, giving an empty list where an order or
 * a line has none.
 */
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Order, OrderItemLine } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { isStandardOrGiftShopOrder } from "../lifecycle/orderKinds.ts";

/** Subscriptions have no items. */
export const getOrderItemLines = (order: Order, onlyNotRefunded = false) =>
  (isStandardOrGiftShopOrder(order) ? (order.items ?? []) : []).filter(
    (line) => !onlyNotRefunded || line.refundStatus === RefundStatus.NotRefunded,
  );

/**
 * Lines of other types count as having no modifiers, even if they carry modifier groups.
 */
const modifiableTypes: readonly ItemType[] = [ItemType.Normal, ItemType.Recipe];

/** The modifiers of all groups, in order. */
export const getItemLineModifiers = ({ type, modifierGroups }: OrderItemLine) =>
  modifiableTypes.includes(type) ? (modifierGroups ?? []).flatMap((group) => group.modifiers) : [];

/**
 * An empty string counts as a comment; null and undefined do not.
 */
export const hasComment = (line: OrderItemLine) => typeof line.comment === "string";
