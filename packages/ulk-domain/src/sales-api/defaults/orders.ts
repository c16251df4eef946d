/*
 * Supplies fallback values for orders, from one in progress to the completed orders of a journey,
 * and for payments, vouchers and surveys around them. Lines are built first, then `order`, and
 * `completedOrder` extends that. It draws on the browsing, member, menu and seat defaults, and
 * none of those import it. That direction matters: the constants are read while the modules load,
 * and a cycle could read one before it exists.
 */
import type {
  CompletedOrderCustomerResponse,
  CompletedOrderRecord,
  CompletedOrderRelatedData,
  Journey,
  JourneysResponse,
} from "../contract/completed-orders.ts";
import type { ItemDelivery } from "../contract/deliveries.ts";
import type {
  Order,
  OrderCustomer,
  OrderItemLine,
  OrderRelatedData,
  OrderResponse,
  OrderTicketLine,
} from "../contract/orders.ts";
import type { EmbeddedPayment, MaximumMemberBalanceResponse } from "../contract/payments.ts";
import type {
  AddTicketRedemptionCardResponse,
  AddVoucherResponse,
} from "../contract/redemptions.ts";
import type { SurveyResponse } from "../contract/surveys.ts";
import { censorRating, film, showtime, site } from "./browsing.ts";
import type { Defaults } from "./Defaults.ts";
import { balanceType } from "./members.ts";
import { item, ticketType } from "./menu.ts";
import { areaCategory, orderSeat } from "./seats.ts";
import { named, optionalText, text } from "./shared.ts";

/** Of a line, or of a fee. */
const line = { refundAvailability: {} };

const ticketLine: Defaults<OrderTicketLine> = {
  ...line,
  price: {},
  amountSaved: {},
  // The fee has a refund availability of its own, apart from that of the ticket. A ticket without
  // a fee has no such object.
  bookingFee: () => ({ ...line, amount: {} }),
};

/**
 * Used for an item line and again for each of its modifiers, so both can be added up in the same
 * way.
 */
const amounts = { price: {}, amountSaved: {} };

const itemLine: Defaults<OrderItemLine> = {
  ...line,
  ...amounts,
  modifierGroups: () => [{ modifiers: [amounts] }],
};

/**
 * Seats and fee may each be missing, so a delivery can't be assumed to go to a seat.
 */
const itemDelivery: Defaults<ItemDelivery> = {
  seats: () => [orderSeat],
  deliveryFee: () => ({ price: {} }),
};

export const order: Defaults<Order> = {
  // An order of food may have only a transaction, and one in progress has none.
  booking: () => ({}),
  transaction: () => ({}),
  showtimes: [{ seats: [orderSeat], tickets: [ticketLine] }],
  items: [itemLine],
  itemDeliveries: [itemDelivery],
  vouchers: [],
  deals: [],
  ticketRedemptionCards: [],
  payments: [],
  // A tip, like the subscription below, is absent from many orders and has to be checked for. The
  // totals that follow are plain objects and can be read directly.
  tip: () => ({ amount: {} }),
  subscription: () => ({ price: {} }),
  totalPrice: {},
  amountSaved: {},
  // Optional here, though the lines always get an object. When present, its methods are a list, if
  // perhaps an empty one.
  refundAvailability: () => ({ availableMethods: [] }),
};

const relatedData: Defaults<OrderRelatedData> = {
  films: [film],
  ticketTypes: [ticketType],
  items: [item],
  itemPostalDeliveryMethods: [{ name: text, deliveryFee: () => ({ price: {} }) }],
  showtimes: [showtime],
  sites: [site],
  screens: [named],
  censorRatings: [censorRating],
  subscription: () => named,
  balanceType: () => balanceType,
};

export const orderResponse: Defaults<OrderResponse> = { order: () => order, relatedData };

const completedRelatedData: Defaults<CompletedOrderRelatedData> = {
  ...relatedData,
  areaCategories: [areaCategory],
  itemServiceAreas: [named],
  itemShowtimeDeliveryWindows: [],
};

/**
 * Type and status come after the spread, so they would win even if `order` were given its own.
 */
const completedOrder: Defaults<Order> = {
  ...order,
  type: "Standard",
  status: "Completed",
};

/**
 * Linked orders are wrapped in an object with an `order` field, like the main one. A journey below
 * lists its orders without that wrapper.
 */
export const completedOrderRecord: Defaults<CompletedOrderRecord> = {
  order: () => completedOrder,
  linkedOrders: [{ order: () => completedOrder }],
  relatedData: completedRelatedData,
};

export const orderCustomer: Defaults<OrderCustomer> = { name: {} };
export const completedOrderCustomerResponse: Defaults<CompletedOrderCustomerResponse> = {
  customer: orderCustomer,
};

export const journey: Defaults<Journey> = { orders: [completedOrder] };
export const journeysResponse: Defaults<JourneysResponse> = {
  journeys: [journey],
  relatedData: completedRelatedData,
};

/**
 * The payment may be missing, and has no defaults for its fields when it is there.
 */
export const maximumMemberBalanceResponse: Defaults<MaximumMemberBalanceResponse> = {
  payment: () => ({}),
  relatedData: { balanceType: () => balanceType },
};

export const embeddedPayment: Defaults<EmbeddedPayment> = {
  clientData: { sdkScriptUrls: [], connectorScriptUrls: [] },
};

export const addTicketRedemptionCardResponse: Defaults<AddTicketRedemptionCardResponse> = {
  ticketRedemptionCard: () => ({}),
  ticketTypeAvailabilities: [{ availableQuantity: {}, unavailableMessage: optionalText }],
};

export const addVoucherResponse: Defaults<AddVoucherResponse> = { voucher: () => ({}) };

export const surveyResponse: Defaults<SurveyResponse> = {
  survey: { title: text, pages: [{ questions: [{ title: text }] }], responses: [] },
  relatedData: { films: [film] },
};
