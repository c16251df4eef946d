import { useLoyaltyConfiguration } from "nolvi-mobile-core/settings";
import { getUnexpiredMemberRewards } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { LoadingState } from "ulk-domain/stores";
import { useRefreshMember } from "ulk-ui/frame";

/** Loads the member's rewards. Undefined until it is known whether there are any. Use it in an observer. */
export const useHasAvailableMemberRewards = () => {
  const { loadingState } = useRefreshMember();
  const areShown = Boolean(useLoyaltyConfiguration().memberRewards);
  if (!areShown || !isMemberSignedIn()) return false;
  const rewards = getUnexpiredMemberRewards();
  if (!rewards && loadingState === LoadingState.Loading) return undefined;
  return rewards !== undefined && rewards.length > 0;
};
