import { useEffect, useEffectEvent } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { waitForTransition } from "../../navigation/useIsTransitionAnimationCompleted.ts";

/** For pages where guests sign in. The browser's Forward button opens them again for a member, who is led on. */
export const useLeaveWhenSignedIn = (leave: () => void) => {
  const isVisible = useIsPageVisible();
  const check = useEffectEvent(async () => {
    if (!isMemberSignedIn()) return;
    await waitForTransition();
    leave();
  });
  // Only on entering: who signs in here is led on by the form.
  useEffect(() => {
    if (isVisible) void check();
  }, [isVisible]);
};
