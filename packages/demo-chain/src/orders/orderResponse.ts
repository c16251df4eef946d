/*
 * Keeps an order's amounts consistent and builds the response around it. Changes go through
 * saveOrder, which merges them into the order, recalculates the totals and shrinks payments that
 * have become too large, then stores the result on the entry. The response joins that order with
 * the films, showtimes, items and other records its ids refer to. Prices are added up from the
 * order's own lines, so these must be right before saving.
 */
import type {
  Order,
  OrderPayment,
  OrderRelatedData,
  OrderResponse,
  RefundStatus,
} from "ulk-domain/sales-api/contract";
import { filmsOf, ratingsById, screensOf, sitesOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { byId } from "../chain/byId.ts";
import type { Chain } from "../chain/chain.ts";
import { minus, price, total } from "../chain/money.ts";
import { pick } from "../chain/pick.ts";
import { menuAt, postalDeliveryMethodsById } from "../items/menu.ts";
import { balanceTypesById, billingOptionOf, subscriptionsById } from "../members/memberships.ts";
import { ticketTypesById } from "../tickets/ticketTypes.ts";
import type { OrderEntry } from "./orders.ts";

/** As the order's cinema sells them. */
const itemsIn = ({ siteId, showtimes, items }: Order) =>
  pick(menuAt(siteId).items, [
    ...showtimes
      .flatMap(({ tickets }) => tickets)
      .flatMap((line) => (line.items ?? []).map((one) => one.itemId)),
    ...items.flatMap((line) => [
      line.itemId,
      line.parentSalesItemId,
      ...(line.modifierGroups ?? []).flatMap((group) => group.modifiers.map((one) => one.itemId)),
      ...(line.items ?? []).map((one) => one.itemId),
    ]),
  ]);

/**
 * Accepts several orders at once, possibly of different sites, and merges what they refer to into
 * one set of lists.
 */
export const relatedToOrders = (chain: Chain, orders: Order[]): OrderRelatedData => {
  const tickets = orders.flatMap((order) => order.showtimes.flatMap((one) => one.tickets));
  // Several orders can be for the same showtime; the set makes it appear once.
  const showtimeIds = new Set(
    orders.flatMap((order) => order.showtimes.map((one) => one.showtimeId)),
  );
  const showtimes = [...showtimeIds].flatMap((id) => findShowtime(chain, id) ?? []);
  const films = pick(
    filmsOf(chain),
    showtimes.map((showtime) => showtime.filmId),
  );
  // There is room for one subscription, so the first order that has one supplies it. The balance
  // type at the end is likewise the first one found among the payments.
  const { subscriptionId } = orders.find((order) => order.subscription)?.subscription ?? {};
  return {
    subscription: subscriptionsById.get(subscriptionId ?? ""),
    subscriptionBillingOption: subscriptionId ? billingOptionOf(subscriptionId) : undefined,
    films,
    ticketTypes: pick(
      ticketTypesById,
      tickets.flatMap((line) => [
        line.ticketTypeId,
        ...(line.tickets ?? []).map((one) => one.ticketTypeId),
      ]),
    ),
    items: [...byId(orders.flatMap(itemsIn)).values()],
    itemPostalDeliveryMethods: pick(
      postalDeliveryMethodsById,
      orders.flatMap((order) => order.itemDeliveries.map((one) => one.postalDeliveryMethodId)),
    ),
    showtimes,
    sites: pick(
      sitesOf(chain),
      orders.map((order) => order.siteId),
    ),
    screens: pick(
      screensOf(chain),
      showtimes.map((showtime) => showtime.screenId),
    ),
    censorRatings: pick(
      ratingsById,
      films.map((film) => film.censorRatingId),
    ),
    balanceType: pick(
      balanceTypesById,
      orders.flatMap((order) => order.payments.map((payment) => payment.balanceTypeId)),
    )[0],
  };
};

/** When an order gets cheaper, less is taken from its gift cards and member balance. */
const fitPayments = (payments: OrderPayment[], due: number): OrderPayment[] => {
  const canShrink = ({ type }: OrderPayment) => type === "GiftCard" || type === "MemberBalance";
  // Payments of other types keep their full value, so they are subtracted first; the shrinkable
  // ones share what is left. With 30 due and 10 paid by another type, 20 remains for them.
  let left = payments
    .filter((one) => !canShrink(one))
    .reduce((sum, one) => minus(sum, one.value), due);
  // Earlier payments are served first. If 20 is left for a gift card of 15 and a member balance of
  // 10, the gift card keeps 15 and the balance drops to 5.
  return payments.map((payment) => {
    if (!canShrink(payment)) return payment;
    // What is left can be negative when the other payments exceed the amount due; the lower bound
    // turns that into 0 instead of a negative payment.
    const value = Math.max(0, Math.min(payment.value, left));
    left = minus(left, value);
    // Besides keeping unchanged payments as they are, this catches a payment of 0, which would
    // otherwise be the divisor below.
    if (value === payment.value) return payment;
    // Units shrink in proportion and are rounded up: 25 units worth 10, cut to 5, become 13. A
    // payment without units stays without them.
    return {
      ...payment,
      value,
      units: payment.units && Math.ceil((payment.units * value) / payment.value),
    };
  });
};

/**
 * A line that has no refund status counts as kept.
 */
const isKept = ({ refundStatus }: { refundStatus?: RefundStatus }) => refundStatus !== "Refunded";

/**
 * Recalculates the order's totals, without what was refunded: no price comes from the guest's request.
 * Booking fees stay with the chain.
 */
const withTotals = (order: Order): Order => {
  const tickets = order.showtimes.flatMap((showtime) => showtime.tickets);
  const lines = [...tickets, ...order.items].filter(isKept);
  // Sums over all tickets rather than the kept lines, so a refunded ticket drops out of the price
  // while its fee stays in.
  const bookingFee = total(...tickets.map((ticket) => ticket.bookingFee?.amount));
  const totalPrice = total(
    ...lines.map((line) => line.price),
    bookingFee,
    order.tip && isKept(order.tip) ? order.tip.amount : undefined,
    order.totalItemDeliveryFee,
    order.subscription?.price,
  );
  // Payments of a completed order are left alone, so a refund lowers the total but not the record
  // of what was paid.
  return {
    ...order,
    booking: { ...order.booking, totalBookingFee: bookingFee, originalBookingFee: bookingFee },
    totalPrice,
    payments:
      order.status === "Completed"
        ? order.payments
        : fitPayments(order.payments, totalPrice.valueIncludingTax),
    amountSaved: total(...lines.map((line) => line.amountSaved)),
  };
};

export const orderResponse = (chain: Chain, { order }: OrderEntry): OrderResponse => ({
  order,
  relatedData: relatedToOrders(chain, [order]),
});

/** Saves the changed order and returns the response with all of it. */
export const saveOrder = (chain: Chain, entry: OrderEntry, changes: Partial<Order>) => {
  // The merge is shallow: a changed list must be passed in full, since it replaces the old one.
  // The entry gets a new order object, so a reference taken before saving still shows the old
  // state.
  entry.order = withTotals({ ...entry.order, ...changes });
  return orderResponse(chain, entry);
};

/** What is left to pay. */
export const outstandingAmount = ({ payments, totalPrice }: Order) =>
  minus(
    totalPrice.valueIncludingTax,
    total(...payments.map((payment) => price(payment.value))).valueIncludingTax,
  );
