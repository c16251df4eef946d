/*
 * Renders the button and password form for deleting a membership, and leaves the deletion itself
 * to the Wexel components. The language settings supply the texts, and a navigation hook supplies
 * where to go once the member is deleted.
 */
import { useLoyaltyLanguageText, useMemberDetailsLanguageText } from "nolvi-mobile-core/settings";
import {
  deleteMemberButtonDefaults,
  WexelDeleteMemberButtonComponent,
  WexelDeleteMemberFormFieldComponent,
  WexelMemberContextComponent,
} from "ulk-ui/member";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";
import { pickOwnTexts } from "../../members/memberTexts.ts";
import { useNavigateAfterSignOut, useNavigateHome } from "../../navigation/destinations.ts";
import { useIsSignInRequired } from "../../navigation/useIsSignInRequired.ts";

/** The modal can be closed without a button. */
const config = { cancelButton: { show: false }, submitButton: { size: "Medium" } } as const;

/** Lets members delete their account. */
export const DeleteMemberSection = () => {
  // Both the omnichannel group and the texts in it may be absent; the context then gets an empty
  // object.
  const { memberContext } = useLoyaltyLanguageText().general.omnichannel ?? {};
  // The two are merged for the button, where a form text replaces a button text of the same key.
  // The password field takes its texts from the form alone.
  const { deleteMemberButton, deleteMemberForm } = useMemberDetailsLanguageText().omnichannel;
  // Decides the way out after deletion: where sign-in is required, the guest takes the route used
  // after signing out, otherwise the one to Home.
  const isSignInRequired = useIsSignInRequired();
  const navigateHome = useNavigateHome();
  const navigateAfterSignOut = useNavigateAfterSignOut();
  return (
    <WexelMemberContextComponent displayText={memberContext ?? {}}>
      <WexelDeleteMemberButtonComponent
        config={config}
        displayText={pickOwnTexts(
          { ...deleteMemberButton, ...deleteMemberForm },
          deleteMemberButtonDefaults,
        )}
        events={{ onMemberDelete: isSignInRequired ? navigateAfterSignOut : navigateHome }}
      >
        <WexelDeleteMemberFormFieldComponent
          name="CurrentPassword"
          {...pickFieldTexts(deleteMemberForm, "CurrentPassword")}
        />
      </WexelDeleteMemberButtonComponent>
    </WexelMemberContextComponent>
  );
};
DeleteMemberSection.displayName = "DeleteMemberSection";
