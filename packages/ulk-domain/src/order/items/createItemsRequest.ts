/*
 * Builds the request that saves the items and deliveries of the order, and checks whether an order
 * from the server matches it. Both directions go through toItemsRequest, so a saved order is
 * reduced to the same shape as the request before the two are compared. A field that toItemRequest
 * or toItemDeliveryRequest leaves out is therefore neither sent nor noticed when it differs.
 */
import { isDeepEqual } from "../../records/isDeepEqual.ts";
import { mapDefined } from "../../records/lists.ts";
import { removeNullish } from "../../records/objects.ts";
import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery, ItemDeliveryRequest } from "../../sales-api/contract/deliveries.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type {
  Order,
  OrderItemLine,
  OrderItemRequest,
  SetItemsRequest,
} from "../../sales-api/contract/orders.ts";
import { getOrderItemLines, getOrderItems } from "../contents/orderItems.ts";
import {
  getCurrentItemDeliveries,
  getItemDeliveriesComment,
} from "../deliveries/currentDeliveries.ts";
import {
  getFirstItemDeliveryComment,
  getOrderItemDeliveries,
  isPostalItemDelivery,
} from "../deliveries/itemDeliveryMethods.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";

/** The till arranges these by itself. */
const automaticMethods: readonly ItemDeliveryMethod[] = [
  ItemDeliveryMethod.CounterPickup,
  ItemDeliveryMethod.ElectronicDelivery,
];

/** A delivery as sent to the server, if needed. The comment is sent once for the whole order. */
export const toItemDeliveryRequest = (delivery: ItemDelivery): ItemDeliveryRequest | undefined =>
  automaticMethods.includes(delivery.method)
    ? undefined
    : {
        id: delivery.id,
        method: delivery.method,
        schedule: delivery.schedule ?? undefined,
        showtimeId: delivery.showtimeId ?? undefined,
        locationName: delivery.locationName ?? undefined,
        postalDeliveryMethodId: delivery.postalDeliveryMethodId ?? undefined,
        seatIds: delivery.seats?.map(({ seatId }) => seatId),
      };

/** A line as sent to the server, which calculates the prices. */
export const toItemRequest = (
  line: OrderItemLine,
  deliveryIds: readonly string[] = [],
): OrderItemRequest => {
  const { deliveryId, modifierGroups } = line;
  // A delivery id is sent only if that delivery is part of the same request, so with the default
  // empty list none is sent. Modifiers carry no quantity: three units of one modifier are three
  // entries with the same itemId.
  return {
    id: line.id,
    itemId: line.itemId,
    type: line.type,
    discountId: line.discountId ?? undefined,
    rewardId: line.rewardId ?? undefined,
    parentSalesItemId: line.parentSalesItemId ?? undefined,
    deliveryId: deliveryId && deliveryIds.includes(deliveryId) ? deliveryId : undefined,
    comment: line.comment ?? undefined,
    weight: line.weight ?? undefined,
    modifierGroups:
      line.type === ItemType.Normal
        ? (modifierGroups ?? []).map(({ itemModifierGroupId, modifiers }) => ({
            itemModifierGroupId,
            modifiers: modifiers.map(({ itemId }) => ({ itemId })),
          }))
        : undefined,
  };
};

const toItemsRequest = (
  items: readonly OrderItemLine[],
  deliveries: readonly ItemDelivery[],
  itemDeliveriesComment: string | undefined,
): SetItemsRequest => {
  // Deliveries that no line refers to any more are left out, for example after their last item was
  // removed.
  const usedDeliveries = deliveries.filter((delivery) =>
    items.some(({ deliveryId }) => deliveryId === delivery.id),
  );
  const itemDeliveries = mapDefined(usedDeliveries, toItemDeliveryRequest);
  // Taken from the converted deliveries, not from the used ones, as the automatic methods have
  // been dropped by then. A line for counter pickup thus goes without a deliveryId instead of
  // pointing to a delivery that isn't sent.
  const deliveryIds = itemDeliveries.map(({ id }) => id);
  return {
    items: items.map((line) => toItemRequest(line, deliveryIds)),
    itemDeliveries,
    itemDeliveriesComment,
  };
};

/** All items of the order in progress with their deliveries. */
export const createItemsRequest = () => {
  const { itemPostalDeliveryMethod } = getOrderSelections();
  // The postal method chosen for the order replaces the one in each postal delivery, on a copy, so
  // the current deliveries stay as they are.
  const deliveries = getCurrentItemDeliveries().map((delivery) =>
    itemPostalDeliveryMethod && isPostalItemDelivery(delivery)
      ? { ...delivery, postalDeliveryMethodId: itemPostalDeliveryMethod.id }
      : delivery,
  );
  return toItemsRequest(getOrderItems(), deliveries, getItemDeliveriesComment());
};

/** Whether the server's order has all that was sent. Its comment is lost without a delivery. */
export const isItemsRequestSaved = (request: SetItemsRequest, order: Order) => {
  // If the order has no delivery comment, the one from the request stands in, so that a lost
  // comment alone doesn't count as unsaved. A comment that came back different still does.
  const saved = toItemsRequest(
    getOrderItemLines(order),
    getOrderItemDeliveries(order),
    getFirstItemDeliveryComment(order) ?? request.itemDeliveriesComment,
  );
  // Fields without a value are removed on both sides, so that null on one and undefined on the
  // other is no difference.
  return isDeepEqual(removeNullish(saved), removeNullish(request));
};
