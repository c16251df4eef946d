import { mapDefined } from "../../records/lists.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type {
  OrderItemLine,
  OrderItemRequest,
  SetItemsRequest,
} from "../../sales-api/contract/orders.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getItemDeliveriesComment } from "../deliveries/currentDeliveries.ts";
import { getCurrentItemDeliveries } from "../deliveries/getCurrentItemDeliveries.ts";
import { isPostalItemDelivery } from "../deliveries/itemDeliveryMethods.ts";
import { toItemDeliveryRequest } from "../deliveries/toItemDeliveryRequest.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";

/** A line as the server is told of it, which counts the prices itself. */
const toItemRequest = (line: OrderItemLine, deliveryIds: readonly string[]): OrderItemRequest => {
  const { deliveryId, modifierGroups } = line;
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

/** All items of the order in progress with the deliveries that bring them. */
export const createItemsRequest = (): SetItemsRequest => {
  const items = getOrderItems();
  const { itemPostalDeliveryMethod } = getOrderSelections();
  const usedDeliveries = getCurrentItemDeliveries().filter((delivery) =>
    items.some(({ deliveryId }) => deliveryId === delivery.id),
  );
  const itemDeliveries = mapDefined(usedDeliveries, (delivery) =>
    toItemDeliveryRequest(
      itemPostalDeliveryMethod && isPostalItemDelivery(delivery)
        ? { ...delivery, postalDeliveryMethodId: itemPostalDeliveryMethod.id }
        : delivery,
    ),
  );
  const deliveryIds = itemDeliveries.map(({ id }) => id);
  return {
    items: items.map((line) => toItemRequest(line, deliveryIds)),
    itemDeliveries,
    itemDeliveriesComment: getItemDeliveriesComment(),
  };
};
