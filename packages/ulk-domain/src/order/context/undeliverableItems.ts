import { trackRemoveItemsFromCart } from "../../analytics/cartEvents.ts";
import { getSite } from "../../browsing/sites.ts";
import {
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getInSeatDeliveryAvailability } from "../../seats/getInSeatDeliveryAvailability.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderRelatedItem } from "../contents/salesItems.ts";
import {
  getAllowedItemDeliveryMethods,
  isDeliveryMethodAllowed,
  isPickupDeliveryMethod,
} from "../deliveries/itemDeliveryMethods.ts";
import { keepOrderItems } from "../items/editOrderItems.ts";
import { getOrderSiteId } from "../lifecycle/currentOrder.ts";
import type { ItemDeliveryOption } from "./ItemDeliveryOption.ts";

const isAllowedBy =
  (...methods: ItemDeliveryMethod[]) =>
  ({ itemId }: OrderItemLine) => {
    const item = getOrderRelatedItem(itemId);
    return !item || isDeliveryMethodAllowed(item, methods, true);
  };

const isPrepared = ({ itemId }: OrderItemLine) =>
  getOrderRelatedItem(itemId)?.isPreparationRequired ?? false;

const isPossible = (option: ItemDeliveryOption) =>
  option.method !== ItemDeliveryMethod.InSeatDelivery ||
  getInSeatDeliveryAvailability(option.showtimeId, option.seat.areaCategoryId, option.schedule.type)
    ?.isAvailable !== false;

/**
 * The items in the cart that can't be brought to the guest: all of them if the seats have changed to
 * some that aren't served, or if it is too late.
 */
export const getUndeliverableItems = (option: ItemDeliveryOption | undefined) => {
  const items = getOrderItems();
  if (!option || !isPossible(option)) return items;
  const allowed = items.filter(isAllowedBy(option.method));
  const prepared = allowed.filter(isPrepared);
  // Other items only come along with what the kitchen prepares at once, not on request.
  const isOnRequest = option.schedule.type === ItemDeliveryScheduleType.OnRequest;
  const deliverable = isOnRequest || prepared.length === 0 ? prepared : allowed;
  return items.filter((line) => !deliverable.includes(line));
};

/** Whether the guest can collect the whole cart, some of which can't be brought to them. */
export const canCollectInstead = (option: ItemDeliveryOption | undefined) => {
  const site = getSite(getOrderSiteId() ?? "");
  const methods = site ? getAllowedItemDeliveryMethods(site).filter(isPickupDeliveryMethod) : [];
  return (
    methods.length > 0 &&
    getUndeliverableItems(option).length > 0 &&
    getOrderItems().every(isAllowedBy(...methods))
  );
};

export const removeUndeliverableItems = (option: ItemDeliveryOption | undefined) => {
  const removed = getUndeliverableItems(option);
  trackRemoveItemsFromCart({ items: removed });
  keepOrderItems(getOrderItems().filter((line) => !removed.includes(line)));
};
