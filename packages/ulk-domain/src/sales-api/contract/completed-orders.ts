import type { ItemServiceArea, ItemShowtimeDeliveryWindow } from "./deliveries.ts";
import type { Order, OrderCustomer, OrderRelatedData } from "./orders.ts";
import type { AreaCategory } from "./seats.ts";

export const OrderCompletionStatus = {
  Pending: "Pending",
  Completed: "Completed",
  Failed: "Failed",
} as const;
export type OrderCompletionStatus = keyof typeof OrderCompletionStatus;

export interface OrderCompletion {
  orderId: string;
  status: OrderCompletionStatus;
}

export interface CompletedOrderRelatedData extends OrderRelatedData {
  areaCategories: AreaCategory[];
  itemServiceAreas: ItemServiceArea[];
  itemShowtimeDeliveryWindows: ItemShowtimeDeliveryWindow[];
}

/** A completed order with the orders of the same booking, as the device stores it too. */
export interface CompletedOrderRecord {
  order: Order;
  linkedOrders: { order: Order }[];
  relatedData: CompletedOrderRelatedData;
}

export interface CompletedOrderCustomerResponse {
  customer: OrderCustomer;
}

/** All orders of one visit. */
export interface Journey {
  id: string;
  orders: Order[];
}

export interface JourneysResponse {
  journeys: Journey[];
  relatedData: CompletedOrderRelatedData;
}

export interface GoogleWalletPassResponse {
  /** The link that adds the pass. */
  url: string;
}
