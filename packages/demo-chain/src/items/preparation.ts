import type {
  CompletedOrderItemDeliveryPreparationStatus,
  ItemDelivery,
  ItemDeliveryMethod,
  ItemServiceArea,
  ItemShowtimeDeliveryWindow,
  Order,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import { text } from "../chain/texts.ts";
import { minute, toUtcText } from "../chain/time.ts";
import { findOrder } from "../orders/orders.ts";
import { sources } from "./goods.ts";

const preparationUnavailable = 16103;

/** Where guests pick up their food: at the bar if they ordered there, else in the foyer. */
export const serviceAreasById = new Map<string, ItemServiceArea>([
  ["foyer", { id: "foyer", name: text("Foyer", "Foyer") }],
  ["bar", { id: "bar", name: text("Bar", "Bar") }],
]);

const areaOf = ({ siteOrderLocationId = "" }: Order) =>
  serviceAreasById.has(siteOrderLocationId) ? siteOrderLocationId : "foyer";

/** When food can come to the seats, besides as soon as it is ready. */
export const deliveryWindowsById = new Map<string, ItemShowtimeDeliveryWindow>([
  ["film-begins", { id: "film-begins", minutes: 20 }],
  ["one-hour-in", { id: "one-hour-in", minutes: 60 }],
]);

const minutesToPrepare = 8;

/** The status of a delivery, by minutes since its preparation started. */
const steps: [minutes: number, CompletedOrderItemDeliveryPreparationStatus][] = [
  [0, "Requested"],
  [1, "InProgress"],
  [minutesToPrepare, "Ready"],
  [20, "Delivered"],
];

/** When preparation starts, in milliseconds, by order and delivery. */
const beginningsOf = perChain(() => new Map<string, number>());
const keyOf = (order: Order, { id }: ItemDelivery) => `${order.id} ${id}`;

/** A guest who adds food to an order sits in the showtime of that order. */
const scheduleOf = (chain: Chain, { showtimes, parentOrderId = "" }: Order, id?: string) => {
  const parentShowtimes = findOrder(chain, parentOrderId)?.order.showtimes ?? [];
  const showtimeId = id ?? [...showtimes, ...parentShowtimes][0]?.showtimeId;
  return showtimeId ? findShowtime(chain, showtimeId)?.schedule : undefined;
};

/** The lines that a delivery brings, also as a part of a package. */
export const linesIn = ({ items }: Pick<Order, "items">, { id }: Pick<ItemDelivery, "id">) =>
  items.filter(
    (line) => line.deliveryId === id || line.items?.some(({ deliveryId }) => deliveryId === id),
  );

/** The delivery with its current status. */
export const deliveryNow = (chain: Chain, order: Order, delivery: ItemDelivery): ItemDelivery => {
  const { preparation } = delivery;
  if (!preparation) return delivery;
  const begins = beginningsOf(chain).get(keyOf(order, delivery));
  const reached = steps.findLast(([minutes]) => begins && begins + minutes * minute <= chain.now());
  const status = begins === undefined ? "OnHold" : (reached?.[1] ?? "Requested");
  const isRefunded = linesIn(order, delivery).every((line) => line.refundStatus === "Refunded");
  return {
    ...delivery,
    preparation: { ...preparation, status: isRefunded ? "Cancelled" : status },
  };
};

const deliveriesNow = (chain: Chain, order: Order) =>
  order.itemDeliveries.map((delivery) => deliveryNow(chain, order, delivery));

const preparedMethods: ItemDeliveryMethod[] = sources.kitchen;

/** Whether the kitchen prepares the delivery. */
export const isPrepared = ({ method }: ItemDelivery) => preparedMethods.includes(method);

/** When preparation starts without a request: in time for a delivery window, else at once. */
const plannedBeginning = (chain: Chain, { schedule }: ItemDelivery, startsAt = "") => {
  if (schedule?.type === "OnRequest") return undefined;
  const window = deliveryWindowsById.get(schedule?.showtimeDeliveryWindowId ?? "");
  return window ? Date.parse(startsAt) + (window.minutes - minutesToPrepare) * minute : chain.now();
};

/** Schedules the preparation of an order that has just been completed. */
export const startPreparation = (chain: Chain, order: Order): ItemDelivery[] => {
  const itemDeliveries = order.itemDeliveries.map((delivery): ItemDelivery => {
    if (!isPrepared(delivery)) return delivery;
    const showtime = scheduleOf(chain, order, delivery.showtimeId);
    const begins = plannedBeginning(chain, delivery, showtime?.startsAt);
    if (begins !== undefined) beginningsOf(chain).set(keyOf(order, delivery), begins);

    const served = showtime?.inSeatItemDelivery;
    const now = toUtcText(chain.now());
    const isPickup = delivery.method === "ServiceAreaPickup";
    return {
      ...delivery,
      serviceAreaIds: isPickup ? [areaOf(order)] : undefined,
      preparation: {
        status: "OnHold",
        availableAt: begins === undefined ? (served?.startsAt ?? now) : now,
        unavailableAt: delivery.method === "InSeatDelivery" ? served?.endsAt : undefined,
        pickupNumber: isPickup ? order.transaction.number.slice(-3) : undefined,
      },
    };
  });
  return deliveriesNow(chain, { ...order, itemDeliveries });
};

/** The guest has arrived: starts preparing all deliveries that are on hold. */
export const requestPreparation = (chain: Chain, order: Order): ItemDelivery[] => {
  const now = chain.now();
  const waiting = deliveriesNow(chain, order).filter((one) => one.preparation?.status === "OnHold");
  const ready = waiting.filter(
    ({ preparation: { availableAt = "", unavailableAt } = {} }) =>
      Date.parse(availableAt) <= now && (!unavailableAt || now <= Date.parse(unavailableAt)),
  );
  if (waiting.length > 0 && ready.length === 0) throw refuse(preparationUnavailable);
  for (const delivery of ready) beginningsOf(chain).set(keyOf(order, delivery), now);
  return deliveriesNow(chain, order);
};
