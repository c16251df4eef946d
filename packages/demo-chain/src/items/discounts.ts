import type { Discount, Site } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { isWithinHours } from "./sellingHours.ts";
import type { SellingHoursId } from "./sellingHours.ts";

type DiscountRow = Pick<Discount, "calculation"> & { hours?: SellingHoursId };

/** What makes food cheaper without a member's reward; some only at certain hours. */
export const itemDiscounts = {
  "popcorn-and-drink": { calculation: { type: "PriceOff", priceOff: 1.5 } },
  "early-nachos": {
    calculation: { type: "PercentageOff", percentageOff: 20 },
    hours: "afternoons",
  },
} satisfies Record<string, DiscountRow>;

export type DiscountId = keyof typeof itemDiscounts;

export const itemDiscountsById = new Map(
  Object.entries<DiscountRow>(itemDiscounts).map(
    ([id, { calculation, hours }]): [string, Discount] => [
      id,
      { id, restrictions: hours ? ["Availability"] : [], rewardIds: [], calculation },
    ],
  ),
);

export const isItemDiscountAvailable = (chain: Chain, site: Site, discountId: DiscountId) => {
  const { hours }: DiscountRow = itemDiscounts[discountId];
  return !hours || isWithinHours(hours, chain.now(), site.ianaTimeZoneName);
};
