/*
 * Gives a guest without a session the ways onward: a button to sign in, one to sign up if the
 * loyalty configuration has a sign-up, and one for offline orders if the phone has stored any. As
 * a MobX observer, the component renders again when observable state that it read while rendering
 * changes. Taps on the logo go to a counter and do not navigate from here.
 */
import { observer } from "mobx-react-lite";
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
import { OfflineOrdersButton } from "../../tickets/OfflineOrdersButton.tsx";
import { AutoOpenTicket } from "../../tickets/reminders/AutoOpenTicket.ts";
import { useStoredUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";
import "./EnforcedSignInOrSignUpPage.css";

const css = cssBlock("nm-enforced-sign-in-or-sign-up-page");

/**
 * The first page of a chain whose app is for members only. When the server has ended their session, their tickets are
 * still on the phone, and must open at the door.
 */
export const EnforcedSignInOrSignUpPage = observer(() => {
  const texts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  // The presence of the sign-up configuration decides, not its contents: even an empty object
  // shows the button.
  const canSignUp = Boolean(useLoyaltyConfiguration().signUp);
  const countTap = useSecretMenuTapCounter();
  const navigateToSignIn = useNavigateToEnforcedSignIn();
  const navigateToSignUp = useNavigateToEnforcedSignUp();
  // The handler is empty, so the page does nothing of its own on the hardware back button.
  useHardwareBackButton(() => {});
  useLeaveWhenSignedIn(useNavigateToIndex());
  // The list may be undefined, which hides the orders button just as an empty list does. Below,
  // Boolean matters: React would render a bare length of 0 as the text "0".
  const { records } = useStoredUpcomingOrders();
  return (
    <Page className={css.block()} showHeader={false}>
      <AutoOpenTicket />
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
        {Boolean(records?.length) && <OfflineOrdersButton />}
      </div>
    </Page>
  );
});
EnforcedSignInOrSignUpPage.displayName = "EnforcedSignInOrSignUpPage";
