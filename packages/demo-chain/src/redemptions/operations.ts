import { cardOperations } from "./cardOperations.ts";
import { schemeOperations } from "./schemeOperations.ts";
import { voucherOperations } from "./voucherOperations.ts";

/** Everything that pays for tickets besides money. */
export const redemptionOperations = {
  ...schemeOperations,
  ...voucherOperations,
  ...cardOperations,
};
