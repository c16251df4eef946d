import { createCompactUuid } from "../../records/createUuid.ts";
import { fail } from "../../records/fail.ts";
import { mapDefined } from "../../records/lists.ts";
import { ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { ItemDelivery, ItemDeliverySchedule } from "../../sales-api/contract/deliveries.ts";
import type { Seat, SeatLayout } from "../../sales-api/contract/seats.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderRelatedItem } from "../contents/salesItems.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { toOrderSeat } from "../seats-and-tickets/setOrderSeats.ts";
import {
  findCustomLocationDelivery,
  findInSeatDelivery,
  findServiceAreaPickupDelivery,
  getCounterPickupDelivery,
  getElectronicDelivery,
} from "./currentDeliveries.ts";

/** Keeps the choice unless a line has another delivery: the same one isn't saved twice. */
const assignDelivery = (
  alike: readonly (ItemDelivery | undefined)[],
  delivery: Omit<ItemDelivery, "id">,
  isFor: (itemId: string) => boolean = () => true,
) => {
  const ids = mapDefined(alike, (one) => one?.id);
  const items = getOrderItems();
  if (items.every(({ deliveryId }) => deliveryId && ids.includes(deliveryId))) return;
  const id = createCompactUuid();
  updateOrderSelections({
    itemDeliveries: [{ id, ...delivery }],
    items: items.map((line) => ({ ...line, deliveryId: isFor(line.itemId) ? id : undefined })),
  });
};

interface SeatDelivery {
  showtimeId: string;
  seat: Seat;
  schedule: ItemDeliverySchedule;
}

/** All items of the order are brought to a seat. */
export const deliverItemsToSeat = (
  { showtimeId, seat, schedule }: SeatDelivery,
  { areas }: SeatLayout,
) =>
  assignDelivery([findInSeatDelivery(showtimeId, seat.id, schedule)], {
    method: ItemDeliveryMethod.InSeatDelivery,
    seats: [toOrderSeat(seat, areas)],
    showtimeId,
    schedule,
  });

interface LocationDelivery {
  locationName: string;
  schedule: ItemDeliverySchedule;
}

/** All items of the order are brought to a place such as a table in the foyer. */
export const deliverItemsToLocation = ({ locationName, schedule }: LocationDelivery) =>
  assignDelivery([findCustomLocationDelivery(locationName, schedule)], {
    method: ItemDeliveryMethod.CustomLocationDelivery,
    locationName,
    schedule,
  });

const isPrepared = (itemId: string) =>
  (getOrderRelatedItem(itemId) ?? fail(`Cannot get item with ID: "${itemId}"`))
    .isPreparationRequired;

/** The guest collects the items. Only what the kitchen prepares needs a delivery for that. */
export const pickUpItems = (schedule: ItemDeliverySchedule) =>
  assignDelivery(
    [findServiceAreaPickupDelivery(schedule), getCounterPickupDelivery(), getElectronicDelivery()],
    { method: ItemDeliveryMethod.ServiceAreaPickup, schedule },
    isPrepared,
  );
