import type {
  ItemDeliveryMethod,
  ItemDeliverySchedule,
} from "../../sales-api/contract/deliveries.ts";
import type { Seat } from "../../sales-api/contract/seats.ts";

interface InSeat {
  method: typeof ItemDeliveryMethod.InSeatDelivery;
  schedule: ItemDeliverySchedule;
}

interface CustomLocation {
  method: typeof ItemDeliveryMethod.CustomLocationDelivery;
  schedule: ItemDeliverySchedule;
  /** Such as a table. */
  locationName: string;
}

/** How food can be brought to the guest. */
export type ItemDeliveryOption = CustomLocation | (InSeat & { showtimeId: string; seat: Seat });

/** How the guest can collect food. */
export interface ItemPickupOption {
  serviceAreaPickupSchedule: ItemDeliverySchedule;
}

/** A delivery that the app has decided already, as when the guest has scanned the code at a seat. */
export type ItemDeliveryPreset =
  | CustomLocation
  | (InSeat & { seatId: string })
  | (InSeat & { rowLabel: string; seatLabel: string });
