/*
 * Works out which food of a visit has yet to reach the guest, and when its preparation can be
 * started. For the parent order and each child order, the deliveries with a shown method are
 * matched with their item lines and given a status, a display priority and perhaps a start time;
 * completed ones are then dropped and the rest sorted. The prompt is built from that list by
 * picking the active deliveries on hold and joining their time limits. Requesting the preparation
 * needs such a prompt, because its number of deliveries on hold is what a later record is compared
 * with.
 */
import { hasPassed } from "../../records/hasPassed.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import {
  CompletedOrderItemDeliveryPreparationStatus as PreparationStatus,
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import { CollectionStatus } from "../../sales-api/contract/orders.ts";
import type { Order, OrderItemLine } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isOrderFullyRefunded } from "../contents/completedOrders.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { getOrderItemDeliveries } from "../deliveries/itemDeliveryMethods.ts";
import {
  getItemDeliveryAvailableAt,
  getItemDeliveryUnavailableAt,
  isItemDeliveryOnHold,
} from "../deliveries/itemDeliveryPreparation.ts";
import { hasExpiresAtPassed } from "../lifecycle/orderKinds.ts";
import { changeCompletedOrder } from "./changeCompletedOrder.ts";
import { selectCompletedOrderData } from "./completedOrderData.ts";
import type { CompletedOrderData } from "./completedOrderData.ts";

/**
 * Each key must equal its value, because the type of the same name is made from the keys while the
 * functions return the statuses as plain strings.
 */
const CompletedOrderItemDeliveryStatus = {
  Active: "Active",
  Completed: "Completed",
  Expired: "Expired",
  Cancelled: "Cancelled",
  Refunded: "Refunded",
} as const;
type CompletedOrderItemDeliveryStatus = keyof typeof CompletedOrderItemDeliveryStatus;

/** What the guest should know first comes first. */
const displayPriority = {
  Cancelled: 0,
  ReadyForCollection: 1,
  ReadyForDelivery: 2,
  PreparationInProgress: 3,
  Scheduled: 4,
  Expired: 5,
  Refunded: 5,
  Completed: 6,
};

/** A delivery of food, with what the guest is told about it. */
export interface CompletedOrderItemDeliveryDetails {
  /** The one that the food was bought with. */
  order: Order;
  itemDelivery: ItemDelivery;
  itemLines: OrderItemLine[];
  status: CompletedOrderItemDeliveryStatus;
  displayPriority: number;
  /**
   * Set for pickup at a service area if its time is known, and for in-seat delivery in a showtime
   * window if both records are found.
   */
  startsAt?: Date;
}

type Visit = Pick<CompletedOrderData, "order" | "childOrders">;
type DeliveryRecords = Pick<
  CompletedOrderData["relatedData"],
  "showtimes" | "itemShowtimeDeliveryWindows"
>;

const { CounterPickup, ServiceAreaPickup, InSeatDelivery, CustomLocationDelivery } =
  ItemDeliveryMethod;
const shownMethods: readonly ItemDeliveryMethod[] = [
  CounterPickup,
  ServiceAreaPickup,
  InSeatDelivery,
  CustomLocationDelivery,
];

const isInDeliveryWindow = ({ method, schedule }: ItemDelivery) =>
  method === InSeatDelivery && schedule?.type === ItemDeliveryScheduleType.ShowtimeDeliveryWindow;

/**
 * A package line belongs to the delivery as soon as one of its contents does. It comes back whole,
 * so it can also hold contents of another delivery.
 */
const getItemLines = (order: Order, { id }: ItemDelivery) =>
  getOrderItemLines(order).filter(
    ({ type, deliveryId, items }) =>
      deliveryId === id ||
      (type === ItemType.Package && items?.some((content) => content.deliveryId === id)),
  );

/**
 * Expiry counts only for food on hold: once requested, food stays active even if the order has
 * expired. A missing status ends in the default branch and throws, so a delivery that isn't
 * counter pickup needs its preparation data.
 */
const getPreparedStatus = (
  status: PreparationStatus | undefined,
  isExpired: boolean,
): CompletedOrderItemDeliveryStatus => {
  switch (status) {
    case PreparationStatus.OnHold:
      return isExpired ? "Expired" : "Active";
    case PreparationStatus.Requested:
    case PreparationStatus.InProgress:
    case PreparationStatus.Ready:
      return "Active";
    case PreparationStatus.Delivered:
      return "Completed";
    case PreparationStatus.Cancelled:
      return "Cancelled";
    default:
      throw new Error(
        `Cannot get status for unsupported CompletedOrderItemDeliveryPreparationStatus '${status}'.`,
      );
  }
};

/**
 * Counter pickup is judged by its lines, the other methods by their preparation status. With one
 * of two lines collected, the pickup stays active until the order expires.
 */
const getProgress = (
  order: Order,
  { method, preparation }: ItemDelivery,
  itemLines: readonly OrderItemLine[],
): CompletedOrderItemDeliveryStatus => {
  const isExpired = hasExpiresAtPassed(order);
  if (method !== CounterPickup) return getPreparedStatus(preparation?.status, isExpired);
  const isCollected = itemLines.every(
    ({ collectionStatus }) => collectionStatus === CollectionStatus.Collected,
  );
  if (isCollected) return "Completed";
  return isExpired ? "Expired" : "Active";
};

const isRefunded = ({ refundStatus }: OrderItemLine) => refundStatus === RefundStatus.Refunded;

/**
 * Refunded replaces the progress only if there are lines and each of them is refunded; the length
 * check is needed because every() is true for an empty list. A cancelled delivery with two
 * refunded lines stays Cancelled while the order isn't fully refunded, and becomes Refunded once
 * it is.
 */
const getStatus = (
  order: Order,
  delivery: ItemDelivery,
  itemLines: readonly OrderItemLine[],
): CompletedOrderItemDeliveryStatus => {
  const progress = getProgress(order, delivery, itemLines);
  // The cinema may have cancelled and refunded single food: then the guest has to hear why.
  const isOver =
    progress === "Completed" || (progress === "Cancelled" && !isOrderFullyRefunded(order));
  return !isOver && itemLines.length > 0 && itemLines.every(isRefunded) ? "Refunded" : progress;
};

/**
 * Expects an active delivery. Food on hold has no case of its own: unless it is for counter
 * pickup, it ends up as PreparationInProgress.
 */
const getActivePriority = (delivery: ItemDelivery): keyof typeof displayPriority => {
  const { method, preparation } = delivery;
  if (method === CounterPickup) return "ReadyForCollection";
  if (preparation?.status === PreparationStatus.Ready)
    return method === ServiceAreaPickup ? "ReadyForCollection" : "ReadyForDelivery";
  return preparation?.status === PreparationStatus.Requested && isInDeliveryWindow(delivery)
    ? "Scheduled"
    : "PreparationInProgress";
};

/**
 * For a delivery window, its minutes are added to the start of the showtime: 20:00 and 15 minutes
 * give 20:15. If either record isn't found there is no start, but the delivery is still listed.
 */
const getStart = (delivery: ItemDelivery, records: DeliveryRecords) => {
  if (delivery.method === ServiceAreaPickup) return getItemDeliveryAvailableAt(delivery);
  if (!isInDeliveryWindow(delivery)) return undefined;
  const showtime = records.showtimes.getOptional(delivery.showtimeId ?? "");
  const window = records.itemShowtimeDeliveryWindows.getOptional(
    delivery.schedule?.showtimeDeliveryWindowId ?? "",
  );
  return showtime && window
    ? new Date(Date.parse(showtime.schedule.startsAt) + window.minutes * 60_000)
    : undefined;
};

/**
 * The start time decides only between equal priorities, where the difference is 0 and the right
 * side of || is used. It needs both times; otherwise the result is 0, which prefers neither.
 */
const compare = (
  one: CompletedOrderItemDeliveryDetails,
  other: CompletedOrderItemDeliveryDetails,
) =>
  one.displayPriority - other.displayPriority ||
  (one.startsAt && other.startsAt ? one.startsAt.getTime() - other.startsAt.getTime() : 0);

/** The food of a visit that the guest hasn't got yet, the most urgent first. */
export const getCompletedOrderItemDeliveries = (
  { order: parentOrder, childOrders }: Visit,
  records: DeliveryRecords,
): CompletedOrderItemDeliveryDetails[] =>
  [parentOrder, ...childOrders]
    .flatMap((order) =>
      getOrderItemDeliveries(order)
        .filter(({ method }) => shownMethods.includes(method))
        .map((itemDelivery) => {
          const itemLines = getItemLines(order, itemDelivery);
          const status = getStatus(order, itemDelivery, itemLines);
          // Active is split further by how near the food is: an active counter pickup becomes
          // ReadyForCollection, with priority 1. The other statuses are keys of displayPriority
          // themselves, so Expired gives 5.
          const priority = status === "Active" ? getActivePriority(itemDelivery) : status;
          return {
            order,
            itemDelivery,
            itemLines,
            status,
            displayPriority: displayPriority[priority],
            startsAt: getStart(itemDelivery, records),
          };
        }),
    )
    .filter(({ status }) => status !== "Completed")
    .toSorted(compare);

export interface ItemPreparationPrompt {
  /** What waits for the guest. */
  onHold: CompletedOrderItemDeliveryDetails[];
  /**
   * The earliest start among the food on hold.
   */
  availableAt: Date;
  /** From when the kitchen no longer takes any of it. */
  unavailableAt?: Date;
  status: "tooEarly" | "startable" | "tooLate";
}

const toTime = (date: Date) => date.getTime();

/** Asks the guest when to prepare the food that is on hold. None if there is no such food, or no time for it. */
export const getItemPreparationPrompt = (
  deliveries: readonly CompletedOrderItemDeliveryDetails[],
): ItemPreparationPrompt | undefined => {
  // The status matters as well as the hold, since food on hold in an expired order is Expired and
  // can't be asked about.
  const onHold = deliveries.filter(
    ({ status, itemDelivery }) => status === "Active" && isItemDeliveryOnHold(itemDelivery),
  );
  const starts = onHold.flatMap(
    ({ itemDelivery }) => getItemDeliveryAvailableAt(itemDelivery) ?? [],
  );
  // Math.min() without values gives Infinity, which would make an invalid date below.
  if (starts.length === 0) return undefined;
  const ends = onHold.flatMap(
    ({ itemDelivery }) => getItemDeliveryUnavailableAt(itemDelivery) ?? [],
  );
  const availableAt = new Date(Math.min(...starts.map(toTime)));
  // The latest end counts, so ends of 19:00 and 19:30 give 19:30. A single delivery without an end
  // leaves the whole prompt without one.
  const unavailableAt =
    ends.length === onHold.length ? new Date(Math.max(...ends.map(toTime))) : undefined;
  // Only a first answer: both times can have passed, and then tooLate wins below.
  const startableStatus = hasPassed(availableAt) ? "startable" : "tooEarly";
  return {
    onHold,
    availableAt,
    unavailableAt,
    status: hasPassed(unavailableAt) ? "tooLate" : startableStatus,
  };
};

/**
 * Counts along the same path that built the prompt, so that the two numbers can be compared. For a
 * prompt with two deliveries on hold, the check in requestItemPreparation is met by a record that
 * has one or none left.
 */
const countOnHold = (record: CompletedOrderRecord) => {
  const visit = selectCompletedOrderData(record);
  const deliveries = getCompletedOrderItemDeliveries(visit, visit.relatedData);
  return getItemPreparationPrompt(deliveries)?.onHold.length ?? 0;
};

/** Starts the preparation of all food of a visit. Returns the completed order as it is then. */
export const requestItemPreparation = (orderId: string, { onHold }: ItemPreparationPrompt) =>
  changeCompletedOrder(
    orderId,
    () =>
      ulkapiClient.instance.v1.orders.completed.setItemDeliveriesAsRequested(orderId, {
        includeChildOrders: true,
      }),
    (record) => countOnHold(record) < onHold.length,
  );
