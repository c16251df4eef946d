/*
 * Puts together the member's page: summary, upcoming orders, rewards where the chain has them,
 * links to other pages and the sign-out button. Data is not passed between these parts; each child
 * reads its own settings and stores. The page itself starts the refresh of member and orders, and
 * holds the sign-out state that covers the whole page.
 */
import { useLoyaltyConfiguration } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import { MobileButton } from "../../controls/MobileButton.tsx";
import { MemberOnlyPage } from "../../members/MemberOnlyPage.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { useMemberAccountTexts, useSignMemberOut } from "../../frame/useSignMemberOut.ts";
import { MemberRewardsCard } from "../../members/rewards/MemberRewardsCard.tsx";
import { MemberDetailsSummary } from "./MemberDetailsSummary.tsx";
import { MemberNavigationList } from "./MemberNavigationList.tsx";
import { MemberOrdersCard } from "./MemberOrdersCard.tsx";
import { useFreshMember } from "./useFreshMember.ts";
import "./MemberPage.css";

const css = cssBlock("nm-member-page");

/** Who the member is, what they have, and the way to their other pages. */
export const MemberPage = () => {
  const { heading, signOutButtonLabel } = useMemberAccountTexts();
  // Without this setting the rewards card and the divider before it are both left out, so no two
  // dividers meet.
  const { memberRewards } = useLoyaltyConfiguration();
  // Requests the member and their orders together when the page becomes visible, and again through
  // useLoadOnReturn. The result is not returned here.
  useFreshMember();
  // While signing out, the flag puts both the page and the button in their loading state.
  const [isSigningOut, signOut] = useSignMemberOut();
  return (
    <MemberOnlyPage
      className={css.block()}
      heading={heading}
      isPageLoading={isSigningOut}
      enableRefresh
    >
      <PageSection className={css.element("summary")}>
        <MemberDetailsSummary />
      </PageSection>
      <Divider />
      <MemberOrdersCard />
      {memberRewards && (
        <>
          <Divider />
          <MemberRewardsCard />
        </>
      )}
      <Divider />
      <PageSection className={css.element("navigation-list")}>
        <MemberNavigationList />
        <div className={css.element("sign-out-button-wrapper")}>
          <MobileButton
            color="Secondary"
            expand="block"
            label={signOutButtonLabel}
            loading={isSigningOut}
            onClick={() => void signOut()}
          />
        </div>
      </PageSection>
    </MemberOnlyPage>
  );
};
MemberPage.displayName = "MemberPage";
