import { observable } from "mobx";
import type { OrderCompletion } from "../sales-api/contract/completed-orders.ts";
import type { ItemPostalDeliveryMethod } from "../sales-api/contract/deliveries.ts";
import type { Film } from "../sales-api/contract/films.ts";
import type { Item } from "../sales-api/contract/items.ts";
import type { Order, OrderCustomer, TicketSource } from "../sales-api/contract/orders.ts";
import type {
  MemberBalancePayment,
  PaymentStatus,
  RedirectPayment,
  WebPaymentMethodType,
} from "../sales-api/contract/payments.ts";
import type { TicketTypeAvailability } from "../sales-api/contract/redemptions.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type {
  Subscription,
  SubscriptionBillingOption,
} from "../sales-api/contract/subscriptions.ts";
import type { TicketType } from "../sales-api/contract/tickets.ts";
import type { InProgressItem } from "./InProgressItem.ts";
import { createMap, createNotLoaded } from "./loadable.ts";
import type { LoadableEntry, LoadableMap, StoreMap } from "./loadable.ts";
import type { Offer, RecordsByOffer } from "./Offer.ts";
import { defaultOrderSelections } from "./OrderSelections.ts";
import type { OrderSelections } from "./OrderSelections.ts";

/** What makes a ticket or food cheaper. */
export type Promotion = Pick<TicketSource, "discountId" | "rewardId">;

/** What a voucher of the order still pays for, according to the response when it was added. */
export interface VoucherRedemptionDetails {
  voucherId: string;
  /** An ISO date-time in UTC. */
  addedAt: string;
  availableRedemptions: number;
}

/** What a ticket redemption card still pays for, according to the response when it was added. */
export interface TicketRedemptionCardRedemptionDetails {
  ticketRedemptionCardId: string;
  addedAt: string;
  /** Undefined if the server's response was lost. */
  ticketTypeAvailabilities?: TicketTypeAvailability[];
}

/**
 * How far the payments on the web are, as last known: pending from when the guest can pay, until the server has
 * decided. Without a status, the server has none of that type.
 */
export type WebPaymentStatuses = Readonly<Partial<Record<WebPaymentMethodType, PaymentStatus>>>;

/** What a guest checks before they pay. */
export const OrderPart = {
  Seats: "Seats",
  Tickets: "Tickets",
  Items: "Items",
  Total: "Total",
  Payments: "Payments",
} as const;
export type OrderPart = keyof typeof OrderPart;

interface OrderState {
  /** The order in progress. */
  order?: Readonly<Order>;
  selections: Readonly<OrderSelections>;
  webPaymentStatuses: WebPaymentStatuses;
  /** What the order can't have, though the server lists it. Missing until there is some. */
  refusedPromotions?: readonly Promotion[];
  /** Those that pay less than when they were made. Missing until there is one. */
  reducedPaymentIds?: readonly string[];
  /** Those whose gift card had no more money. Missing until there is one. */
  emptyCardPaymentIds?: readonly string[];
  orderVoucherRedemptionDetailsById: StoreMap<VoucherRedemptionDetails>;
  orderTicketRedemptionCardRedemptionDetailsById: StoreMap<TicketRedemptionCardRedemptionDetails>;

  completedOrdersById: LoadableMap<Order>;
  /** The oldest first. */
  childCompletedOrderIdsByParentOrderId: LoadableMap<string[]>;

  /**
   * The last cinema, or tables in it, that the guest had an order or choices for. The pages that they
   * are leaving still show its menu.
   */
  formerPlace?: Offer;

  /** What orders in progress and completed ones refer to. */
  filmsById: LoadableMap<Film>;
  /** By the cinema of their order. */
  ticketTypesByOffer: RecordsByOffer<TicketType>;
  itemsByOffer: RecordsByOffer<Item>;
  itemPostalDeliveryMethodsById: LoadableMap<ItemPostalDeliveryMethod>;
  showtimesById: LoadableMap<Showtime>;
  subscriptionsById: LoadableMap<Subscription>;
  subscriptionBillingOptionsById: LoadableMap<SubscriptionBillingOption>;
}

export const createOrderState = (): OrderState => ({
  order: undefined,
  selections: defaultOrderSelections,
  webPaymentStatuses: {},
  refusedPromotions: undefined,
  reducedPaymentIds: undefined,
  emptyCardPaymentIds: undefined,
  orderVoucherRedemptionDetailsById: createMap(),
  orderTicketRedemptionCardRedemptionDetailsById: createMap(),
  completedOrdersById: createMap(),
  childCompletedOrderIdsByParentOrderId: createMap(),
  formerPlace: undefined,
  filmsById: createMap(),
  ticketTypesByOffer: createMap(),
  itemsByOffer: createMap(),
  itemPostalDeliveryMethodsById: createMap(),
  showtimesById: createMap(),
  subscriptionsById: createMap(),
  subscriptionBillingOptionsById: createMap(),
});

/** How an order has ended: with a completion it is paid, else cancelled or expired. */
export interface OrderEnd {
  orderId: string;
  completion?: OrderCompletion;
  /** Although there is no completion: then nobody reads that their time was up, and pays again. */
  mayBePaid?: boolean;
}

interface TemporaryOrderState {
  /** The names of the order actions that are running, each under an id of its own. */
  inProgressActions: StoreMap<string>;
  /** An item is listed once for each copy. */
  inProgressItems: readonly InProgressItem[];
  /** The order as the guest knows it, if the server has sent another one since. */
  knownOrder?: Readonly<Order>;
  /** Where the order turned out to differ from what the guest saw; the page says so. */
  correctedParts: readonly OrderPart[];
  /** Of an order that can still be read. */
  end?: OrderEnd;
  /** Who the order is for, as the server has it. Personal details are never stored on the phone. */
  customer?: OrderCustomer;
  payments: {
    currentRedirectPayment: LoadableEntry<RedirectPayment>;
    maximumMemberBalancePayment?: MemberBalancePayment;
  };
}

export const createTemporaryOrderState = (): TemporaryOrderState => ({
  inProgressActions: createMap(),
  inProgressItems: [],
  knownOrder: undefined,
  correctedParts: [],
  end: undefined,
  customer: undefined,
  payments: observable.object(
    { currentRedirectPayment: createNotLoaded(), maximumMemberBalancePayment: undefined },
    {},
    { deep: false },
  ),
});

/** What the guest has said, whatever they order. Never stored on the phone. */
export interface GuestState {
  /** Who they are, as they have saved it with an order. */
  customer?: OrderCustomer;
  /** What they have typed over that and not saved yet, by the names of the fields. */
  typedDetails: Readonly<Record<string, string | boolean>>;
  hasDeclinedTip: boolean;
  /** All of it ends with this order and the food for its ticket. */
  lastOrderId?: string;
}

export const createGuestState = (): GuestState => ({
  customer: undefined,
  typedDetails: {},
  hasDeclinedTip: false,
  lastOrderId: undefined,
});
