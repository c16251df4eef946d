import {
  getMemberCards,
  loadMemberRewardAvailabilities,
  loadMemberRewards,
} from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import {
  getTicketPrices,
  hasRewardAvailabilityRestriction,
  isMemberRewardTicketPrice,
} from "ulk-domain/order/prices";
import { LoadingState } from "ulk-domain/stores";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import type { TicketPickerTexts } from "./ticketPickerDisplayText.ts";

const errorId = notificationId(
  "ticket-picker",
  NotificationType.Error,
  "failed-to-load-reward-availabilities",
);

/** Whether the server decides for each showtime which tickets the member's rewards pay for. */
const hasRewardAvailabilityTickets = (showtimeId: string) =>
  (getTicketPrices(showtimeId) ?? []).some(
    (price) =>
      isMemberRewardTicketPrice(price) &&
      price.rewardId &&
      hasRewardAvailabilityRestriction(price.rewardId),
  );

const loadRewards = async (showtimeId: string, hasRewards: boolean) => {
  if (!hasRewards) return;
  await loadMemberRewards();
  if (hasRewardAvailabilityTickets(showtimeId)) await loadMemberRewardAvailabilities(showtimeId);
};

/**
 * Loads which tickets of a showtime the member can buy with rewards, and returns whether it still
 * does. Needs the showtime's ticket prices. Use it in an observer.
 */
export const useMemberRewards = (showtimeId: string, displayText: TicketPickerTexts) => {
  const hasRewards = isMemberSignedIn() && getMemberCards()?.length !== 0;
  const { loadingState } = useLoadingState({
    load: loadRewards,
    args: [showtimeId, hasRewards],
    onError: (error) =>
      showErrorNotification(
        {
          id: errorId,
          title: displayText.errorFailedToLoadRewardAvailabilitiesTitle,
          messages: [displayText.errorFailedToLoadRewardAvailabilitiesMessage],
        },
        error,
      ),
  });
  return hasRewards && loadingState === LoadingState.Loading;
};
