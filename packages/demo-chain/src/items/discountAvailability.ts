import type { DiscountAvailability, Site } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { itemDiscounts } from "./discounts.ts";
import type { DiscountRow } from "./discounts.ts";
import { isWithinHours } from "./siteHours.ts";

/** Which discounts on food a cinema offers now. */
export const itemDiscountAvailabilitiesAt = (chain: Chain, site: Site): DiscountAvailability[] =>
  Object.entries<DiscountRow>(itemDiscounts).map(([discountId, { hours }]) => ({
    discountId,
    isAvailable: !hours || isWithinHours(hours, chain.now(), site),
  }));
