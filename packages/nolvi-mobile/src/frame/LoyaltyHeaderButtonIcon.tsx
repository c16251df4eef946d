/*
 * Picks what the member button in the header shows, from two facts: whether a member is signed in
 * and whether this is their page. It draws only the picture and handles no taps itself.
 */
import { observer } from "mobx-react-lite";
import { useLoyaltyLanguageText } from "nolvi-mobile-core/settings";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { WexelMemberContextComponent, WexelMemberPhotoComponent } from "ulk-ui/member";
import "./LoyaltyHeaderButtonIcon.css";

const css = cssBlock("nm-loyalty-header-button-icon");

/** The member's picture; sign out on their own page, sign in for guests. */
export const LoyaltyHeaderButtonIcon = observer(({ isMemberPage }: { isMemberPage: boolean }) => {
  // Read before the early return, as a hook has to run on each render.
  const texts = useLoyaltyLanguageText().general.omnichannel;
  // A signed-in member sees the photo on other pages but "run-away" on their own. Past this point
  // isMemberPage alone picks the icon.
  if (isMemberSignedIn() && !isMemberPage)
    return (
      <span className={css.element("avatar")}>
        <WexelMemberContextComponent
          config={{ showErrorMessage: false }}
          displayText={texts?.memberContext ?? {}}
        >
          <WexelMemberPhotoComponent />
        </WexelMemberContextComponent>
      </span>
    );
  return (
    <span className={css.element("icon-container")}>
      <Icon name={isMemberPage ? "run-away" : "user-plus"} className={css.element("icon")} />
    </span>
  );
});
LoyaltyHeaderButtonIcon.displayName = "LoyaltyHeaderButtonIcon";
