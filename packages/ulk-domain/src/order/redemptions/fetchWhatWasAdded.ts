import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { reloadOrder } from "../lifecycle/reloadOrder.ts";

const alreadyAddedCodes: readonly number[] = [
  OrderErrorCode.VoucherAlreadyAdded,
  OrderErrorCode.MemberTicketRedemptionCardAlreadyAddedForTicketType,
  OrderErrorCode.ThirdPartyMemberCardAlreadyAdded,
];

/**
 * For what the order is said to have already: when the answer to an earlier try was lost, the app
 * doesn't know it yet.
 */
export const fetchWhatWasAdded = async (error: unknown) => {
  if (!(error instanceof OrderError) || !alreadyAddedCodes.includes(error.errorCode)) return;
  await reloadOrder(false).catch((failure: unknown) =>
    logger.error("Failed to load what the order has already.", failure),
  );
};
