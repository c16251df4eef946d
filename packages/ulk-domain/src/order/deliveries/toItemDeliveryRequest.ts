import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery, ItemDeliveryRequest } from "../../sales-api/contract/deliveries.ts";

/** The till hands these over by itself. */
const unasked: readonly ItemDeliveryMethod[] = [
  ItemDeliveryMethod.CounterPickup,
  ItemDeliveryMethod.ElectronicDelivery,
];

/** A delivery as the server is told of it, if it has to be. The comment goes with the whole order. */
export const toItemDeliveryRequest = (delivery: ItemDelivery): ItemDeliveryRequest | undefined =>
  unasked.includes(delivery.method)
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
