/*
 * Takes the guest from a tapped showtime to the first page of its booking. The tap starts the
 * loading of seats, items and tickets, drops the order there was, and only then navigates: to the
 * choice of booking mode if the caller asks for it, otherwise straight to the first step.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { abandonOrder } from "ulk-domain/order/lifecycle";
import { loadSiteItemProfile } from "ulk-domain/order/items";
import { loadShowtimeTickets } from "ulk-domain/order/prices";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { hasAllocatedSeating, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import {
  useNavigateToShowtimeBookingMode,
  useNavigateToShowtimeSeats,
  useNavigateToShowtimeTickets,
} from "./destinations.ts";

/** Loads the data of the next pages during the transition. */
const preloadShowtimeData = async ({ id, siteId }: Showtime) => {
  mobileCoreLogger.info("Preloading showtime data for showtime", id);
  const loads = [
    loadSeatLayoutForShowtime(id),
    loadSiteItemProfile({ siteId }),
    loadShowtimeTickets(id),
  ];
  // `allSettled` lets the other loads finish when one fails. Failures end here as warnings, so the
  // caller can leave the promise unawaited.
  for (const load of await Promise.allSettled(loads))
    if (load.status === "rejected")
      mobileCoreLogger.warn("Failed to preload showtime data", load.reason);
};

/** To the choice that a booking begins with. */
export const useNavigateToFirstStep = () => {
  const navigateToSeats = useNavigateToShowtimeSeats();
  const navigateToTickets = useNavigateToShowtimeTickets();
  // Seating is asked about at the time of the call, not of the render, as the id is known only
  // then.
  return (showtimeId: string) =>
    hasAllocatedSeating(showtimeId) ? navigateToSeats(showtimeId) : navigateToTickets(showtimeId);
};

/** Starts a booking. */
export const useOnShowtimeClicked = () => {
  const navigateToBookingMode = useNavigateToShowtimeBookingMode();
  const navigateToFirstStep = useNavigateToFirstStep();
  return (showtime: Showtime, showBookingMode: boolean) => {
    // Not awaited: the page opens without waiting for the data.
    void preloadShowtimeData(showtime);
    abandonOrder();
    if (showBookingMode) navigateToBookingMode(showtime.id);
    else navigateToFirstStep(showtime.id);
  };
};
