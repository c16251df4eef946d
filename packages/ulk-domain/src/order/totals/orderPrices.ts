import { sumAmountsSaved, sumMonetaryValues, sumPrices } from "../../money/money.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItemsTotalPrice, getOrderItemsTotalSavings } from "../contents/orderItems.ts";
import { getOrderTicketLines } from "../contents/orderShowtimes.ts";
import { getOrderSubscription } from "../lifecycle/currentOrder.ts";

const getOrderTicketsPrice = selector(() => sumPrices(getOrderTicketLines()));

/** Without fees and the tip. */
export const getOrderSubtotal = selector(() =>
  sumMonetaryValues(
    getOrderItemsTotalPrice(),
    getOrderTicketsPrice(),
    getOrderSubscription()?.price,
  ),
);

const getOrderTicketSavings = selector(() => sumAmountsSaved(getOrderTicketLines()));

export const getOrderTotalSavings = selector(() =>
  sumMonetaryValues(getOrderItemsTotalSavings(), getOrderTicketSavings()),
);
