import { trackRemoveItemsFromCart } from "../../analytics/cartEvents.ts";
import { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { setItemDeliveryMode } from "../deliveries/chooseDeliveries.ts";
import { clearOrderItemSelections } from "../items/editOrderItems.ts";
import type { ItemDeliveryOption } from "./ItemDeliveryOption.ts";
import { canCollectInstead } from "./undeliverableItems.ts";

/**
 * Collected and delivered food have menus of their own, so a new mode empties the cart of food, unless
 * the guest collects what can't be brought to them.
 */
export const changeItemDeliveryMode = (
  mode: ItemDeliveryMode,
  currentMode: ItemDeliveryMode,
  deliveryOption?: ItemDeliveryOption,
) => {
  const isCartKept = mode === ItemDeliveryMode.Pickup && canCollectInstead(deliveryOption);
  if (mode !== currentMode && !isCartKept) {
    trackRemoveItemsFromCart({ items: getOrderItems() });
    clearOrderItemSelections();
  }
  setItemDeliveryMode(mode);
};
