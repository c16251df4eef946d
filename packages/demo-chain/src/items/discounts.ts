/*
 * Keeps the food discounts in one table and derives from it both the type of their ids and a
 * lookup by id, which holds each discount in the shape of the contract.
 */
import type { Discount } from "ulk-domain/sales-api/contract";
import type { SellingHoursId } from "./sellingHours.ts";

export interface DiscountRow extends Pick<Discount, "calculation"> {
  hours?: SellingHoursId;
}

/** Discounts on food for everybody; some only at certain hours. */
export const itemDiscounts = {
  "popcorn-and-drink": { calculation: { type: "PriceOff", priceOff: 1.5 } },
  "early-nachos": {
    calculation: { type: "PercentageOff", percentageOff: 20 },
    hours: "afternoons",
  },
} satisfies Record<string, DiscountRow>;

export type DiscountId = keyof typeof itemDiscounts;

const rows = Object.entries<DiscountRow>(itemDiscounts);

/**
 * A row with hours gets the "Availability" restriction: `early-nachos` has it, `popcorn-and-drink`
 * has an empty list.
 */
export const itemDiscountsById = new Map(
  rows.map(([id, { calculation, hours }]): [string, Discount] => [
    id,
    { id, restrictions: hours ? ["Availability"] : [], rewardIds: [], calculation },
  ]),
);
