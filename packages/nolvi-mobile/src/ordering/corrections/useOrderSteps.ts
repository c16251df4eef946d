import { useFoodAndBeverageLanguageText, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { getFirstOrderShowtime } from "ulk-domain/order/contents";
import {
  useNavigateToShowtimeFoodAndDrink,
  useNavigateToShowtimeSeats,
  useNavigateToShowtimeTickets,
} from "../../navigation/destinations.ts";

const reader = { contentName: "OrderSteps" };

/** The steps of a booking in which a guest can change its contents, with the buttons that lead there. */
export const useOrderSteps = () => {
  const { seatPicker, ticketPicker } = useTicketsLanguageText(reader).pages;
  const { foodAndBeverageOnlyHeading } =
    useFoodAndBeverageLanguageText(reader).pages.foodAndBeverage;
  const openSeats = useNavigateToShowtimeSeats();
  const openTickets = useNavigateToShowtimeTickets();
  const openMenu = useNavigateToShowtimeFoodAndDrink();
  const createStep = (label: string, open: (showtimeId: string) => void) => ({
    label,
    open: () => {
      const showtimeId = getFirstOrderShowtime()?.showtimeId;
      if (showtimeId) open(showtimeId);
    },
  });
  return {
    Seats: createStep(seatPicker.heading, openSeats),
    Tickets: createStep(ticketPicker.heading, openTickets),
    Items: createStep(foodAndBeverageOnlyHeading, openMenu),
  };
};
