import { failAsMemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { DeleteMemberErrorCode } from "../../sales-api/contract/errors/members.ts";
import { DeleteMemberValidationType } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

/** Ends the membership, but not the session: sign the member out next. */
export const deleteMember = async (currentPassword: string, captchaResponse?: string) => {
  assertMemberSignedIn("Cannot delete member when no user is signed in.");
  await ulkapiClient.instance.v1.loyalty.members
    .deleteCurrent(
      { type: DeleteMemberValidationType.ValidatePassword, currentPassword },
      captchaResponse,
    )
    .catch(
      failAsMemberError({
        [DeleteMemberErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
        [DeleteMemberErrorCode.ExistingSubscription]: MemberErrorCode.CurrentSubscriptionExists,
        [DeleteMemberErrorCode.InvalidValidationTypeForMemberAuthenticationMethod]:
          MemberErrorCode.InvalidValidationTypeForMemberAuthenticationMethod,
      }),
    );
};
