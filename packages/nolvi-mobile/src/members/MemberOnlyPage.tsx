import { observer } from "mobx-react-lite";
import { useSharedConfiguration } from "nolvi-mobile-core/settings";
import { Fragment, useEffect, useEffectEvent } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Page } from "../frame/Page.tsx";
import type { PageProps } from "../frame/Page.tsx";
import { useReloadAppWithError } from "../frame/useReloadApp.ts";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { SignInAgainModal } from "./sign-in/SignInAgainModal.tsx";
import { useInterruptedSession } from "./useInterruptedSession.ts";

/**
 * A page that only a signed-in member can enter. When the server ends their session, they sign in again over
 * the page and find what they typed; another member finds a new page. It is empty while it closes after they
 * have signed out.
 */
export const MemberOnlyPage = observer(({ children, ...props }: PageProps) => {
  const hasMembers = Boolean(useSharedConfiguration().loyalty);
  const isVisible = useIsPageVisible();
  const { owner, isInterrupted } = useInterruptedSession();
  const reloadWithError = useReloadAppWithError();
  const check = useEffectEvent(() => {
    if (!isMemberSignedIn() && !isInterrupted) reloadWithError("Member not signed in");
  });
  // Only on entering: a member who signs out here is led on by the page.
  useEffect(() => {
    if (isVisible) check();
  }, [isVisible]);
  return (
    <Page
      {...props}
      pageStateErrorMessage={
        hasMembers ? props.pageStateErrorMessage : "Loyalty sign-in is disabled in CMS"
      }
    >
      {(isMemberSignedIn() || isInterrupted) && <Fragment key={owner.key}>{children}</Fragment>}
      <SignInAgainModal show={isVisible && isInterrupted} credentials={owner.member?.credentials} />
    </Page>
  );
});
MemberOnlyPage.displayName = "MemberOnlyPage";
