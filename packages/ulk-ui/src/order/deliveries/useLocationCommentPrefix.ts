import { formatLocationCommentPrefix, ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import { useStandardOrderItemDeliveries } from "../context/StandardOrderContextValue.ts";

/** For the kitchen's comment, if the food is brought to a place that has a name. */
export const useLocationCommentPrefix = () => {
  const { mode, deliveryOption } = useStandardOrderItemDeliveries() ?? {};
  return mode !== ItemDeliveryMode.Pickup &&
    deliveryOption?.method === ItemDeliveryMethod.CustomLocationDelivery
    ? formatLocationCommentPrefix(deliveryOption.locationName)
    : undefined;
};
