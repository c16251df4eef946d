import { getFirstOrderItemDelivery } from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod, ItemDeliveryScheduleType } from "ulk-domain/sales-api/contract";
import type { ItemDelivery } from "ulk-domain/sales-api/contract";
import type { DeliveryModeTexts } from "./deliveryModeTexts.ts";

type TextKey = Extract<keyof DeliveryModeTexts, `${string}HelpText`>;

/** For food that is prepared at once, and for food that waits for the guest. */
const textKeys: Partial<Record<ItemDeliveryMethod, readonly [TextKey, TextKey]>> = {
  [ItemDeliveryMethod.CounterPickup]: [
    "pickupOnRequestScheduleHelpText",
    "pickupOnRequestScheduleHelpText",
  ],
  [ItemDeliveryMethod.ServiceAreaPickup]: [
    "pickupImmediateScheduleHelpText",
    "pickupOnRequestScheduleHelpText",
  ],
  [ItemDeliveryMethod.InSeatDelivery]: [
    "inSeatDeliveryImmediateScheduleHelpText",
    "inSeatDeliveryOnRequestScheduleHelpText",
  ],
  [ItemDeliveryMethod.CustomLocationDelivery]: [
    "customLocationDeliveryImmediateScheduleHelpText",
    "customLocationDeliveryImmediateScheduleHelpText",
  ],
};

/** When the food is prepared and how it reaches the guest, by default that of the order. */
export const getDeliveryHelpText = (
  texts: Record<TextKey, string>,
  delivery: Pick<ItemDelivery, "method" | "schedule"> | undefined = getFirstOrderItemDelivery(),
) => {
  const [atOnce, later] = (delivery && textKeys[delivery.method]) ?? [];
  const key = delivery?.schedule?.type === ItemDeliveryScheduleType.Immediate ? atOnce : later;
  return key && texts[key];
};
