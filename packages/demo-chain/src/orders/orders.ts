import { randomUUID } from "node:crypto";
import type { Order, OrderCustomer } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { noMoney } from "../chain/money.ts";
import { notFound, refuse } from "../chain/operations.ts";
import { isPast, minute, toUtcText } from "../chain/time.ts";

/** How long an order stays open after its creation or last extension. */
const minutesToOrder = 10;

/** An order with its customer and member. Other subjects keep their data under the order's id. */
export interface OrderEntry {
  order: Order;
  customer?: OrderCustomer;
  /** Set if a signed-in member created it. */
  memberId?: string;
}

const entriesOf = perChain(() => new Map<string, OrderEntry>());

const hasTimeLeft = (chain: Chain, { order }: OrderEntry) =>
  order.status === "Completed" || !isPast(chain, order.expiresAt);

/** The order if it is completed, or in progress and not expired. */
export const findOrder = (chain: Chain, orderId: string): OrderEntry | undefined => {
  const entry = entriesOf(chain).get(orderId);
  if (entry && !hasTimeLeft(chain, entry)) {
    entriesOf(chain).delete(orderId);
    return undefined;
  }
  return entry;
};

/** The order in progress; completed, expired and cancelled ones are not found. */
export const orderInProgress = (chain: Chain, orderId: string): OrderEntry => {
  const entry = findOrder(chain, orderId);
  if (entry?.order.status !== "InProgress") throw notFound("order in progress");
  return entry;
};

export const completedOrder = (chain: Chain, orderId: string): OrderEntry => {
  const entry = findOrder(chain, orderId);
  if (entry?.order.status !== "Completed") throw notFound("completed order");
  return entry;
};

const orderExpired = 16300;

/** The completed order, which can be changed only until the visit is over. */
export const currentOrder = (chain: Chain, orderId: string): OrderEntry => {
  const entry = completedOrder(chain, orderId);
  if (isPast(chain, entry.order.expiresAt)) throw refuse(orderExpired);
  return entry;
};

export const allOrders = (chain: Chain) => [...entriesOf(chain).values()];

export const newExpiry = (chain: Chain) => toUtcText(chain.now() + minutesToOrder * minute);

const transactionsOf = perChain(() => ({ last: 100_000 }));

const nextTransactionNumber = (chain: Chain) => String(++transactionsOf(chain).last);

/** Seven characters that a guest can read out at the counter. */
const createBookingId = () => randomUUID().replaceAll("-", "").slice(0, 7).toUpperCase();

/** Creates an order; `own` has the fields that differ from an empty one. */
export const createOrder = (
  chain: Chain,
  {
    mode = "Paid",
    ...own
  }: Pick<Order, "type" | "siteId"> & Partial<Order> & { mode?: Order["booking"]["mode"] },
  memberId?: string,
): OrderEntry => {
  const createdAt = toUtcText(chain.now());
  const order: Order = {
    id: randomUUID(),
    status: "InProgress",
    booking: { id: createBookingId(), mode },
    transaction: { number: nextTransactionNumber(chain), createdAt },
    hasCustomer: false,
    expiresAt: newExpiry(chain),
    createdAt,
    showtimes: [],
    items: [],
    itemDeliveries: [],
    vouchers: [],
    deals: [],
    ticketRedemptionCards: [],
    payments: [],
    totalPrice: noMoney,
    amountSaved: noMoney,
    ...own,
  };
  const entry = { order, memberId };
  entriesOf(chain).set(order.id, entry);
  return entry;
};

/** Cancels an order in progress, and so releases what it held. */
export const cancelOrder = (chain: Chain, orderId: string) =>
  void entriesOf(chain).delete(orderInProgress(chain, orderId).order.id);
