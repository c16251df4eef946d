import type { Offer } from "../../stores/Offer.ts";
import { getFirstOrderShowtime } from "../contents/orderRecords.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";

/** What decides which discounts food has: the order's first showtime, or else the place. */
export const getFoodOffer = (): Offer => {
  const showtimeId = getFirstOrderShowtime()?.showtimeId;
  return showtimeId ? { showtimeId } : getMenuPlace();
};
