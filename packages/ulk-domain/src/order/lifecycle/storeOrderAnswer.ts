import { runInAction } from "mobx";
import { getShowtimeLoadable } from "../../browsing/showtimes.ts";
import type { Order, OrderResponse } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { mergeOrderRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

/** The cinema may have moved a showtime since it was loaded, and every page says when it begins. */
const followSchedules = (showtimes: readonly Showtime[] = []) => {
  for (const { id, schedule } of showtimes) {
    const entry = getShowtimeLoadable(id);
    const known = entry?.payload;
    if (known && known.schedule.startsAt !== schedule.startsAt)
      entry.change({ payload: { ...known, schedule } });
  }
};

/** While other seats are chosen, an order has no tickets: the server lowers its payments then, and leaves them so. */
const findReducedPayments = (former: Readonly<Order> | undefined, { payments }: Order) =>
  (payments ?? []).flatMap(({ id, value }) =>
    former?.payments?.some((payment) => payment.id === id && payment.value > value) ? id : [],
  );

/**
 * Stores an order with its related records, in one change. A late request may have undone what the guest has chosen, so
 * the order that they know is kept until `correctOrder` has compared the two.
 */
export const storeOrderAnswer = ({ order, relatedData }: OrderResponse) =>
  runInAction(() => {
    const { data } = stores.order;
    const known = stores.orderTemporary.data.knownOrder ?? data.order;
    stores.orderTemporary.data.knownOrder = known?.id === order.id ? known : undefined;
    const reduced = findReducedPayments(data.order, order);
    if (reduced.length > 0)
      data.reducedPaymentIds = [...(data.reducedPaymentIds ?? []), ...reduced];
    data.order = order;
    mergeOrderRelatedData(relatedData, order, getCacheDuration("orders"));
    followSchedules(relatedData.showtimes);
  });

/** What the guest has just changed is no surprise. To be called with the fields that it replaces, besides the price. */
export const markAsKnown = (...fields: (keyof Order)[]) => {
  const { order } = stores.order.data;
  const { data } = stores.orderTemporary;
  if (!order || !data.knownOrder) return;
  const changed = [...fields, "totalPrice", "payments"] as const;
  const known: Partial<Order> = Object.fromEntries(changed.map((field) => [field, order[field]]));
  data.knownOrder = { ...data.knownOrder, ...known };
};
