/*
 * Answers yes-or-no questions about an order's type, status, parent and expiry. The type checks
 * accept undefined, answer false for it and narrow the type for their caller; the others need an
 * actual order.
 */
import { hasPassed } from "../../records/hasPassed.ts";
import { OrderStatus, OrderType } from "../../sales-api/contract/orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";

type OrderOf<Type extends OrderType> = Order & { type: Type };

export const isStandardOrder = (order: Order | undefined): order is OrderOf<"Standard"> =>
  order?.type === OrderType.Standard;

export const isSubscriptionOrder = (order: Order | undefined): order is OrderOf<"Subscription"> =>
  order?.type === OrderType.Subscription;

export const isStandardOrGiftShopOrder = (
  order: Order | undefined,
): order is OrderOf<"Standard" | "GiftShop"> =>
  isStandardOrder(order) || order?.type === OrderType.GiftShop;

export const isCompletedOrder = (order: Order) => order.status === OrderStatus.Completed;

/**
 * A completed gift shop order gives false here, as isStandardOrder accepts the one type only.
 */
export const isCompletedStandardOrder = (order: Order) =>
  isCompletedOrder(order) && isStandardOrder(order);

/** Other orders add food to a completed one. */
export const isParentOrder = (order: Order) => !order.parentOrderId;

export const hasExpiresAtPassed = (order: Order) => hasPassed(order.expiresAt);
