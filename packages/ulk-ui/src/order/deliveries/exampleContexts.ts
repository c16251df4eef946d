/*
 * Builds a sample order context for a site that offers both pickup and delivery, with pickup
 * chosen. Callers can replace parts of the deliveries and set the loading state.
 */
import { ItemDeliveryMode, pickupDeliveryMethods } from "ulk-domain/order/deliveries";
import { LoadingState } from "ulk-domain/stores";
import type {
  StandardOrderContextValue,
  StandardOrderItemDeliveries,
} from "../context/StandardOrderContextValue.ts";

/** Of food that is collected on request, or brought to a table at once. */
export const createExampleContext = (
  deliveries: Partial<StandardOrderItemDeliveries> = {},
  loadingState: LoadingState = LoadingState.Success,
): StandardOrderContextValue => ({
  type: "Site",
  siteId: "hafenspeicher",
  loadingState,
  itemDeliveries: {
    mode: ItemDeliveryMode.Pickup,
    // Does nothing, so the mode stays as given. A setMode in the deliveries argument wins, as that
    // is spread last.
    setMode: () => {},
    pickupOption: { serviceAreaPickupSchedule: { type: "OnRequest" } },
    deliveryOption: {
      method: "CustomLocationDelivery",
      locationName: "Foyer, table 4",
      schedule: { type: "Immediate" },
    },
    availableMethods: pickupDeliveryMethods,
    enableDeliveryModePreview: false,
    ...deliveries,
  },
});
