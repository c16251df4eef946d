/*
 * Finds the one way in which food can be brought to the guest for a subject. A preset comes first,
 * then the completed order that the food is added to, then the order in progress. Both kinds of
 * order are searched alike: for a named location, and otherwise for a seat. A seat can only be
 * found once the showtime and its seat layout are loaded, so the result may be undefined before
 * that and change afterwards.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { fail } from "../../records/fail.ts";
import {
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import type { ItemDeliverySchedule } from "../../sales-api/contract/deliveries.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { OrderSeat } from "../../sales-api/contract/seats.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { findSeatById, findSeatByLabels } from "../../seats/findSeat.ts";
import { getAreaCategory, getSeatLayout } from "../../seats/seatLayouts.ts";
import { getShowtimeSeatsOfOrder } from "../contents/orderShowtimes.ts";
import { chooseInSeatDeliverySchedule } from "../deliveries/addedFoodSchedules.ts";
import {
  getCustomLocationItemDelivery,
  getInSeatItemDelivery,
} from "../deliveries/itemDeliveryMethods.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import type { ItemDeliveryOption, ItemDeliveryPreset } from "./ItemDeliveryOption.ts";
import { getSubjectParentOrder, getSubjectShowtime } from "./OrderSubject.ts";
import type { OrderSubject } from "./OrderSubject.ts";

const { CustomLocationDelivery, InSeatDelivery } = ItemDeliveryMethod;

/** Undefined until the seat layout is loaded. */
const findPresetOption = (
  preset: ItemDeliveryPreset,
  showtime: Showtime | undefined,
): ItemDeliveryOption | undefined => {
  // A named location needs neither a showtime nor a seat layout, so it is returned before they are
  // looked at.
  if (preset.method === CustomLocationDelivery) return preset;
  if (!showtime || !getSeatLayout(showtime.seatLayoutId)) return undefined;
  const { id: showtimeId, seatLayoutId } = showtime;
  const seat =
    "seatId" in preset
      ? findSeatById(seatLayoutId, preset.seatId)
      : findSeatByLabels({ seatLayoutId, ...preset });
  const { method, schedule } = preset;
  // The layout is loaded by now, so waiting won't bring up a seat that it lacks. This throws,
  // while a missing seat of an order only gives undefined.
  return {
    method,
    schedule,
    showtimeId,
    seat: seat ?? fail("Seat is required for in-seat delivery"),
  };
};

const isServedIn =
  (seatLayoutId: string) =>
  ({ areaCategoryId }: OrderSeat) =>
    getAreaCategory(seatLayoutId, areaCategoryId).isInSeatItemDeliveryAvailable;

/** The seat that the order's food is brought to already, or the first one that is served. */
const chooseSeatId = (order: Order, { id, seatLayoutId }: Showtime) => {
  const seats = getShowtimeSeatsOfOrder(order, id);
  const seatId = getInSeatItemDelivery(order)?.seats?.[0]?.seatId;
  // An order without showtimes has no seats to compare with, so its delivery seat counts as it is.
  // Otherwise the seat must still belong to the order: if food went to "stalls" and only "lounge"
  // is left, "lounge" is chosen.
  const isValid = !order.showtimes?.length || seats.some((seat) => seat.seatId === seatId);
  // If no area is served, the first seat is given all the same; without seats the result is
  // undefined.
  return seatId && isValid ? seatId : (seats.find(isServedIn(seatLayoutId)) ?? seats[0])?.seatId;
};

/**
 * The given schedule is for a seat, and for a named location that has none of its own.
 */
const findOptionOfOrder = (
  order: Order,
  showtime: Showtime | undefined,
  schedule: ItemDeliverySchedule,
): ItemDeliveryOption | undefined => {
  const location = getCustomLocationItemDelivery(order);
  if (location?.locationName) {
    const { locationName, schedule: ownSchedule = schedule } = location;
    return { method: CustomLocationDelivery, locationName, schedule: ownSchedule };
  }
  if (!showtime || !getSeatLayout(showtime.seatLayoutId)) return undefined;
  const seatId = chooseSeatId(order, showtime);
  if (!seatId) return undefined;
  // An incomplete hall may lack it. The rest of the order can be bought all the same.
  const seat = findSeatById(showtime.seatLayoutId, seatId);
  return seat && { method: InSeatDelivery, showtimeId: showtime.id, seat, schedule };
};

/** How food can be brought to the guest: as preset, as before, or to a seat of the order. */
export const findItemDeliveryOption = (subject: OrderSubject, preset?: ItemDeliveryPreset) => {
  const showtime = getSubjectShowtime(subject);
  if (preset) return findPresetOption(preset, showtime);
  const parentOrder = getSubjectParentOrder(subject);
  // Needs the completed order to be loaded: until then the search goes on to the order in
  // progress.
  if (parentOrder) {
    const { disableInSeatDeliveryOnRequestScheduleForChildOrders: isOnRequestDisabled } =
      configurationSettings.data.order;
    const schedule = chooseInSeatDeliverySchedule(parentOrder, [], showtime, isOnRequestDisabled);
    return findOptionOfOrder(parentOrder, showtime, schedule);
  }
  const order = getOrder();
  const schedule = { type: ItemDeliveryScheduleType.OnRequest };
  return isStandardOrder(order) ? findOptionOfOrder(order, showtime, schedule) : undefined;
};
