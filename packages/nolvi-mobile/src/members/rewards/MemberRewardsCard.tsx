/*
 * Puts up to four of a member's unexpired rewards on a card, without those that the settings hide.
 * The card counts the rewards itself to choose layout and modifiers, while the list gets a filter
 * that leaves out the same ids before it sorts by instance number and cuts. A single reward is
 * laid out as a grid with no way to view all; any other count gives a carousel.
 */
import { observer } from "mobx-react-lite";
import { excludeRewardsById, useLoyaltyConfiguration } from "nolvi-mobile-core/settings";
import { getUnexpiredMemberRewards } from "ulk-domain/member/account";
import { cssBlock } from "ulk-ui/frame";
import { MemberRewardListMode, RewardActionButtonMode } from "ulk-ui/member";
import { useMemberAccountTexts } from "../../frame/useSignMemberOut.ts";
import { useNavigateToRewards } from "../../navigation/destinations.ts";
import { LoyaltyListWrapper } from "../LoyaltyListWrapper.tsx";
import { MobileMemberRewardList } from "./MobileMemberRewardList.tsx";

const css = cssBlock("nm-member-rewards-card");
const maximumRewards = 4;

/** The member's first rewards. The short form has no heading, and its last tile leads to all of them. */
export const MemberRewardsCard = observer(({ short = false }: { short?: boolean }) => {
  const { rewardsCountHeading, viewAllRewardsButtonLabel } = useMemberAccountTexts();
  // Without these settings, or without ids in them, nothing is hidden.
  const { rewardIdsToHide = [] } = useLoyaltyConfiguration().memberRewards ?? {};
  const navigateToRewards = useNavigateToRewards();
  const rewards = getUnexpiredMemberRewards();
  // Undefined when there is no list of rewards, which is not the same as 0: only 0 sets the empty
  // modifier. The count is taken before the cut, so of seven rewards with two hidden the wrapper
  // gets 5 while the list keeps 4.
  const count = rewards && excludeRewardsById(rewards, rewardIdsToHide).length;
  const isSingle = count === 1;
  const modifiers = { short, empty: count === 0 };
  const list = (
    <MobileMemberRewardList
      mode={isSingle ? MemberRewardListMode.Grid : MemberRewardListMode.Carousel}
      actionButton={{ show: short && !isSingle, mode: RewardActionButtonMode.ListItem }}
      rewardFilterFn={(sorted) =>
        excludeRewardsById(sorted, rewardIdsToHide)
          .toSorted((one, other) => one.instanceNumber - other.instanceNumber)
          .slice(0, maximumRewards)
      }
      events={{ onActionButtonClicked: navigateToRewards }}
    />
  );
  if (short) return <div className={css.block(modifiers)}>{list}</div>;
  return (
    <LoyaltyListWrapper
      className={css.block(modifiers)}
      itemCount={count}
      headerTemplate={rewardsCountHeading}
      viewAllButton={
        isSingle ? undefined : { label: viewAllRewardsButtonLabel, onClick: navigateToRewards }
      }
    >
      {list}
    </LoyaltyListWrapper>
  );
});
MemberRewardsCard.displayName = "MemberRewardsCard";
