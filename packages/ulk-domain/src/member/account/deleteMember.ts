import { failAsMemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { DeleteMemberErrorCode } from "../../sales-api/contract/errors/members.ts";
import { DeleteMemberValidationType } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { clearMember } from "../session/clearMember.ts";
import { onSessionEvent } from "../session/sessionEvents.ts";
import { confirmMemberChange } from "./changeMember.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

const ignore = () => {};

/**
 * For a deletion whose response was lost: the account is gone if the server now refuses the session.
 * Nobody can sign in again then, so the member leaves as if they had signed out.
 */
const watchForRefusal = () => {
  let isRefused = false;
  const stop = onSessionEvent({
    signedIn: ignore,
    signedOut: ignore,
    refused: () => {
      isRefused = true;
      clearMember("signedOut");
    },
  });
  return { isRefused: () => isRefused, stop };
};

/** Ends the membership, but not always the session: sign the member out next. */
export const deleteMember = async (currentPassword: string, captchaResponse?: string) => {
  assertMemberSignedIn("Cannot delete member when no user is signed in.");
  const { deleteCurrent, getCurrent } = ulkapiClient.instance.v1.loyalty.members;
  const request = { type: DeleteMemberValidationType.ValidatePassword, currentPassword };
  let session: ReturnType<typeof watchForRefusal> | undefined;
  try {
    await confirmMemberChange({
      send: (captcha) => deleteCurrent(request, captcha),
      captchaResponse,
      findProof: async () => {
        const { isRefused } = (session ??= watchForRefusal());
        if (!isRefused())
          await getCurrent().catch((failure: unknown) => {
            if (!isRefused()) throw failure;
          });
        return isRefused() || undefined;
      },
    });
  } catch (failure) {
    failAsMemberError({
      [DeleteMemberErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
      [DeleteMemberErrorCode.ExistingSubscription]: MemberErrorCode.CurrentSubscriptionExists,
      [DeleteMemberErrorCode.InvalidValidationTypeForMemberAuthenticationMethod]:
        MemberErrorCode.InvalidValidationTypeForMemberAuthenticationMethod,
    })(failure);
  } finally {
    session?.stop();
  }
};
