/*
 * Puts the sign-in form and, where the chain allows it, the sign-up form into tabs, and leads the
 * guest on after success. The forms draw no submit button of their own: the buttons outside them
 * call attemptSubmit through refs, and the forms report back through events. Both report to the
 * same busy flag, which drives the page's loading state, the buttons and the backdrop. Sign-in
 * uses the page's navigation bar, while the sign-up tab carries its own bar below the form.
 */
import {
  useLoyaltyConfiguration,
  useLoyaltyGeneralPagesLanguageText,
  useSharedConfiguration,
} from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { withTimeout } from "ulk-domain/http";
import { clearNotifications } from "ulk-domain/notifications";
import { cssBlock } from "ulk-ui/frame";
import type { MemberSignInFormHandle, MemberSignUpFormHandle } from "ulk-ui/member";
import { blockingBackdrop, useBackdrop } from "../../context/BackdropContext.ts";
import { PageTabs } from "../../controls/PageTabs.tsx";
import { NavigationBar, NavigationBarBackground } from "../../frame/NavigationBar.tsx";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { SignInForm } from "../../members/sign-in/SignInForm.tsx";
import { SignUpForm } from "../../members/sign-in/SignUpForm.tsx";
import { useLeaveWhenSignedIn } from "../../members/sign-in/useLeaveWhenSignedIn.ts";
import { useNavigateAfterSignIn } from "../../navigation/destinations.ts";
import { useOwnPathname } from "../../navigation/useNavigation.ts";
import { loadMemberOrders } from "../../tickets/loadMemberOrders.ts";
import { isInOrderJourney } from "./isInOrderJourney.ts";
import "./SignInOrSignUpPage.css";

const css = cssBlock("nm-sign-in-or-sign-up-page");

/** In milliseconds. The next page shows the orders when they arrive. */
const longestWaitForOrders = 1000;

/**
 * Swallows a failure, so orders that can't be loaded don't hold back a guest who has signed in.
 * The wait is limited to 1000 ms, one second.
 */
const waitForMemberOrders = () =>
  withTimeout(loadMemberOrders, longestWaitForOrders).catch(() => {});

/** Leads back to the order that the guest is in the middle of, or else to the member's page. */
const useLeave = () => {
  const pathname = useOwnPathname();
  const navigateAfterSignIn = useNavigateAfterSignIn();
  // The path is the one from the latest drawing, but the cart is counted when this runs. On a food
  // path, a cart with 1 item leads back to the order and an empty one doesn't.
  return () => navigateAfterSignIn(isInOrderJourney(pathname));
};

/** Where a guest becomes a member, or shows that they are one. */
export const SignInOrSignUpPage = () => {
  const texts = useLoyaltyGeneralPagesLanguageText().signInOrSignUp;
  // Without a loyalty setting the page shows an error state, since there are no members to sign
  // in.
  const hasMembers = Boolean(useSharedConfiguration().loyalty);
  const canSignUp = Boolean(useLoyaltyConfiguration().signUp);
  // Has to match a tab's key. It starts with sign-in because that tab is in the list under either
  // configuration.
  const [selectedTab, setSelectedTab] = useState<string | number>("SignIn");
  const [isBusy, setIsBusy] = useState(false);
  const { showBackdrop, hideBackdrop } = useBackdrop();
  const signInForm = useRef<MemberSignInFormHandle>(null);
  const signUpForm = useRef<MemberSignUpFormHandle>(null);
  const leave = useLeave();
  useLeaveWhenSignedIn(leave);

  // What the page's button does by itself: Enter submits the form without it.
  const handleSubmitting = (isSubmitting: boolean) => {
    setIsBusy(isSubmitting);
    // Old messages go when an attempt starts. The end of an attempt only hides the backdrop, so a
    // message that the attempt itself has raised stays readable.
    if (isSubmitting) {
      clearNotifications();
      showBackdrop(blockingBackdrop);
    } else hideBackdrop();
  };
  const signInTab = {
    key: "SignIn",
    title: texts.signInTabLabel,
    content: (
      <SignInForm
        ref={signInForm}
        showSubmitButton={false}
        events={{
          onFormSubmittingStateChanged: handleSubmitting,
          // Unlike sign-up, which leaves at once, this waits for the orders first, so that the
          // next page can often show them straight away.
          onAfterSuccessfulSubmit: async () => {
            await waitForMemberOrders();
            leave();
          },
        }}
      />
    ),
  };
  const signUpTab = {
    key: "SignUp",
    title: texts.signUpTabLabel,
    content: (
      <>
        <SignUpForm
          ref={signUpForm}
          showSubmitButton={false}
          events={{
            onFormSubmittingStateChanged: handleSubmitting,
            onAfterSuccessfulSubmit: leave,
          }}
        />
        <NavigationBar
          backgroundType={NavigationBarBackground.Inline}
          proceedButtonLabel={texts.signUpProceedButtonLabel}
          isLoading={isBusy}
          onProceedButtonClicked={() => signUpForm.current?.attemptSubmit()}
        />
      </>
    ),
  };
  return (
    <Page
      className={css.block()}
      heading={texts.heading}
      isPageLoading={isBusy}
      pageStateErrorMessage={hasMembers ? undefined : "Loyalty sign-in disabled in CMS"}
      navigationBarProps={
        selectedTab === signInTab.key
          ? {
              proceedButtonLabel: texts.signInProceedButtonLabel,
              isLoading: isBusy,
              // Before the form has mounted the ref is null, and a tap then does nothing.
              onProceedButtonClicked: () => signInForm.current?.attemptSubmit(),
            }
          : undefined
      }
    >
      <PageSection className={css.element("section")}>
        <PageTabs
          selectedTab={selectedTab}
          onTabSelected={setSelectedTab}
          tabs={canSignUp ? [signInTab, signUpTab] : [signInTab]}
          keepContent
        />
      </PageSection>
    </Page>
  );
};
SignInOrSignUpPage.displayName = "SignInOrSignUpPage";
