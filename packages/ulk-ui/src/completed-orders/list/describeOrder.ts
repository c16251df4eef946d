/*
 * Derives the texts, first visit and price that describe a completed order in a list. The
 * functions are pure: related films, sites and subscriptions are looked up by id in the data
 * passed in, and texts come from the caller. getFirstVisit comes first, as getHeadingWithoutFilm
 * is meant for orders where it finds nothing. The total covers the parent order and its child
 * orders.
 */
import type { CompletedOrderListGroup } from "ulk-domain/order/completion";
import { isStandardOrder, isSubscriptionOrder } from "ulk-domain/order/lifecycle";
import { sumMonetaryValues } from "ulk-domain/money";
import type { Order } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import type {
  CompletedOrderListData,
  CompletedOrderListProps,
} from "./CompletedOrderList.defaults.ts";

type RelatedData = CompletedOrderListData["relatedData"];
type Texts = CompletedOrderListProps["displayText"];

/** The order's first showtime, with its film. */
export const getFirstVisit = (order: Order, { showtimes, films }: RelatedData) => {
  // Other kinds of order, and a missing or empty list of showtimes, all end as undefined. Of
  // several showtimes only the first counts.
  const orderShowtime = isStandardOrder(order) ? order.showtimes?.[0] : undefined;
  if (!orderShowtime) return undefined;
  const showtime = showtimes.get(orderShowtime.showtimeId);
  return { orderShowtime, showtime, film: films.get(showtime.filmId) };
};
/**
 * The result without its undefined case, for code that has already checked that there is a visit.
 */
export type Visit = NonNullable<ReturnType<typeof getFirstVisit>>;

/** What the order is for, if not for a film. */
export const getHeadingWithoutFilm = (order: Order, texts: Texts) => {
  // Showtimes aren't checked here: a standard order with a film would get this heading, too.
  if (isStandardOrder(order)) return texts.itemOnlyOrderHeading;
  return isSubscriptionOrder(order) ? texts.subscriptionOrderHeading : texts.giftShopOrderHeading;
};

/** The cinema, or the subscription. */
export const getDetailsHeading = (order: Order, relatedData: RelatedData, i18n: I18nFormatter) => {
  if (isStandardOrder(order)) return i18n.translatable(relatedData.sites.get(order.siteId).name);
  const { subscriptionId } = order.subscription ?? {};
  // An order that is neither standard nor has a subscription id gets no heading from here.
  return subscriptionId && i18n.translatable(relatedData.subscriptions.get(subscriptionId).name);
};

/** With what was added to the order. */
export const getTotalPrice = ({ parentOrder, childOrders }: CompletedOrderListGroup) =>
  sumMonetaryValues(...[parentOrder, ...childOrders].map(({ totalPrice }) => totalPrice));
