import { loadMemberRewards } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { useLoadingState } from "./useLoadingState.ts";

const loadRewardsIf = async (isSignedIn: boolean) => {
  if (isSignedIn) await loadMemberRewards();
};

/** Loads the member's rewards, which can open showtimes early. Use it in an observer. */
export const useRefreshMember = () =>
  useLoadingState({ load: loadRewardsIf, args: [isMemberSignedIn()] });
