import { warnOnce } from "../logger/warnOnce.ts";
import { getMemberReward, getMemberRewards } from "../member/account/memberRewards.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";
import {
  type AdvanceBookingPeriod,
  BookingPeriodRestriction,
} from "../sales-api/contract/films.ts";
import type { BookingMode } from "../sales-api/contract/shared.ts";

/** Whether only holders of a member reward may book in this period. */
export const isMemberRewardBookingPeriod = (period: AdvanceBookingPeriod) =>
  period.restriction === BookingPeriodRestriction.MemberReward;

export const getFirstPeriod = (periods: readonly AdvanceBookingPeriod[]) =>
  periods.toSorted((a, b) => Date.parse(a.startsAt) - Date.parse(b.startsAt))[0];

/** Those with the given booking mode, or all. */
export const getPeriodsOfMode = (
  periods: readonly AdvanceBookingPeriod[],
  bookingMode?: BookingMode,
) => periods.filter((period) => !bookingMode || period.orderBookingModes.includes(bookingMode));

/** The first period in which this guest may book, in the given booking mode or in any. */
export const getBookablePeriod = (
  periods: readonly AdvanceBookingPeriod[],
  bookingMode?: BookingMode,
) => getFirstPeriod(getPeriodsOfMode(periods, bookingMode).filter(isOpenToGuest));

/** Whether one of the periods may turn out to be open to this member, whose rewards aren't loaded. */
export const canRewardsOpenOne = (periods: readonly AdvanceBookingPeriod[]) =>
  isMemberSignedIn() && !getMemberRewards() && periods.some(isMemberRewardBookingPeriod);

const isOpenToGuest = (period: AdvanceBookingPeriod) => {
  if (isMemberRewardBookingPeriod(period))
    return getMemberReward(period.rewardId ?? "") !== undefined;
  if (period.restriction === BookingPeriodRestriction.None) return true;
  warnOnce(
    `Cannot access advance booking period with unknown restriction '${String(period.restriction)}'.`,
  );
  return false;
};
