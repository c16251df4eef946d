import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import { stores } from "../../stores/stores.ts";
import { clearMember } from "./clearMember.ts";
import { beginSession, isMemberSignedIn } from "./isMemberSignedIn.ts";
import { loadMember } from "./loadMember.ts";
import { announceSessionEvent } from "./sessionEvents.ts";

/**
 * Another tab has signed this one's member out, or another in. What the last member was ordering ends with them
 * if there is another; otherwise it goes on without a member. The host app isn't told: the other tab has done it.
 */
export const followOtherTab = (isSignedIn: boolean) => {
  const isReplaced = isMemberSignedIn() && isSignedIn;
  beginSession({ isOtherMember: isReplaced });
  if (isMemberSignedIn()) clearMember(isReplaced ? "signedOut" : "refused");
  if (!isSignedIn) return;
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = true;
  });
  void loadMember()
    .catch((error: unknown) => logger.error("Failed to load the member of another tab.", error))
    .then(() => announceSessionEvent("signedIn"));
};
