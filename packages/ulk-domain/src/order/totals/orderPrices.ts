/*
 * Prices the lines of the order in progress, tickets ahead of other items, with deals applied.
 * Subtotal and savings read the same derived list, so they agree on the deals; the subscription's
 * price joins the subtotal alone.
 */
import { sumAmountsSaved, sumMonetaryValues, sumPrices } from "../../money/money.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderTicketLines } from "../contents/orderShowtimes.ts";
import { getOrderSubscription } from "../lifecycle/currentOrder.ts";
import { applyDeals } from "./applyDeals.ts";

const getLines = selector(() => applyDeals([...getOrderTicketLines(), ...getOrderItems()]));

/** Without fees and the tip. */
export const getOrderSubtotal = selector(() =>
  sumMonetaryValues(sumPrices(getLines()), getOrderSubscription()?.price),
);

export const getOrderTotalSavings = selector(() => sumAmountsSaved(getLines()));
