import type { Film } from "../sales-api/contract/films.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";

/** Tickets of one showtime. */
export interface TicketingEventData {
  siteName: string;
  showtime: Showtime;
  film: Film;
  /** Year, month, day and hour in the cinema's time zone: "2025030519". */
  showtimeDateHour: string;
  censorRating?: string;
  /** Prices are those of one ticket, with tax. */
  tickets: { type: string; quantity: number; price: number }[];
}

export interface FoodAndDrinkEventData {
  /** Prices are those of one item, with tax. */
  items: { id: string; name: string; quantity: number; price: number; itemClassId?: string }[];
  showtime?: Showtime;
  siteId: string;
  siteName: string;
  showtimeDateHour?: string;
}

/** Registered by the host app to track what guests put into the cart. */
export interface AnalyticsClient {
  /** At most one client of each type is registered. */
  configuration: { type: string };
  /** Returns whether it has succeeded. */
  initialise: () => boolean;
  trackAddTicketsToCartEvent: (event: { ticketingEventData: TicketingEventData[] }) => void;
  trackAddItemsToCartEvent: (event: { foodAndDrinkEventData: FoodAndDrinkEventData }) => void;
  trackRemoveItemsFromCartEvent: (event: { foodAndDrinkEventData: FoodAndDrinkEventData }) => void;
}
