/*
 * Models an order from its first request to its state after the purchase. Requests carry ids and
 * choices, while the server answers with the whole Order, including the prices it calculated, so a
 * client replaces its copy instead of patching it. Lines refer to films, items, ticket types and
 * other records by id, and OrderRelatedData supplies those records. Ticket and item lines share
 * one set of fields for collection and refund, and ticket lines share the fields for their means
 * of purchase with the request that sets them.
 */
import type { ItemDelivery, ItemDeliveryRequest, ItemPostalDeliveryMethod } from "./deliveries.ts";
import type { CensorRating, Film } from "./films.ts";
import type { Item, ItemType } from "./items.ts";
import type { BalanceType } from "./members.ts";
import type { OrderPayment } from "./payments.ts";
import type { OrderVoucher, TicketRedemptionCard } from "./redemptions.ts";
import type { OrderRefundAvailability, RefundAvailability, RefundStatus } from "./refunds.ts";
import type { OrderSeat, Screen } from "./seats.ts";
import type { BookingMode, MonetaryValue, PersonName } from "./shared.ts";
import type { Showtime } from "./showtimes.ts";
import type { Site } from "./sites.ts";
import type {
  Subscription,
  SubscriptionAction,
  SubscriptionBillingOption,
} from "./subscriptions.ts";
import type { SurveyStatus } from "./surveys.ts";
import type { TicketKind, TicketType } from "./tickets.ts";

export const OrderType = {
  Standard: "Standard",
  GiftShop: "GiftShop",
  Subscription: "Subscription",
} as const;
export type OrderType = keyof typeof OrderType;

export const OrderStatus = {
  InProgress: "InProgress",
  Completed: "Completed",
} as const;
export type OrderStatus = keyof typeof OrderStatus;

export const CollectionStatus = {
  NotCollected: "NotCollected",
  Collected: "Collected",
} as const;
export type CollectionStatus = keyof typeof CollectionStatus;

export const AdmissionStatus = {
  NotAdmitted: "NotAdmitted",
  Admitted: "Admitted",
} as const;
export type AdmissionStatus = keyof typeof AdmissionStatus;

/**
 * NotApplicable is a value of its own because unavailableReason is required in seatSwapStatus,
 * even when isAvailable is true.
 */
export const SeatSwapUnavailableReason = {
  NotApplicable: "NotApplicable",
  NotEnabled: "NotEnabled",
  UnallocatedSeating: "UnallocatedSeating",
  NoSeats: "NoSeats",
  PackageTickets: "PackageTickets",
  InSeatDeliveryItems: "InSeatDeliveryItems",
  OrderNotCompleted: "OrderNotCompleted",
  OrderRefunded: "OrderRefunded",
  UnpaidBooking: "UnpaidBooking",
  ShowtimeEnded: "ShowtimeEnded",
} as const;
export type SeatSwapUnavailableReason = keyof typeof SeatSwapUnavailableReason;

export interface Order {
  id: string;
  type: OrderType;
  status: OrderStatus;
  siteId: string;
  siteOrderLocationId?: string;
  booking: {
    id: string;
    mode: BookingMode;
    totalBookingFee?: MonetaryValue;
    /** The fee before any refund. */
    originalBookingFee?: MonetaryValue;
  };
  transaction: { number: string; createdAt?: string };
  /**
   * Only a flag: the order itself doesn't carry the name, email or addresses of OrderCustomer.
   */
  hasCustomer: boolean;
  /** Of an order in progress: when the server cancels it. Of a completed one: when it is over. */
  expiresAt: string;
  createdAt: string;
  /** Set on orders that add food to a completed one. */
  parentOrderId?: string;
  showtimes: OrderShowtime[];
  items: OrderItemLine[];
  itemDeliveries: ItemDelivery[];
  totalItemDeliveryFee?: MonetaryValue;
  vouchers: OrderVoucher[];
  /**
   * A deal points to its voucher through voucherId, and ticket and item lines point to the deal
   * through dealId, so a line's voucher is found in two steps.
   */
  deals: { id: string; voucherId: string }[];
  ticketRedemptionCards: TicketRedemptionCard[];
  payments: OrderPayment[];
  tip?: { amount: MonetaryValue; refundStatus?: RefundStatus };
  subscription?: OrderSubscription;
  totalPrice: MonetaryValue;
  /**
   * Optional, so treat a missing value as unknown or nothing refunded and don't subtract it from
   * totalPrice unchecked.
   */
  totalRefunded?: MonetaryValue;
  amountSaved: MonetaryValue;
  refundAvailability?: OrderRefundAvailability;
  surveyStatus?: SurveyStatus;
}

export interface OrderSubscription {
  action: SubscriptionAction;
  subscriptionId: string;
  subscriptionBillingOptionId: string;
  price: MonetaryValue;
  voucherId?: string;
}

export interface OrderShowtime {
  showtimeId: string;
  /**
   * No field ties a seat to a ticket line: the two lists stand side by side, and code must not
   * read a seat from a ticket.
   */
  seats: OrderSeat[];
  tickets: OrderTicketLine[];
  /**
   * Test isAvailable before reading the reason, which is present in both cases.
   */
  seatSwapStatus?: { isAvailable: boolean; unavailableReason: SeatSwapUnavailableReason };
}

/** What happens to a line after the purchase. */
interface LineState {
  collectionStatus: CollectionStatus;
  refundStatus: RefundStatus;
  refundAvailability: RefundAvailability;
}

/** What a ticket is bought with; at most one is set, apart from a deal. */
export interface TicketSource {
  rewardId?: string;
  voucherId?: string;
  ticketRedemptionCardId?: string;
  discountId?: string;
}

/**
 * For a package, admission is also tracked per contained ticket in tickets, so a check of the
 * line's own optional admissionStatus doesn't cover the contents.
 */
export interface OrderTicketLine extends LineState, TicketSource {
  id: string;
  ticketTypeId: string;
  type: TicketKind;
  /** The contents of a package. */
  tickets?: { ticketTypeId: string; admissionStatus: AdmissionStatus }[];
  items?: { itemId: string }[];
  price: MonetaryValue;
  amountSaved: MonetaryValue;
  /**
   * The fee has its own id, refund status and refund availability, so a refunded ticket doesn't by
   * itself mean a refunded fee.
   */
  bookingFee?: LineState & { id: string; amount: MonetaryValue };
  admissionStatus?: AdmissionStatus;
  dealId?: string;
}

/**
 * Has no collection or refund state of its own; both are known only for the line that contains it.
 */
export interface OrderItemModifier {
  itemId: string;
  price: MonetaryValue;
  amountSaved: MonetaryValue;
}

export interface OrderItemLine extends LineState {
  id: string;
  itemId: string;
  type: ItemType;
  /** With all modifiers. */
  price: MonetaryValue;
  /**
   * Each modifier has its own amountSaved as well. The price above already includes modifiers, so
   * adding theirs to it would count them twice: a line at 7 with a modifier at 2 costs 7, not 9.
   */
  amountSaved: MonetaryValue;
  modifierGroups?: { itemModifierGroupId: string; modifiers: OrderItemModifier[] }[];
  /** The contents of a package, each with its own delivery. */
  items?: { itemId: string; deliveryId: string }[];
  discountId?: string;
  rewardId?: string;
  parentSalesItemId?: string;
  dealId?: string;
  deliveryId?: string;
  comment?: string;
  weight?: number;
  unitAbbreviation?: string;
}

export interface CustomerAddress {
  name?: Partial<PersonName>;
  companyName?: string;
  line1?: string;
  suburb?: string;
  city?: string;
  state?: string;
  postCode?: string;
  country?: string;
  phoneNumber?: string;
}

export interface OrderCustomer {
  /**
   * The name object must be present but may be empty; email is the only text that has to be given.
   */
  name: Partial<PersonName>;
  email: string;
  phoneNumber?: string;
  preferences?: { languageTag?: string };
  taxDetails?: { name?: string; number?: string };
  deliveryAddress?: CustomerAddress;
  billingAddress?: CustomerAddress;
}

/**
 * Flat lists without duplicates of the order's structure: index them by id before walking the
 * lines. The single subscription and billing option fit the one subscription an order can hold.
 */
export interface OrderRelatedData {
  films: Film[];
  ticketTypes: TicketType[];
  items: Item[];
  itemPostalDeliveryMethods: ItemPostalDeliveryMethod[];
  showtimes: Showtime[];
  sites: Site[];
  screens: Screen[];
  censorRatings: CensorRating[];
  subscription?: Subscription;
  subscriptionBillingOption?: SubscriptionBillingOption;
  balanceType?: BalanceType;
}

/** The response to every change of an order in progress: the whole updated order. */
export interface OrderResponse {
  order: Order;
  relatedData: OrderRelatedData;
}

export interface StandardOrderRequest {
  siteId: string;
  siteOrderLocationId?: string;
  bookingMode: BookingMode;
}

/**
 * New tickets go without an id: to go from two tickets to three, send the two with their ids and a
 * third with just its ticketTypeId and source.
 */
export interface SetShowtimeRequest {
  /** Ids of the chosen seats. */
  seats: string[];
  /** A ticket that the order already has keeps its id. */
  tickets: ({ id?: string; ticketTypeId: string } & TicketSource)[];
}

export interface SetItemsRequest {
  /**
   * Unlike a ticket, an item needs an id even when it is new, because Pick keeps the id of
   * OrderItemLine required.
   */
  items: OrderItemRequest[];
  itemDeliveries: ItemDeliveryRequest[];
  itemDeliveriesComment?: string;
}

/** An item line as sent to the server, which calculates the prices. */
export interface OrderItemRequest extends Pick<
  OrderItemLine,
  | "id"
  | "itemId"
  | "type"
  | "discountId"
  | "rewardId"
  | "parentSalesItemId"
  | "deliveryId"
  | "comment"
  | "weight"
> {
  /**
   * Declared anew and left out of the Pick, because an interface can't redefine an inherited
   * property with an incompatible type: these modifiers lack the price and amountSaved that order
   * modifiers have.
   */
  modifierGroups?: { itemModifierGroupId: string; modifiers: { itemId: string }[] }[];
}
