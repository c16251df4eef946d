/*
 * Checks how an order's items are to reach the guest and turns the request into the delivery that
 * the order stores. createDelivery tests the place's methods first, then the schedule, then what
 * the method itself needs; a failed check throws, so nothing half-checked is returned. Delivery to
 * seats also looks at the guest's seats and the showtime's times. moveSeatDeliveries later adapts
 * stored deliveries when seats change.
 */
import type {
  ItemDelivery,
  ItemDeliveryMethod,
  ItemDeliveryRequest,
  ItemDeliveryScheduleType,
  Order,
  OrderSeat,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, Refusal, refuse } from "../chain/operations.ts";
import { minute } from "../chain/time.ts";
import { findOrder } from "../orders/orders.ts";
import { areaCategoriesById } from "../seats/areaCategories.ts";
import { postalDeliveryMethodsById } from "./menu.ts";
import type { Place } from "./places.ts";
import { deliveryWindowsById } from "./preparation.ts";

const outsideDeliveryTimes = 18102;
const incompatibleSchedule = 18106;
const invalidPostalMethod = 18115;

/** The schedules that each delivery method allows; some have none. */
const schedules: Record<ItemDeliveryMethod, ItemDeliveryScheduleType[]> = {
  CounterPickup: [],
  ElectronicDelivery: [],
  PostalDelivery: [],
  ServiceAreaPickup: ["Immediate", "OnRequest"],
  InSeatDelivery: ["Immediate", "OnRequest", "ShowtimeDeliveryWindow"],
  CustomLocationDelivery: ["Immediate"],
};

const isServed = ({ areaCategoryId }: OrderSeat) =>
  areaCategoriesById.get(areaCategoryId)?.isInSeatItemDeliveryAvailable;

/** The guest's own seats, or those of the order that food is added to. */
const seatsOfGuest = (chain: Chain, order: Order, showtimeId: string): OrderSeat[] => {
  // An order for food may hold no seats itself, so those of its parent order count too.
  const parent = findOrder(chain, order.parentOrderId ?? "")?.order;
  return [...order.showtimes, ...(parent?.showtimes ?? [])]
    .filter((one) => one.showtimeId === showtimeId)
    .flatMap(({ seats }) => seats);
};

/** Food is brought to seats only at certain times of the showtime. */
const checkTime = (chain: Chain, { showtimeId = "", schedule }: ItemDeliveryRequest) => {
  const showtime = found(findShowtime(chain, showtimeId), "showtime").schedule;
  const { showtimeDeliveryWindowId: windowId } = schedule ?? {};
  const window = windowId ? found(deliveryWindowsById.get(windowId), "window") : undefined;
  const now = chain.now();
  // A window counts in minutes from the start of the showtime: 30 with a start at 20:00 means
  // 20:30. Without a window, the present time is tested.
  const at = window ? Date.parse(showtime.startsAt) + window.minutes * minute : now;
  const { startsAt = "", endsAt = "" } = showtime.inSeatItemDelivery ?? {};
  // For a showtime without inSeatItemDelivery the times parse to NaN, every comparison with it is
  // false, and the request is refused.
  const isInTime = at <= Date.parse(endsAt) && at >= now;
  // OnRequest may be ordered before serving starts, but not after it ends. If it runs from 19:45
  // to 21:00, then at 19:00 OnRequest passes and Immediate is refused.
  const isOpen = schedule?.type === "OnRequest" || at >= Date.parse(startsAt);
  if (!isInTime || !isOpen) throw refuse(outsideDeliveryTimes);
};

const seatsToServe = (chain: Chain, order: Order, request: ItemDeliveryRequest) => {
  const { showtimeId = "", seatIds = [] } = request;
  const own = seatsOfGuest(chain, order, showtimeId);
  const seats = own.filter(({ seatId }) => seatIds.includes(seatId));
  const areAllServed = seats.every((seat) => isServed(seat));
  // The empty case needs its own test, as every() is true for an empty list. Fewer seats than ids
  // means that some id is not the guest's: three ids with two matches are refused.
  if (seats.length === 0 || seats.length < seatIds.length || !areAllServed)
    throw new Refusal(400, { message: "Nothing can be brought to these seats." });
  checkTime(chain, request);
  return seats;
};

/** Checks a requested delivery and returns it as the order stores it. */
export const createDelivery = (
  chain: Chain,
  place: Place,
  order: Order,
  request: ItemDeliveryRequest,
): ItemDelivery => {
  const { seatIds: _, ...delivery } = request;
  const { method, schedule, locationName, postalDeliveryMethodId = "" } = delivery;
  if (!place.methods.includes(method))
    throw new Refusal(400, { message: `${method} is not offered here.` });
  const possible = schedules[method];
  // A schedule must be one that the method allows, and may be missing only if the method allows
  // none: CounterPickup passes without one, InSeatDelivery doesn't.
  if (schedule ? !possible.includes(schedule.type) : possible.length > 0)
    throw refuse(incompatibleSchedule);

  if (method === "InSeatDelivery")
    return { ...delivery, seats: seatsToServe(chain, order, request) };
  if (method === "CustomLocationDelivery" && !locationName)
    throw new Refusal(400, { message: "Which table?" });
  if (method !== "PostalDelivery") return delivery;
  const postalMethod = postalDeliveryMethodsById.get(postalDeliveryMethodId);
  if (!postalMethod) throw refuse(invalidPostalMethod);
  return { ...delivery, deliveryFee: postalMethod.deliveryFee };
};

/** After a change of seats, food goes to the first new seat where food is served. */
export const moveSeatDeliveries = (
  deliveries: ItemDelivery[],
  showtimeId: string,
  seats: OrderSeat[],
) =>
  deliveries.map((delivery) => {
    if (delivery.method !== "InSeatDelivery" || delivery.showtimeId !== showtimeId) return delivery;
    const kept = seats.filter(({ seatId }) => delivery.seats?.some((one) => one.seatId === seatId));
    // Used only if no earlier seat is kept. From A1 and A2 to A2 and A3, food goes to A2; if no
    // new seat is served, the list is empty.
    const others = seats.filter((seat) => isServed(seat)).slice(0, 1);
    return { ...delivery, seats: kept.length > 0 ? kept : others };
  });
