/*
 * Requests a password reset code for the identifier in the request, without checking that a member
 * is signed in. The identifier check comes first, so nothing is sent if it throws.
 */
import { failAsMemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { CreatePasswordResetCodeErrorCode } from "../../sales-api/contract/errors/members.ts";
import type { MemberCredentials } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { assertMemberIdentifier } from "../session/assertMemberIdentifier.ts";

/** Makes the server send a code, with which the member can set a new password. */
export const createMemberPasswordResetCode = async (
  request: MemberCredentials & { languageTag?: string },
  captchaResponse?: string,
) => {
  assertMemberIdentifier(
    request,
    "Cannot create password reset code",
    "createMemberPasswordResetCode",
  );
  const { EmailOrUsernameNotProvided } = CreatePasswordResetCodeErrorCode;
  // Only this one code is mapped here. The handler rethrows each failure, so the promise resolves,
  // without a value, only when the server accepted the request.
  await ulkapiClient.instance.v1.loyalty.members.passwordReset
    .createCode(request, captchaResponse)
    .catch(failAsMemberError({ [EmailOrUsernameNotProvided]: MemberErrorCode.NoEmailOrUsername }));
};
