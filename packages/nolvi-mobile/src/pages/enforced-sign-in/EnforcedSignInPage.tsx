/*
 * Shows the sign-in form, a prompt to sign up below it if the loyalty configuration has a sign-up,
 * and a carousel of hero banners. A successful submit and useLeaveWhenSignedIn share one
 * navigation function, so both lead to the index page.
 */
import {
  useCinemaLogo,
  useLoyaltyConfiguration,
  useLoyaltyGeneralPagesLanguageText,
  useLoyaltyLanguageText,
} from "nolvi-mobile-core/settings";
import { Button, DisplayText } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { HeroBannerCarousel } from "../../browsing/hero-banner/HeroBannerCarousel.tsx";
import { useHeroBannerSlides } from "../../browsing/hero-banner/useHeroBannerSlides.ts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { SignInForm } from "../../members/sign-in/SignInForm.tsx";
import { useLeaveWhenSignedIn } from "../../members/sign-in/useLeaveWhenSignedIn.ts";
import { useNavigateToEnforcedSignUp, useNavigateToIndex } from "../../navigation/destinations.ts";
import { useHardwareBackButton } from "../../navigation/useHardwareBackButton.ts";
import "./EnforcedSignInPage.css";

const css = cssBlock("nm-enforced-sign-in-page");

export const EnforcedSignInPage = () => {
  const texts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  // The texts may lack components or signInModal. The empty object keeps the destructuring from
  // throwing, and the prompt is then undefined while the rest of the page still renders.
  const { promptText } = useLoyaltyLanguageText().signIn.components?.signInModal ?? {};
  const canSignUp = Boolean(useLoyaltyConfiguration().signUp);
  const navigateToIndex = useNavigateToIndex();
  const navigateToSignUp = useNavigateToEnforcedSignUp();
  useHardwareBackButton(() => {});
  useLeaveWhenSignedIn(navigateToIndex);
  // The logo and the slides come from hooks called within the markup. They stand outside the
  // canSignUp condition and must stay there, because React needs the same hooks in the same order
  // on each render.
  return (
    <Page className={css.block()} logoUrl={useCinemaLogo()}>
      <PageSection className={css.element("sign-in")}>
        <SignInForm
          showSubmitButton
          heading={texts.signInProceedButtonLabel}
          events={{ onAfterSuccessfulSubmit: navigateToIndex }}
        />
      </PageSection>
      {canSignUp && (
        <PageSection className={css.element("sign-up-section")}>
          <DisplayText className={css.element("sign-up-label")} label={promptText} />
          <Button
            className={css.element("sign-up-button")}
            color="Tertiary"
            label={texts.signUpProceedButtonLabel}
            onClick={() => navigateToSignUp()}
          />
        </PageSection>
      )}
      <PageSection className={css.element("carousel")}>
        <HeroBannerCarousel carouselItems={useHeroBannerSlides()} />
      </PageSection>
    </Page>
  );
};
EnforcedSignInPage.displayName = "EnforcedSignInPage";
