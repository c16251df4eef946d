import { observer } from "mobx-react-lite";
import { useSharedConfiguration } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { Page } from "./Page.tsx";
import type { PageProps } from "./Page.tsx";
import { useReloadAppWithError } from "./useReloadApp.ts";

/** A page that only a signed-in member can enter. It is empty while it closes after they have signed out. */
export const MemberOnlyPage = observer(({ children, ...props }: PageProps) => {
  const hasMembers = Boolean(useSharedConfiguration()?.loyalty);
  const isVisible = useIsPageVisible();
  const reloadWithError = useReloadAppWithError();
  const check = useEffectEvent(() => {
    if (!isMemberSignedIn()) reloadWithError("Member not signed in");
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
      {isMemberSignedIn() && children}
    </Page>
  );
});
MemberOnlyPage.displayName = "MemberOnlyPage";
