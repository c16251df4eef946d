/*
 * Draws the rewards of a signed-in member inside the member-only page frame and leaves out those
 * that the loyalty configuration marks for hiding. The ids to hide become a filter function for
 * the list, which runs inside the member context so that both share one place on the page.
 */
import {
  excludeRewardsById,
  useLoyaltyConfiguration,
  useLoyaltyLanguageText,
  useMemberRewardsLanguageText,
} from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import { WexelMemberContextComponent } from "ulk-ui/member";
import { MemberOnlyPage } from "../../members/MemberOnlyPage.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { MobileMemberRewardList } from "../../members/rewards/MobileMemberRewardList.tsx";
import "./MemberRewardsPage.css";

const css = cssBlock("nm-member-rewards-page");

export const MemberRewardsPage = () => {
  const { heading } = useMemberRewardsLanguageText().pages.memberRewards;
  const { memberContext } = useLoyaltyLanguageText().general.omnichannel ?? {};
  // Without a setting for member rewards this is undefined and the list gets no filter; an empty
  // array still makes one, with no ids to exclude.
  const { rewardIdsToHide } = useLoyaltyConfiguration().memberRewards ?? {};
  return (
    <MemberOnlyPage className={css.block()} heading={heading} enableRefresh>
      <PageSection>
        <WexelMemberContextComponent displayText={memberContext ?? {}}>
          <MobileMemberRewardList
            rewardFilterFn={
              rewardIdsToHide && ((rewards) => excludeRewardsById(rewards, rewardIdsToHide))
            }
          />
        </WexelMemberContextComponent>
      </PageSection>
    </MemberOnlyPage>
  );
};
MemberRewardsPage.displayName = "MemberRewardsPage";
