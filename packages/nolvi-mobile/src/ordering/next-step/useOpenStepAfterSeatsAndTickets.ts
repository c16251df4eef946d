import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTicketsConfiguration } from "nolvi-mobile-core/settings";
import { hasOrderItems } from "ulk-domain/order/contents";
import { loadSiteItemProfile } from "ulk-domain/order/items";
import { getOrderBookingMode } from "ulk-domain/order/lifecycle";
import { BookingMode } from "ulk-domain/sales-api/contract";
import type { Showtime } from "ulk-domain/sales-api/contract";
import {
  useNavigateToShowtimeCheckout,
  useNavigateToShowtimeFoodAndDrink,
} from "../../navigation/destinations.ts";
import { useGetIsCustomerDetailsCompleted } from "../customer-details/useGetIsCustomerDetailsCompleted.ts";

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
  const { foodAndBeverage } = useTicketsConfiguration();
  const navigateToFoodAndDrink = useNavigateToShowtimeFoodAndDrink();
  const navigateToCheckout = useNavigateToShowtimeCheckout();
  const getIsCustomerDetailsCompleted = useGetIsCustomerDetailsCompleted();
  return async ({ id, siteId }: Showtime) => {
    const isPaid = getOrderBookingMode() === BookingMode.Paid;
    // With other seats, the page of the menu checks whether food in the order can be brought to them.
    const hasFoodStep = isPaid && foodAndBeverage && (hasOrderItems() || (await hasMenu(siteId)));
    if (hasFoodStep) return navigateToFoodAndDrink(id);
    return navigateToCheckout(id, await getIsCustomerDetailsCompleted());
  };
};
