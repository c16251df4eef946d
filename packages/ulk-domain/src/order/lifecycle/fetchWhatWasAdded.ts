import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { getOrder } from "./currentOrder.ts";
import { refetchOrder } from "./refetchOrder.ts";

const alreadyAddedCodes: readonly number[] = [
  OrderErrorCode.VoucherAlreadyAdded,
  OrderErrorCode.MemberTicketRedemptionCardAlreadyAddedForTicketType,
  OrderErrorCode.ThirdPartyMemberCardAlreadyAdded,
  OrderErrorCode.GiftCardAlreadyAdded,
  // A gift card that has paid everything leaves nothing to pay for the next try.
  GenericErrorCode.UnknownError,
];

/**
 * For what the order is said to have already: when the answer to an earlier try was lost on a bad
 * network, the app may not know it yet.
 */
export const fetchWhatWasAdded = async (error: unknown) => {
  const order = getOrder();
  if (order && error instanceof OrderError && alreadyAddedCodes.includes(error.errorCode))
    await refetchOrder(order);
};
