import {
  type AdvanceBookingPeriod,
  BookingPeriodRestriction,
} from "../sales-api/contract/films.ts";

/** Whether only holders of a member reward may book in this period. */
export const isMemberRewardBookingPeriod = (period: AdvanceBookingPeriod) =>
  period.restriction === BookingPeriodRestriction.MemberReward;
