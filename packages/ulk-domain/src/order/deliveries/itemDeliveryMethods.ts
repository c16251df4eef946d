import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { Item } from "../../sales-api/contract/items.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { Site } from "../../sales-api/contract/sites.ts";
import { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { isStandardOrGiftShopOrder } from "../lifecycle/orderKinds.ts";

/** The guest collects the items, or gets them by e-mail. */
export const pickupDeliveryMethods: readonly ItemDeliveryMethod[] = [
  ItemDeliveryMethod.CounterPickup,
  ItemDeliveryMethod.ServiceAreaPickup,
  ItemDeliveryMethod.ElectronicDelivery,
];

/** The items are brought to where the guest sits. */
export const seatDeliveryMethods: readonly ItemDeliveryMethod[] = [
  ItemDeliveryMethod.InSeatDelivery,
  ItemDeliveryMethod.CustomLocationDelivery,
];

export const isPickupDeliveryMethod = (method: ItemDeliveryMethod) =>
  pickupDeliveryMethods.includes(method);

/** Whether an item allows one of these delivery methods. Some items list none. */
export const isDeliveryMethodAllowed = (
  { allowedDeliveryMethods }: Item,
  methods: readonly ItemDeliveryMethod[],
  allowItemsWithoutMethods = false,
) =>
  allowedDeliveryMethods?.length
    ? allowedDeliveryMethods.some((method) => methods.includes(method))
    : allowItemsWithoutMethods;

export const getAllowedItemDeliveryMethods = (site: Site) =>
  site.hasSellableItems ? (site.allowedItemDeliveryMethods ?? []) : [];

/** The saved deliveries, without unsaved changes. */
export const getOrderItemDeliveries = (order: Order) =>
  isStandardOrGiftShopOrder(order) ? (order.itemDeliveries ?? []) : [];

/** How food with these deliveries reaches the guest. */
export const getDeliveryModeOf = (deliveries: readonly ItemDelivery[]) =>
  deliveries.some(({ method }) => seatDeliveryMethods.includes(method))
    ? ItemDeliveryMode.Delivery
    : ItemDeliveryMode.Pickup;

/** The comment for the kitchen. It is saved with each delivery. */
export const getFirstItemDeliveryComment = (order: Order) =>
  getOrderItemDeliveries(order).find(({ comment }) => comment)?.comment;

const deliveriesBy = (method: ItemDeliveryMethod) => (order: Order) =>
  getOrderItemDeliveries(order).filter((delivery) => delivery.method === method);

export const hasItemDeliveryMethod = (order: Order, method: ItemDeliveryMethod) =>
  deliveriesBy(method)(order).length > 0;

export const isPostalItemDelivery = (delivery: ItemDelivery) =>
  delivery.method === ItemDeliveryMethod.PostalDelivery;

export const hasPostalItemDelivery = (order: Order) =>
  getOrderItemDeliveries(order).some(isPostalItemDelivery);

export const getServiceAreaPickups = deliveriesBy(ItemDeliveryMethod.ServiceAreaPickup);
export const getInSeatItemDeliveries = deliveriesBy(ItemDeliveryMethod.InSeatDelivery);

export const getInSeatItemDelivery = (order: Order) => getInSeatItemDeliveries(order)[0];

export const getCustomLocationItemDelivery = (order: Order) =>
  deliveriesBy(ItemDeliveryMethod.CustomLocationDelivery)(order)[0];
