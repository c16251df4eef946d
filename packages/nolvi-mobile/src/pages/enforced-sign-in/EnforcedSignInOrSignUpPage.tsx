import {
  useCinemaLogo,
  useLoyaltyConfiguration,
  useLoyaltyGeneralPagesLanguageText,
} from "nolvi-mobile-core/settings";
import { Button } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { CinemaLogo } from "../../frame/CinemaLogo.tsx";
import { Page } from "../../frame/Page.tsx";
import { useSecretMenuTapCounter } from "../../frame/useSecretMenuTapCounter.ts";
import { useLeaveWhenSignedIn } from "../../members/sign-in/useLeaveWhenSignedIn.ts";
import {
  useNavigateToEnforcedSignIn,
  useNavigateToEnforcedSignUp,
  useNavigateToIndex,
} from "../../navigation/destinations.ts";
import { useHardwareBackButton } from "../../navigation/useHardwareBackButton.ts";
import "./EnforcedSignInOrSignUpPage.css";

const css = cssBlock("nm-enforced-sign-in-or-sign-up-page");
/** The first page of a chain whose app is for members only. */
export const EnforcedSignInOrSignUpPage = () => {
  const texts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  const canSignUp = Boolean(useLoyaltyConfiguration().signUp);
  const countTap = useSecretMenuTapCounter();
  const navigateToSignIn = useNavigateToEnforcedSignIn();
  const navigateToSignUp = useNavigateToEnforcedSignUp();
  useHardwareBackButton(() => {});
  useLeaveWhenSignedIn(useNavigateToIndex());
  return (
    <Page className={css.block()} showHeader={false}>
      <h1
        className={css.element("cinema-logo")}
        aria-label={useAppConfigContext().appInfo.appName}
        tabIndex={-1}
        onClick={countTap}
      >
        <CinemaLogo url={useCinemaLogo()} alt="logo" />
      </h1>
      <div className={css.element("sign-in-sign-up")}>
        <Button
          color="Primary"
          label={texts.signInProceedButtonLabel}
          onClick={() => navigateToSignIn()}
        />
        {canSignUp && (
          <Button
            color="Secondary"
            label={texts.signUpProceedButtonLabel}
            onClick={() => navigateToSignUp()}
          />
        )}
      </div>
    </Page>
  );
};
EnforcedSignInOrSignUpPage.displayName = "EnforcedSignInOrSignUpPage";
