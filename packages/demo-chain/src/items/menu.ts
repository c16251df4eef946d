import type { Item, ItemPostalDeliveryMethod } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";

/** Everything that the counters of the chain sell. */
export const itemsOf = perChain(() => new Map<string, Item>());

export const postalDeliveryMethodsOf = perChain(() => new Map<string, ItemPostalDeliveryMethod>());
