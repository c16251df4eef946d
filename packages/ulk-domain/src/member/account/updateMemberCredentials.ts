import { failAsMemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import {
  UpdateEmailErrorCode,
  UpdatePasswordErrorCode,
  UpdateUsernameErrorCode,
} from "../../sales-api/contract/errors/members.ts";
import type { MemberCredentials } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { changeMember, reloadChangedMember } from "./changeMember.ts";
import { assertMemberLoaded } from "./memberGuards.ts";

const getOperations = () => ulkapiClient.instance.v1.loyalty.members.update;

/** Fails only if the change itself does: otherwise a second try would report the name as taken. */
const changeCredentials = async (changes: MemberCredentials, call: () => Promise<unknown>) => {
  await changeMember(call, ({ credentials }) => ({ credentials: { ...credentials, ...changes } }));
  await reloadChangedMember();
};

export const updateMemberEmail = async (
  request: { email: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member email");
  const { email } = request;
  await changeCredentials({ email }, () =>
    getOperations()
      .setEmail(request, captchaResponse)
      .catch(
        failAsMemberError({
          [UpdateEmailErrorCode.InvalidEmail]: MemberErrorCode.InvalidEmailFormat,
          [UpdateEmailErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
          [UpdateEmailErrorCode.EmailAlreadyRegistered]: MemberErrorCode.EmailAlreadyRegistered,
        }),
      ),
  );
};

export const updateMemberUsername = async (
  request: { username: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member username");
  const { username } = request;
  await changeCredentials({ username }, () =>
    getOperations()
      .setUsername(request, captchaResponse)
      .catch(
        failAsMemberError({
          [UpdateUsernameErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
          [UpdateUsernameErrorCode.UsernameAlreadyRegistered]:
            MemberErrorCode.UsernameAlreadyRegistered,
        }),
      ),
  );
};

export const updateMemberPassword = async (
  request: { password: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member password");
  await getOperations()
    .setPassword(request, captchaResponse)
    .catch(
      failAsMemberError({
        [UpdatePasswordErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
      }),
    );
};
