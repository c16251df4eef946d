import { assetOperations } from "./assets.ts";
import { refundOperations } from "./refunds.ts";
import { surveyOperations } from "./surveys.ts";
import { swapSeatsOperations } from "./swapSeats.ts";
import { visitOperations } from "./visitOperations.ts";

/** Everything that guests can do with what they have bought. */
export const completedOrderOperations = {
  ...visitOperations,
  ...assetOperations,
  ...refundOperations,
  ...surveyOperations,
  ...swapSeatsOperations,
};
