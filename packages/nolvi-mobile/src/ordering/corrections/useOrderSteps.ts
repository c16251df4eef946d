import { useFoodAndBeverageLanguageText, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { getFirstOrderShowtime } from "ulk-domain/order/contents";
import { getItemDeliveryMode, ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { getOrderSiteId, getParentOrderId } from "ulk-domain/order/lifecycle";
import {
  useNavigateToFoodAndDrink,
  useNavigateToItemDelivery,
  useNavigateToShowtimeFoodAndDrink,
  useNavigateToShowtimeSeats,
  useNavigateToShowtimeTickets,
} from "../../navigation/destinations.ts";

/** The menu of an order without a showtime: of a cinema, or for the guest of a ticket. */
const useOpenFoodMenu = () => {
  const openMenu = useNavigateToFoodAndDrink();
  const openMenuOfTicket = useNavigateToItemDelivery();
  return () => {
    const [siteId, parentOrderId] = [getOrderSiteId(), getParentOrderId()];
    if (siteId && parentOrderId)
      openMenuOfTicket(siteId, parentOrderId, getItemDeliveryMode() ?? ItemDeliveryMode.Pickup);
    else openMenu();
  };
};

/** The steps in which a guest can change what is in the order, with the buttons that lead there. */
export const useOrderSteps = () => {
  const { seatPicker, ticketPicker } = useTicketsLanguageText().pages;
  const { foodAndBeverageOnlyHeading } = useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  const openSeats = useNavigateToShowtimeSeats();
  const openTickets = useNavigateToShowtimeTickets();
  const openMenu = useNavigateToShowtimeFoodAndDrink();
  const openFoodMenu = useOpenFoodMenu();
  const createStep = (
    label: string,
    open: (showtimeId: string) => void,
    openWithoutShowtime?: () => void,
  ) => ({
    label,
    open: () => {
      const showtimeId = getFirstOrderShowtime()?.showtimeId;
      if (showtimeId) open(showtimeId);
      else openWithoutShowtime?.();
    },
  });
  return {
    Seats: createStep(seatPicker.heading, openSeats),
    Tickets: createStep(ticketPicker.heading, openTickets),
    Items: createStep(foodAndBeverageOnlyHeading, openMenu, openFoodMenu),
  };
};
