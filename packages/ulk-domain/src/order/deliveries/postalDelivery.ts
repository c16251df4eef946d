import { zeroMonetaryValue } from "../../money/money.ts";
import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import { OrderType } from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderRelatedItem } from "../contents/salesItems.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import {
  getOrderItemDeliveriesByMethod,
  getOrderItemsByDeliveryMethod,
} from "./currentDeliveries.ts";
import { isDeliveryMethodAllowed } from "./itemDeliveryMethods.ts";

const { PostalDelivery } = ItemDeliveryMethod;

/** The parcel of the gift shop. */
export const getGiftShopPostalDelivery = () =>
  getOrder()?.type === OrderType.GiftShop
    ? getOrderItemDeliveriesByMethod(PostalDelivery)[0]
    : undefined;

/** The lines of the order in progress that can be sent as a parcel. */
const getPostalDeliveryItems = selector(() =>
  getOrderItems().filter(({ itemId }) => {
    const item = getOrderRelatedItem(itemId);
    return item !== undefined && isDeliveryMethodAllowed(item, [PostalDelivery]);
  }),
);

/** Whether a parcel will be sent. Unsaved items count if they can be sent as one. */
const hasPostalDelivery = () =>
  getOrderSelections().items?.length
    ? getPostalDeliveryItems().length > 0
    : getOrderItemsByDeliveryMethod(PostalDelivery).length > 0;

/** The fee for the parcel; undefined without one, or until a way to send it is selected. */
export const getOrderDeliveryFee = () => {
  if (!hasPostalDelivery()) return undefined;
  const { itemPostalDeliveryMethod } = getOrderSelections();
  if (itemPostalDeliveryMethod)
    return itemPostalDeliveryMethod.deliveryFee?.price ?? zeroMonetaryValue;
  const order = getOrder();
  return order?.type === OrderType.GiftShop ? (order.totalItemDeliveryFee ?? undefined) : undefined;
};
