import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTicketsConfiguration } from "nolvi-mobile-core/settings";
import { loadSiteItemProfile } from "ulk-domain/order/items";
import { getOrderBookingMode } from "ulk-domain/order/lifecycle";
import { BookingMode } from "ulk-domain/sales-api/contract";
import type { Showtime } from "ulk-domain/sales-api/contract";
import {
  useNavigateToShowtimeCheckout,
  useNavigateToShowtimeFoodAndDrink,
} from "../../navigation/destinations.ts";
import { useGetIsCustomerDetailsCompleted } from "../customer-details/useGetIsCustomerDetailsCompleted.ts";

const reader = { contentName: "useOpenStepAfterSeatsAndTickets" };

/** Without its menu a cinema can still sell tickets. */
const hasMenu = async (siteId: string) => {
  try {
    const { pages } = await loadSiteItemProfile({ siteId });
    return pages.some(({ buttons }) => buttons.length > 0);
  } catch (error) {
    mobileCoreLogger.error("Failed to load the menu after the tickets.", error);
    return false;
  }
};

/** Continues a booking whose seats and tickets are saved: with food, or with the payment. */
export const useOpenStepAfterSeatsAndTickets = () => {
  const { foodAndBeverage } = useTicketsConfiguration(reader);
  const navigateToFoodAndDrink = useNavigateToShowtimeFoodAndDrink();
  const navigateToCheckout = useNavigateToShowtimeCheckout();
  const getIsCustomerDetailsCompleted = useGetIsCustomerDetailsCompleted();
  return async ({ id, siteId }: Showtime) => {
    const isPaid = getOrderBookingMode() === BookingMode.Paid;
    if (isPaid && foodAndBeverage && (await hasMenu(siteId))) return navigateToFoodAndDrink(id);
    return navigateToCheckout(id, await getIsCustomerDetailsCompleted());
  };
};
