import { cardOperations } from "./cardOperations.ts";
import { schemeOperations } from "./schemeOperations.ts";
import { voucherOperations } from "./voucherOperations.ts";

/** Vouchers and cards that pay for tickets. */
export const redemptionOperations = {
  ...schemeOperations,
  ...voucherOperations,
  ...cardOperations,
};
