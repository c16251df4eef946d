import { getClubLevel } from "../../member/account/loyaltyRecords.ts";
import { getClubMembership } from "../../member/account/memberDetails.ts";

/** Whether the member's level in the club spares them the booking fee. */
export const isBookingFeeExempt = () => {
  const clubLevelId = getClubMembership()?.clubLevelId;
  const clubLevel = clubLevelId === undefined ? undefined : getClubLevel(clubLevelId);
  return clubLevel?.isExemptFromBookingFees ?? false;
};
