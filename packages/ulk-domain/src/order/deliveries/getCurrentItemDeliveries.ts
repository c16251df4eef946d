import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { getOrderItemDeliveries } from "./itemDeliveryMethods.ts";

/** The item deliveries of the order in progress, or the unsaved choice in their place. */
export const getCurrentItemDeliveries = selector((): readonly ItemDelivery[] => {
  const order = getOrder();
  return getOrderSelections().itemDeliveries ?? (order ? getOrderItemDeliveries(order) : []);
});
