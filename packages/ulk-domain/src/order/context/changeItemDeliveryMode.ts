import { trackRemoveItemsFromCart } from "../../analytics/cartEvents.ts";
import type { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { setItemDeliveryMode } from "../deliveries/chooseDeliveries.ts";
import { clearOrderItemSelections } from "../items/editOrderItems.ts";

/** Collected and delivered food have menus of their own, so a new mode empties the cart of food. */
export const changeItemDeliveryMode = (mode: ItemDeliveryMode, currentMode: ItemDeliveryMode) => {
  if (mode !== currentMode) {
    trackRemoveItemsFromCart({ items: getOrderItems() });
    clearOrderItemSelections();
  }
  setItemDeliveryMode(mode);
};
