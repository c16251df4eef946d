import type { ItemDelivery, ItemPostalDeliveryMethod } from "../sales-api/contract/deliveries.ts";
import type {
  OrderItemLine,
  OrderSubscription,
  OrderTicketLine,
} from "../sales-api/contract/orders.ts";
import type { OrderSeat } from "../sales-api/contract/seats.ts";
import { BookingMode } from "../sales-api/contract/shared.ts";

/** Whether the guest collects food or has it brought. */
export const ItemDeliveryMode = { Pickup: "Pickup", Delivery: "Delivery" } as const;
export type ItemDeliveryMode = keyof typeof ItemDeliveryMode;

export const OrderTipType = { Percentage: "Percentage", Amount: "Amount" } as const;
export type OrderTipType = keyof typeof OrderTipType;

/** The chosen tip: a percentage of the food's price, or an amount. */
export type OrderTip =
  | { type: typeof OrderTipType.Percentage; percentage: number }
  | { type: typeof OrderTipType.Amount; amount: number };

export const TermsAndConditionsState = {
  Accepted: "Accepted",
  NotAccepted: "NotAccepted",
  /** The guest tried to continue without accepting them. */
  Error: "Error",
} as const;
export type TermsAndConditionsState = keyof typeof TermsAndConditionsState;

/** Seats and tickets of one showtime. They replace those that the order has for it. */
export interface ShowtimeSelection {
  showtimeId: string;
  seats: OrderSeat[];
  tickets: OrderTicketLine[];
}

/** The guest's unsaved choices. If a field is undefined, the saved order's applies. */
export interface OrderSelections {
  /** What all of them are for. Whoever begins another purchase begins with no choice. */
  purchase?: string;
  bookingMode: BookingMode;
  termsAndConditionsState: TermsAndConditionsState;
  siteId?: string;
  siteOrderLocationId?: string;
  showtime?: ShowtimeSelection;
  items?: OrderItemLine[];
  itemDeliveries?: ItemDelivery[];
  /** `null` clears the comment that the order has. */
  itemDeliveriesComment?: string | null;
  itemPostalDeliveryMethod?: ItemPostalDeliveryMethod;
  deliveryMode?: ItemDeliveryMode;
  subscription?: OrderSubscription;
  tip?: OrderTip;
}

/** Lists every field, so that merging it into a store clears them all. */
export const defaultOrderSelections: Readonly<OrderSelections> = {
  purchase: undefined,
  bookingMode: BookingMode.Paid,
  termsAndConditionsState: TermsAndConditionsState.NotAccepted,
  siteId: undefined,
  siteOrderLocationId: undefined,
  showtime: undefined,
  items: undefined,
  itemDeliveries: undefined,
  itemDeliveriesComment: undefined,
  itemPostalDeliveryMethod: undefined,
  deliveryMode: undefined,
  subscription: undefined,
  tip: undefined,
};
