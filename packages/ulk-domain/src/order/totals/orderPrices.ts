import { sumAmountsSaved, sumMonetaryValues, sumPrices } from "../../money/money.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItemsTotalPrice, getOrderItemsTotalSavings } from "../items/orderItems.ts";
import { getOrderTicketLines } from "../seats-and-tickets/getOrderShowtimes.ts";
import { getOrderSubscription } from "./getOrderSubscription.ts";

export const getOrderTicketsPrice = selector(() => sumPrices(getOrderTicketLines()));

/** Without fees and the tip. */
export const getOrderSubtotal = selector(() =>
  sumMonetaryValues(
    getOrderItemsTotalPrice(),
    getOrderTicketsPrice(),
    getOrderSubscription()?.price,
  ),
);

export const getOrderTicketSavings = selector(() => sumAmountsSaved(getOrderTicketLines()));

export const getOrderTotalSavings = selector(() =>
  sumMonetaryValues(getOrderItemsTotalSavings(), getOrderTicketSavings()),
);
