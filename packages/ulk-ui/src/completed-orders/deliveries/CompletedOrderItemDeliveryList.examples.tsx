/*
 * Builds tickets whose food is ready, under way, cancelled or on hold within a window of time. The
 * deliveries are made first, `withFood` adds items that point to them by `deliveryId`, and
 * `ExampleTicket` takes the result as its order. The times are computed once, when the module is
 * loaded, so a window goes on running out while the page stays open.
 */
import { now } from "ulk-domain/records";
import type { ItemDelivery } from "ulk-domain/sales-api/contract";
import { createExampleItem, exampleSeats } from "../../order/exampleOrder.ts";
import { ExampleTicket } from "../ExampleTicket.tsx";
import { WexelCompletedOrderComponent } from "../root/CompletedOrder.tsx";

const minutesFromNow = (minutes: number) => new Date(now() + minutes * 60_000).toISOString();

/**
 * Both arguments are minutes from now, and negative ones lie in the past: `onHold(-5, 90)` opened
 * five minutes ago and closes in 90, while `onHold(-90, -5)` has already closed. Without
 * `closedIn` the window has no end.
 */
const onHold = (availableIn: number, closedIn?: number): ItemDelivery => ({
  id: "on hold",
  method: "InSeatDelivery",
  schedule: { type: "OnRequest" },
  preparation: {
    status: "OnHold",
    availableAt: minutesFromNow(availableIn),
    unavailableAt: closedIn === undefined ? undefined : minutesFromNow(closedIn),
  },
  seats: exampleSeats,
});

const ready: ItemDelivery = {
  id: "ready",
  method: "ServiceAreaPickup",
  preparation: { status: "Ready", pickupNumber: "47" },
  serviceAreaIds: ["bar"],
};

const deliveries: ItemDelivery[] = [
  ready,
  {
    id: "table",
    method: "CustomLocationDelivery",
    preparation: { status: "InProgress" },
    locationName: "Tisch 12 am Fenster zur Donaudampfschifffahrt",
  },
  { id: "seats", method: "InSeatDelivery", preparation: { status: "Ready" }, seats: exampleSeats },
  { id: "cancelled", method: "ServiceAreaPickup", preparation: { status: "Cancelled" } },
];

/**
 * Gives a delivery one popcorn and twice its index in lemonades, so four deliveries get 0, 2, 4
 * and 6. The delivery's id is part of the item ids, which keeps them distinct within an order.
 */
const foodOf = (itemDeliveries: ItemDelivery[]) =>
  itemDeliveries.flatMap(({ id }, index) => [
    createExampleItem("popcorn", 7.5, { id: `popcorn ${id}`, deliveryId: id }),
    ...Array.from({ length: index * 2 }, (_, count) =>
      createExampleItem("lemonade", 4.5, { id: `lemonade ${count} ${id}`, deliveryId: id }),
    ),
  ]);

const withFood = (...itemDeliveries: ItemDelivery[]) => ({
  itemDeliveries,
  items: foodOf(itemDeliveries),
});

export const completedOrderItemDeliveryListExamples = {
  "On hold, and the guest has arrived": (
    <ExampleTicket order={withFood(onHold(-5, 90))}>
      <WexelCompletedOrderComponent config={{ addFood: { show: true } }} />
    </ExampleTicket>
  ),
  "On hold until later, with food to collect": (
    <ExampleTicket order={withFood(ready, onHold(3000))} />
  ),
  "On hold for too long": <ExampleTicket order={withFood(onHold(-90, -5))} />,
  "On their way": <ExampleTicket order={withFood(...deliveries)} />,
};
