/*
 * Builds a completed order record for examples: one order with tickets, any food orders added to
 * it, and the related records they refer to. All times are offsets from now(), so an example stays
 * upcoming or over whenever it is opened. The showtime is created first because the order, its end
 * time and the related data all draw on it.
 */
import { now } from "ulk-domain/records";
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
  Film,
  Order,
} from "ulk-domain/sales-api/contract";
import { exampleFilms, exampleRatings } from "../browsing/films/exampleFilms.ts";
import { createExampleShowtime } from "../browsing/showtimes/exampleShowtimes.ts";
import { exampleSites } from "../browsing/sites/exampleSites.ts";
import {
  createExampleOrder,
  exampleRelatedData,
  exampleSeats,
  exampleTickets,
} from "../order/exampleOrder.ts";

export interface ExampleRecordFields {
  /** When the film starts, in minutes from now. */
  startsIn?: number;
  film?: Film;
  siteId?: string;
  /**
   * Laid over the example order last, so a field given here, such as showtimes, replaces the whole
   * default value instead of being merged into it.
   */
  order?: Partial<Order>;
  /** Orders that have added food. */
  childOrders?: readonly Partial<Order>[];
}

/**
 * One minute is 60,000 ms, so 24 gives the time 24 minutes ahead, and a negative number gives one
 * in the past.
 */
const toTime = (minutesFromNow: number) => new Date(now() + minutesFromNow * 60_000).toISOString();

/** Three tickets and some food, as the server sends them and the phone stores them. */
export const createExampleRecord = (fields: ExampleRecordFields = {}): CompletedOrderRecord => {
  const { startsIn = 24, film = exampleFilms.ferry, siteId = "hafenspeicher" } = fields;
  const showtime = createExampleShowtime({ startsAt: toTime(startsIn), filmId: film.id, siteId });
  // A film without a runtime ends as it starts. One that starts in 24 minutes and runs for 100
  // ends 124 minutes from now.
  const end = toTime(startsIn + (film.runtimeInMinutes ?? 0));
  const schedule = { ...showtime.schedule, filmEndsAt: end, endsAt: end };
  // Shared by the main order and the food orders, which therefore expire together, 300 minutes
  // after the film starts. A startsIn of -6000 puts that 5700 minutes in the past.
  const completed = { status: "Completed", expiresAt: toTime(startsIn + 300), siteId } as const;
  const order = createExampleOrder({
    ...completed,
    booking: { id: "WG7K2QF9", mode: "Paid" },
    showtimes: [
      {
        showtimeId: showtime.id,
        seats: exampleSeats,
        tickets: exampleTickets,
        seatSwapStatus: { isAvailable: true, unavailableReason: "NotApplicable" },
      },
    ],
    refundAvailability: {
      isAvailable: true,
      availableMethods: ["Full"],
      unavailableReason: "NotApplicable",
      isBookingFeeRefundable: true,
    },
    ...fields.order,
  });
  // Food orders take parentOrderId from the finished order, so an id overridden in fields.order
  // reaches them as well.
  return {
    order,
    linkedOrders: (fields.childOrders ?? []).map((child, index) => ({
      order: createExampleOrder({
        ...completed,
        id: `food ${index}`,
        parentOrderId: order.id,
        booking: { id: `WG7K2QG${index}`, mode: "Paid" },
        showtimes: [],
        ...child,
      }),
    })),
    relatedData: {
      ...exampleRelatedData,
      films: [film],
      showtimes: [{ ...showtime, schedule }],
      sites: exampleSites.map((site) => ({
        ...site,
        location: { latitude: 54, longitude: 10 },
        hasSellableItems: true,
        allowedItemDeliveryMethods: ["ServiceAreaPickup", "InSeatDelivery"],
      })),
      screens: [{ id: showtime.screenId, name: { text: "Saal 4", translations: [] } }],
      censorRatings: Object.values(exampleRatings),
      areaCategories: [
        {
          id: "stalls",
          name: { text: "Stalls", translations: [] },
          isAllocatedSeating: true,
          isInSeatItemDeliveryAvailable: true,
        },
      ],
      itemServiceAreas: [{ id: "bar", name: { text: "Hafenbar", translations: [] } }],
      itemShowtimeDeliveryWindows: [{ id: "film-begins", minutes: 20 }],
    } as CompletedOrderRelatedData,
  };
};
