import {
  useFoodAndBeverageLanguageText,
  useTicketsLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import {
  countOrderTickets,
  getOrderCartCount,
  isParentOrderRefunded,
} from "ulk-domain/order/contents";
import { getOrder, isStandardOrder } from "ulk-domain/order/lifecycle";
import { findIncompleteShowtime } from "ulk-domain/order/seats-and-tickets";
import { useNavigateHome } from "../../navigation/destinations.ts";
import { areSeatsFirst } from "./areSeatsFirst.ts";
import { useOrderSteps } from "./useOrderSteps.ts";

/**
 * Returns a function for orders that can't be completed, since they have lost their seats, tickets or all they had:
 * what is wrong, and the step in which the guest can choose them again. Food for refunded tickets leads home, also
 * before it has an order. Undefined for all others.
 */
export const useFindMissingStep = () => {
  const texts = useTicketsLanguageText().omnichannel.ticketPicker;
  const { emptyOrderMessage, homeButtonLabel } = useTransactionLanguageText().payment.pages.payment;
  const { refundedOrderMessage } = useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  const navigateHome = useNavigateHome();
  const { Seats, Tickets, Items } = useOrderSteps();
  return (parentOrderId?: string) => {
    if (isParentOrderRefunded(parentOrderId))
      return {
        message: refundedOrderMessage,
        step: { label: homeButtonLabel, open: navigateHome },
      };
    const order = getOrder();
    if (isStandardOrder(order) && getOrderCartCount() === 0) {
      const [booked] = order.showtimes ?? [];
      const first = booked && areSeatsFirst(booked.showtimeId) ? Seats : Tickets;
      return { message: emptyOrderMessage, step: booked ? first : Items };
    }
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
