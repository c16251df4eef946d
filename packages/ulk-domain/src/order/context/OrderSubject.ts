import { getSite } from "../../browsing/sites.ts";
import {
  getCurrentShowtimeForScreen,
  getInSeatDeliveryShowtimeForScreen,
} from "../../browsing/screenShowtimes.ts";
import { getShowtime } from "../../browsing/showtimes.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { getCompletedOrder } from "../contents/completedOrders.ts";
import { getInSeatItemDelivery } from "../deliveries/itemDeliveryMethods.ts";
import { isCompletedStandardOrder } from "../lifecycle/orderKinds.ts";

/** What an order is for: a showtime, food at a cinema, or food added to a completed order. */
export interface OrderSubject {
  showtimeId?: string;
  siteId?: string;
  siteOrderLocationId?: string;
  /** The auditorium in which the guest sits. */
  screenId?: string;
  parentOrderId?: string;
}

/** The completed order that food is added to; undefined until it is loaded. */
export const getSubjectParentOrder = ({ parentOrderId }: OrderSubject) => {
  const order = parentOrderId ? getCompletedOrder(parentOrderId) : undefined;
  return order && isCompletedStandardOrder(order) ? order : undefined;
};

/** The showtime that a completed order was for, or whose guests get its food. */
export const getParentShowtimeId = (order: Order) =>
  order.showtimes?.[0]?.showtimeId ?? getInSeatItemDelivery(order)?.showtimeId;

/** The showtime that the order is for, or during which its food is eaten. */
export const getSubjectShowtime = (subject: OrderSubject) => {
  const { showtimeId, screenId } = subject;
  if (showtimeId) return getShowtime(showtimeId);
  if (screenId)
    return getInSeatDeliveryShowtimeForScreen(screenId) ?? getCurrentShowtimeForScreen(screenId);
  const parentOrder = getSubjectParentOrder(subject);
  return parentOrder && getShowtime(getParentShowtimeId(parentOrder) ?? "");
};

export const getSubjectSite = (subject: OrderSubject) =>
  getSite(subject.siteId ?? getSubjectShowtime(subject)?.siteId ?? "");

/** What has to be known of a subject before an order can be made for it. */
export const isSubjectLoaded = (subject: OrderSubject) => {
  const { showtimeId, screenId, parentOrderId } = subject;
  if (parentOrderId) return getSubjectParentOrder(subject) !== undefined;
  return (showtimeId || screenId ? getSubjectShowtime : getSubjectSite)(subject) !== undefined;
};
