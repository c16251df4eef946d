import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { abandonOrder } from "ulk-domain/order/lifecycle";
import { loadSiteItemProfile } from "ulk-domain/order/items";
import { loadTicketPrices } from "ulk-domain/order/prices";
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
    loadTicketPrices(id),
  ];
  for (const load of await Promise.allSettled(loads))
    if (load.status === "rejected")
      mobileCoreLogger.warn("Failed to preload showtime data", load.reason);
};

/** Starts a booking. */
export const useOnShowtimeClicked = () => {
  const navigateToBookingMode = useNavigateToShowtimeBookingMode();
  const navigateToSeats = useNavigateToShowtimeSeats();
  const navigateToTickets = useNavigateToShowtimeTickets();
  return (showtime: Showtime, showBookingMode: boolean) => {
    void preloadShowtimeData(showtime);
    const hasSeatsFirst = hasAllocatedSeating(showtime.id);
    abandonOrder();
    if (showBookingMode) navigateToBookingMode(showtime.id);
    else if (hasSeatsFirst) navigateToSeats(showtime.id);
    else navigateToTickets(showtime.id);
  };
};
