/*
 * Applies the delivery choice of the order context to the order's items: pickup, a custom location
 * or a seat. Each path needs its own option from the context, and a missing one throws before the
 * items are touched.
 */
import {
  deliverItemsToLocation,
  deliverItemsToSeat,
  getItemDeliveryMode,
  ItemDeliveryMode,
  pickUpItems,
} from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import type { useStandardOrderContext } from "../context/StandardOrderContextValue.ts";

/** Gives all items of the order the delivery that is chosen here. */
export const applyItemDelivery = (context: ReturnType<typeof useStandardOrderContext>) => {
  if (!context.type) return;
  const { deliveryOption, pickupOption } = context.itemDeliveries;
  // The guest may have changed it since this was drawn.
  const mode = getItemDeliveryMode() ?? context.itemDeliveries.mode;
  if (mode === ItemDeliveryMode.Pickup) {
    if (!pickupOption) throw new Error("Pickup option is required for pickup mode.");
    pickUpItems(pickupOption.serviceAreaPickupSchedule);
    return;
  }
  if (!deliveryOption) throw new Error("Delivery option is required for delivery mode.");
  if (deliveryOption.method === ItemDeliveryMethod.CustomLocationDelivery) {
    deliverItemsToLocation(deliveryOption);
    return;
  }
  // Each method other than CustomLocationDelivery is treated as delivery to a seat, and this is
  // the one path that needs the seat layout.
  if (!context.seatLayout) throw new Error("Seat layout is required for in-seat delivery.");
  deliverItemsToSeat(deliveryOption, context.seatLayout);
};
