import type { ReactNode } from "react";
import { computeCompletedOrderState, selectCompletedOrderData } from "ulk-domain/order/completion";
import type { CompletedOrderRelatedData, Film, Order } from "ulk-domain/sales-api/contract";
import { exampleFilms, exampleRatings } from "../browsing/films/exampleFilms.ts";
import { createExampleShowtime } from "../browsing/showtimes/exampleShowtimes.ts";
import { exampleSites } from "../browsing/sites/exampleSites.ts";
import {
  createExampleOrder,
  exampleRelatedData,
  exampleSeats,
  exampleTickets,
} from "../order/exampleOrder.ts";
import { CompletedOrderQueryContext } from "./query/CompletedOrderQueryContext.ts";
import type { CompletedOrderQueryContextValue } from "./query/CompletedOrderQueryContext.ts";
import { WexelCompletedOrderComponent } from "./root/CompletedOrder.tsx";

const text = (words: string) => ({ text: words, translations: [] });

const toTime = (minutesFromNow: number) =>
  new Date(Date.now() + minutesFromNow * 60_000).toISOString();

interface ExampleTicketProps {
  /** When the film starts, in minutes from now. */
  startsIn?: number;
  film?: Film;
  siteId?: string;
  order?: Partial<Order>;
  childOrders?: Partial<Order>[];
  query?: Partial<CompletedOrderQueryContextValue["query"]>;
  /** A part of the ticket; by default all of it. */
  children?: ReactNode;
}

/** A completed order for the component page and for tests. */
export const ExampleTicket = (props: ExampleTicketProps) => {
  const { startsIn = 24, film = exampleFilms.ferry, siteId = "hafenspeicher" } = props;
  const showtime = createExampleShowtime({ startsAt: toTime(startsIn), filmId: film.id, siteId });
  const end = toTime(startsIn + film.runtimeInMinutes);
  const schedule = { ...showtime.schedule, filmEndsAt: end, endsAt: end };
  const completed = { status: "Completed", expiresAt: toTime(startsIn + 300), siteId } as const;
  const order = createExampleOrder({
    ...completed,
    booking: { id: "WG7K2QF9", mode: "Paid" },
    showtimes: [{ showtimeId: showtime.id, seats: exampleSeats, tickets: exampleTickets }],
    ...props.order,
  });
  const data = selectCompletedOrderData({
    order,
    linkedOrders: (props.childOrders ?? []).map((fields, index) => ({
      order: createExampleOrder({
        ...completed,
        id: `food ${index}`,
        parentOrderId: order.id,
        booking: { id: `WG7K2QG${index}`, mode: "Paid" },
        showtimes: [],
        ...fields,
      }),
    })),
    relatedData: {
      ...exampleRelatedData,
      films: [film],
      showtimes: [{ ...showtime, schedule }],
      sites: exampleSites.map((site) => ({ ...site, location: { latitude: 54, longitude: 10 } })),
      screens: [{ id: showtime.screenId, name: text("Saal 4") }],
      censorRatings: Object.values(exampleRatings),
      areaCategories: [],
      itemServiceAreas: [],
      itemShowtimeDeliveryWindows: [],
    } as CompletedOrderRelatedData,
  });
  const query = { queryKey: [], status: "idle", refetch: async () => {}, ...props.query } as const;
  return (
    <CompletedOrderQueryContext value={{ ...data, state: computeCompletedOrderState(data), query }}>
      {props.children ?? <WexelCompletedOrderComponent />}
    </CompletedOrderQueryContext>
  );
};
