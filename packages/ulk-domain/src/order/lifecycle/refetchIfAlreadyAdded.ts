import { GenericErrorCode } from "../../errors/DomainError.ts";
import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { getOrder } from "./currentOrder.ts";
import { refetchOrder } from "./refetchOrder.ts";

const alreadyAddedCodes: readonly number[] = [
  OrderErrorCode.VoucherAlreadyAdded,
  OrderErrorCode.MemberTicketRedemptionCardAlreadyAddedForTicketType,
  OrderErrorCode.ThirdPartyMemberCardAlreadyAdded,
  OrderErrorCode.GiftCardAlreadyAdded,
  // A second attempt fails with this after a gift card has paid everything.
  GenericErrorCode.UnknownError,
];

/**
 * For errors that something was added already: if the response to an earlier attempt was lost, the
 * app doesn't know it yet.
 */
export const refetchIfAlreadyAdded = async (error: unknown) => {
  const order = getOrder();
  if (order && error instanceof OrderError && alreadyAddedCodes.includes(error.errorCode))
    await refetchOrder(order);
};
