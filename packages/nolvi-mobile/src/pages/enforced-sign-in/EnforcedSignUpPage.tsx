/*
 * Shows the sign-up form and leads to the index page, either after a successful submit or through
 * useLeaveWhenSignedIn.
 */
import { useCinemaLogo, useLoyaltyGeneralPagesLanguageText } from "nolvi-mobile-core/settings";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { SignUpForm } from "../../members/sign-in/SignUpForm.tsx";
import { useLeaveWhenSignedIn } from "../../members/sign-in/useLeaveWhenSignedIn.ts";
import { useNavigateToIndex } from "../../navigation/destinations.ts";
import { useHardwareBackButton } from "../../navigation/useHardwareBackButton.ts";

export const EnforcedSignUpPage = () => {
  // The form's heading is the label of the sign-up button on the pages that lead here, so a
  // changed text changes in all these places.
  const texts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  const navigateToIndex = useNavigateToIndex();
  // An empty handler: the page itself does not go back on the hardware button.
  useHardwareBackButton(() => {});
  useLeaveWhenSignedIn(navigateToIndex);
  return (
    <Page className="nm-enforced-sign-up-page" logoUrl={useCinemaLogo()}>
      <PageSection>
        <SignUpForm
          showSubmitButton
          heading={texts.signUpProceedButtonLabel}
          events={{ onAfterSuccessfulSubmit: () => navigateToIndex() }}
        />
      </PageSection>
    </Page>
  );
};
EnforcedSignUpPage.displayName = "EnforcedSignUpPage";
