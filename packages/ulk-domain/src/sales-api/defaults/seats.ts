/*
 * Supplies fallback values for seats: the layout of a screen, the seats in an order, and which
 * seats of a showtime are available. The layout nests areas, rows and seats, each with what is
 * needed to draw it. It imports none of the other record defaults, so they can import it.
 */
import type {
  AreaCategory,
  OrderSeat,
  SeatLayout,
  SeatLayoutResponse,
  ShowtimeSeatAvailability,
} from "../contract/seats.ts";
import type { Defaults } from "./Defaults.ts";
import { named, text } from "./shared.ts";

export const areaCategory: Defaults<AreaCategory> = named;

export const orderSeat: Defaults<OrderSeat> = { position: {}, areaName: text };

const seatLayout: Defaults<SeatLayout> = {
  boundary: {},
  screenBoundary: {},
  areas: [{ name: text, boundary: {}, rows: [{ seats: [{ position: {}, seatGroupIds: [] }] }] }],
};

export const seatLayoutResponse: Defaults<SeatLayoutResponse> = {
  seatLayout: () => seatLayout,
  relatedData: { areaCategories: [areaCategory], screen: () => named },
};

export const showtimeSeatAvailability: Defaults<ShowtimeSeatAvailability> = {
  seatAvailabilities: [],
  summary: {},
  areaCategorySummaries: [],
};
