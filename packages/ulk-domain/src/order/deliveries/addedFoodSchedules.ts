import { getInSeatDeliveryWindow } from "../../browsing/showtimeTimes.ts";
import { mapDefined } from "../../records/lists.ts";
import { hasPassed } from "../../records/hasPassed.ts";
import { ItemDeliveryScheduleType } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery, ItemDeliverySchedule } from "../../sales-api/contract/deliveries.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import {
  getInSeatItemDeliveries,
  getOrderItemDeliveries,
  getServiceAreaPickups,
} from "./itemDeliveryMethods.ts";
import { getItemDeliveryAvailableAt, isItemDeliveryOnHold } from "./itemDeliveryPreparation.ts";

/** Whether the kitchen has started such deliveries: all their times have passed. */
const hasServiceStarted = (deliveries: readonly ItemDelivery[]) => {
  const times = mapDefined(deliveries, getItemDeliveryAvailableAt);
  return times.length > 0 && times.every(hasPassed);
};

/** While earlier food is on hold until the guest requests it, added food is too. */
const chooseSchedule = (orders: readonly Order[], hasStarted: boolean): ItemDeliverySchedule => {
  const isAnyOnHold = orders.flatMap(getOrderItemDeliveries).some(isItemDeliveryOnHold);
  return {
    type:
      hasStarted && !isAnyOnHold
        ? ItemDeliveryScheduleType.Immediate
        : ItemDeliveryScheduleType.OnRequest,
  };
};

/** When food added to a completed order is brought to the seat. */
export const chooseInSeatDeliverySchedule = (
  order: Order,
  childOrders: readonly Order[] = [],
  showtime?: Showtime,
  isOnRequestDisabled = false,
): ItemDeliverySchedule => {
  if (isOnRequestDisabled) return { type: ItemDeliveryScheduleType.Immediate };
  const orders = [order, ...childOrders];
  const isShowtimeServed =
    showtime !== undefined &&
    hasPassed(getInSeatDeliveryWindow(showtime)?.start) &&
    hasPassed(showtime.schedule.startsAt);
  const areOrdersServed = orders.every((each) => hasServiceStarted(getInSeatItemDeliveries(each)));
  return chooseSchedule(orders, isShowtimeServed || areOrdersServed);
};

/** When food added to a completed order is prepared for the service area. */
export const chooseServiceAreaPickupSchedule = (
  order: Order,
  childOrders: readonly Order[] = [],
  showtime?: Showtime,
): ItemDeliverySchedule => {
  const orders = [order, ...childOrders];
  const isAnyServed = orders.some((each) => hasServiceStarted(getServiceAreaPickups(each)));
  return chooseSchedule(orders, isAnyServed || hasPassed(showtime?.schedule.startsAt));
};
