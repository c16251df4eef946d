import { useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { countOrderTickets } from "ulk-domain/order/contents";
import { getOrder } from "ulk-domain/order/lifecycle";
import { findIncompleteShowtime } from "ulk-domain/order/seats-and-tickets";
import { areSeatsFirst } from "./areSeatsFirst.ts";
import { useOrderSteps } from "./useOrderSteps.ts";

/**
 * Returns a function for orders that have lost their seats or tickets: what is wrong, and the step in
 * which the guest can choose them again. Undefined for all others.
 */
export const useFindMissingStep = () => {
  const texts = useTicketsLanguageText().omnichannel.ticketPicker;
  const { Seats, Tickets } = useOrderSteps();
  return () => {
    const order = getOrder();
    const showtime = order && findIncompleteShowtime(order);
    if (!showtime) return undefined;
    const seatCount = (showtime.seats ?? []).length;
    const ticketCount = countOrderTickets(order);
    let message = texts.errorTicketsDoNotMatchAreaCategoriesMessage;
    if (seatCount < ticketCount) message = texts.errorTooManyTicketsSelectedMessage;
    if (seatCount > ticketCount) message = texts.errorTooFewTicketsSelectedMessage;
    // What is chosen second follows from the first, unless that is missing.
    const areSeatsWrong = areSeatsFirst(showtime.showtimeId) ? seatCount === 0 : ticketCount > 0;
    return { message, step: areSeatsWrong ? Seats : Tickets };
  };
};
