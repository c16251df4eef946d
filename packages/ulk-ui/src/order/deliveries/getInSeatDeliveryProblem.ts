/*
 * Finds the reason why in-seat delivery is unavailable for the context's showtime, seat area and
 * schedule. A context to which the question doesn't apply ends early with undefined.
 */
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import { getInSeatDeliveryAvailability } from "ulk-domain/seats";
import { LoadingState } from "ulk-domain/stores";
import type { useStandardOrderContext } from "../context/StandardOrderContextValue.ts";

/** Why food can't be brought to the guest's seat now, if it is to be. */
export const getInSeatDeliveryProblem = (context: ReturnType<typeof useStandardOrderContext>) => {
  if (!context.type || context.loadingState !== LoadingState.Success) return undefined;
  const { mode, deliveryOption } = context.itemDeliveries;
  if (mode !== ItemDeliveryMode.Delivery || !context.showtime) return undefined;
  if (deliveryOption?.method !== ItemDeliveryMethod.InSeatDelivery) return undefined;
  const { seat, schedule } = deliveryOption;
  const availability = getInSeatDeliveryAvailability(
    context.showtime.id,
    seat.areaCategoryId,
    schedule.type,
  );
  // Compares with false, so a missing availability gives no reason either: undefined means no
  // known problem, not a confirmed delivery.
  return availability?.isAvailable === false ? availability.unavailableReason : undefined;
};
