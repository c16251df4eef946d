import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

/** Whether the member's level in the club spares them the booking fee. */
export const isBookingFeeExempt = () => {
  const member = getLastPayload(stores.loyaltyTemporary.data.member);
  const clubLevelId = member?.clubMembership?.clubLevelId ?? "";
  return (
    getLastPayload(stores.loyalty.data.clubLevelsById[clubLevelId])?.isExemptFromBookingFees ??
    false
  );
};
