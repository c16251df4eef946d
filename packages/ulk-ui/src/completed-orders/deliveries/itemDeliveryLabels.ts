/*
 * Chooses the heading and the message on the card of a delivery. The tables map a method and its
 * preparation status to the keys of display texts, two functions add the cases that the tables
 * cannot express, and `getItemDeliveryLabels` finally looks the keys up in the texts it is given.
 * A combination without a key yields undefined instead of a text.
 */
import type { CompletedOrderItemDeliveryDetails } from "ulk-domain/order/completion";
import type {
  CompletedOrderItemDeliveryPreparationStatus,
  ItemDeliveryMethod,
} from "ulk-domain/sales-api/contract";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

type Texts = CompletedOrderProps["displayText"];
/**
 * Limits the tables to keys that exist in the display texts, so a misspelt one fails the type
 * check. The refund label is listed separately because it lacks the common prefix.
 */
type TextKey = keyof Texts & (`itemDelivery${string}` | "orderStatusRefundedLabel");

const headings: Partial<Record<ItemDeliveryMethod, TextKey>> = {
  CounterPickup: "itemDeliveryCounterPickupHeading",
  ServiceAreaPickup: "itemDeliveryServiceAreaPickupHeading",
  InSeatDelivery: "itemDeliveryInSeatDeliveryHeading",
  CustomLocationDelivery: "itemDeliveryCustomLocationDeliveryHeading",
};

type Progress = Partial<Record<CompletedOrderItemDeliveryPreparationStatus, TextKey>>;

/**
 * Gaps are allowed here. `CounterPickup` has the same message at every stage, which
 * `getMessageKey` returns directly, and `CustomLocationDelivery` has none for `OnHold`, so that
 * card shows only its heading.
 */
const messages: Partial<Record<ItemDeliveryMethod, Progress>> = {
  ServiceAreaPickup: {
    OnHold: "itemDeliveryServiceAreaPickupOnHoldMessage",
    Requested: "itemDeliveryServiceAreaPickupRequestedMessage",
    InProgress: "itemDeliveryServiceAreaPickupInProgressMessage",
    Ready: "itemDeliveryServiceAreaPickupReadyMessage",
  },
  InSeatDelivery: {
    OnHold: "itemDeliveryInSeatDeliveryOnHoldMessage",
    Requested: "itemDeliveryInSeatDeliveryRequestedMessage",
    InProgress: "itemDeliveryInSeatDeliveryInProgressMessage",
    Ready: "itemDeliveryInSeatDeliveryReadyMessage",
  },
  CustomLocationDelivery: {
    Requested: "itemDeliveryCustomLocationDeliveryRequestedMessage",
    InProgress: "itemDeliveryCustomLocationDeliveryInProgressMessage",
    Ready: "itemDeliveryCustomLocationDeliveryReadyMessage",
  },
};

const getHeadingKey = (
  { status, itemDelivery }: CompletedOrderItemDeliveryDetails,
  hasServiceArea: boolean,
) => {
  // The status of the delivery outranks its method: cancelled food is headed as cancelled, whether
  // it was to be picked up or brought to a seat.
  if (status === "Cancelled") return "itemDeliveryCancelledHeading";
  if (status === "Expired") return "itemDeliveryExpiredHeading";
  if (status === "Refunded") return "orderStatusRefundedLabel";
  // The format has a place for the name of the service area, so it is used only if the caller has
  // one. Otherwise the plain heading from the table serves.
  return hasServiceArea && itemDelivery.method === "ServiceAreaPickup"
    ? "itemDeliveryServiceAreaPickupHeadingFormat"
    : headings[itemDelivery.method];
};

const getMessageKey = ({ status, itemDelivery, startsAt }: CompletedOrderItemDeliveryDetails) => {
  const { method, preparation } = itemDelivery;
  if (status === "Cancelled") return "itemDeliveryCancelledMessage";
  if (status === "Expired") return "itemDeliveryExpiredMessage";
  if (status === "Refunded") return undefined;
  // Stands before any use of `preparation`, so food from the counter has its message even when no
  // preparation is known.
  if (method === "CounterPickup") return "itemDeliveryCounterPickupMessage";
  // The delivery window can only be named if its start is known. Without `startsAt`, a requested
  // delivery to a seat falls through to the table and gets
  // `itemDeliveryInSeatDeliveryRequestedMessage`.
  if (method === "InSeatDelivery" && preparation?.status === "Requested" && startsAt)
    return "itemDeliveryInSeatDeliveryRequestedShowtimeDeliveryWindowMessageFormat";
  return preparation && messages[method]?.[preparation.status];
};

/** Templates with `serviceAreaName` and `deliveryWindowStartsAt`. */
export const getItemDeliveryLabels = (
  details: CompletedOrderItemDeliveryDetails,
  texts: Texts,
  hasServiceArea: boolean,
) => {
  const headingKey = getHeadingKey(details, hasServiceArea);
  const messageKey = getMessageKey(details);
  return {
    heading: headingKey && texts[headingKey],
    message: messageKey && texts[messageKey],
  };
};
