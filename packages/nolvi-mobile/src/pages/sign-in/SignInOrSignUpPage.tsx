import {
  useLoyaltyGeneralPagesLanguageText,
  useSharedConfiguration,
} from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { withTimeout } from "ulk-domain/http";
import { Tabs } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import type { MemberSignInFormHandle } from "ulk-ui/member";
import { blockingBackdrop, useBackdrop } from "../../context/BackdropContext.ts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { SignInForm } from "../../members/sign-in/SignInForm.tsx";
import { useNavigateAfterSignIn } from "../../navigation/destinations.ts";
import { useOwnPathname } from "../../navigation/useNavigation.ts";
import { loadMemberOrders } from "../../tickets/loadMemberOrders.ts";
import { isInOrderJourney } from "./isInOrderJourney.ts";
import "./SignInOrSignUpPage.css";

const css = cssBlock("nm-sign-in-or-sign-up-page");
const reader = { contentName: "SignInOrSignUpPage" };

/** In milliseconds. The next page shows the orders when they arrive. */
const longestWaitForOrders = 3000;

const waitForMemberOrders = () =>
  withTimeout(loadMemberOrders, longestWaitForOrders).catch(() => {});

/** Leads back to the order that the guest is in the middle of, or else to the member's page. */
const useLeave = () => {
  const pathname = useOwnPathname();
  const navigateAfterSignIn = useNavigateAfterSignIn();
  return () => navigateAfterSignIn(isInOrderJourney(pathname));
};

/** Where a guest becomes a member, or shows that they are one. */
export const SignInOrSignUpPage = () => {
  const texts = useLoyaltyGeneralPagesLanguageText(reader)?.signInOrSignUp ?? {};
  const hasMembers = Boolean(useSharedConfiguration()?.loyalty);
  const [selectedTab, setSelectedTab] = useState<string | number>("SignIn");
  const [isBusy, setIsBusy] = useState(false);
  const { showBackdrop, hideBackdrop } = useBackdrop();
  const signInForm = useRef<MemberSignInFormHandle>(null);
  const leave = useLeave();

  // Enter submits the form without the page's button, which would block the app by itself.
  const handleSubmitting = (isSubmitting: boolean) => {
    setIsBusy(isSubmitting);
    if (isSubmitting) showBackdrop(blockingBackdrop);
    else hideBackdrop();
  };
  const isSigningIn = selectedTab === "SignIn";
  return (
    <Page
      className={css.block()}
      heading={texts.heading}
      isPageLoading={isBusy}
      pageStateErrorMessage={hasMembers ? undefined : "Loyalty sign-in disabled in CMS"}
      navigationBarProps={
        isSigningIn
          ? {
              proceedButtonLabel: texts.signInProceedButtonLabel ?? "",
              isLoading: isBusy,
              onProceedButtonClicked: () => signInForm.current?.attemptSubmit(),
            }
          : undefined
      }
    >
      <PageSection className={css.element("section")}>
        <Tabs
          displayType="Primary"
          selectedTab={selectedTab}
          onTabSelected={setSelectedTab}
          tabs={[
            {
              key: "SignIn",
              title: texts.signInTabLabel,
              content: (
                <SignInForm
                  ref={signInForm}
                  showSubmitButton={false}
                  events={{
                    onFormSubmittingStateChanged: handleSubmitting,
                    onAfterSuccessfulSubmit: async () => {
                      await waitForMemberOrders();
                      leave();
                    },
                  }}
                />
              ),
            },
          ]}
        />
      </PageSection>
    </Page>
  );
};
SignInOrSignUpPage.displayName = "SignInOrSignUpPage";
