import type { OrderSeat } from "./seats.ts";
import type { MonetaryValue, TranslatableText } from "./shared.ts";

export const ItemDeliveryMethod = {
  CounterPickup: "CounterPickup",
  ServiceAreaPickup: "ServiceAreaPickup",
  ElectronicDelivery: "ElectronicDelivery",
  InSeatDelivery: "InSeatDelivery",
  CustomLocationDelivery: "CustomLocationDelivery",
  PostalDelivery: "PostalDelivery",
} as const;
export type ItemDeliveryMethod = keyof typeof ItemDeliveryMethod;

export const ItemDeliveryScheduleType = {
  Immediate: "Immediate",
  OnRequest: "OnRequest",
  ShowtimeDeliveryWindow: "ShowtimeDeliveryWindow",
} as const;
export type ItemDeliveryScheduleType = keyof typeof ItemDeliveryScheduleType;

export const CompletedOrderItemDeliveryPreparationStatus = {
  OnHold: "OnHold",
  Requested: "Requested",
  InProgress: "InProgress",
  Ready: "Ready",
  Delivered: "Delivered",
  Cancelled: "Cancelled",
} as const;
export type CompletedOrderItemDeliveryPreparationStatus =
  keyof typeof CompletedOrderItemDeliveryPreparationStatus;

export interface ItemDeliverySchedule {
  type: ItemDeliveryScheduleType;
  showtimeDeliveryWindowId?: string;
}

/** Where, when and how items of an order are handed over. */
export interface ItemDelivery {
  id: string;
  method: ItemDeliveryMethod;
  schedule?: ItemDeliverySchedule;
  preparation?: {
    status: CompletedOrderItemDeliveryPreparationStatus;
    availableAt?: string;
    unavailableAt?: string;
    pickupNumber?: string;
  };
  /** The counters where a service-area pickup waits. */
  serviceAreaIds?: string[];
  /** The seats and the showtime of an in-seat delivery. */
  seats?: OrderSeat[];
  showtimeId?: string;
  /** The place of a delivery to a custom location, such as a table. */
  locationName?: string;
  postalDeliveryMethodId?: string;
  deliveryFee?: { price: MonetaryValue };
  comment?: string;
}

/** A delivery as sent to the server: seats by id, without fee and comment. */
export type ItemDeliveryRequest = Pick<
  ItemDelivery,
  "id" | "method" | "schedule" | "showtimeId" | "locationName" | "postalDeliveryMethodId"
> & { seatIds?: string[] };

export interface ItemServiceArea {
  id: string;
  name: TranslatableText;
}

/** A time at which food is brought to the seats of a showtime. */
export interface ItemShowtimeDeliveryWindow {
  id: string;
  /** After the start of the showtime. */
  minutes: number;
}

export interface ItemPostalDeliveryMethod {
  id: string;
  name: TranslatableText;
  deliveryFee?: { price: MonetaryValue };
}
