/*
 * Changes the member's e-mail address, user name or password, each confirmed by the current
 * password. The first two share `changeCredentials`, which sends the change, puts the new value
 * among the stored credentials and then reloads the member. The password changes nothing in the
 * stored member, so it goes through `confirmMemberChange` directly, with its own check for whether
 * the change has arrived. Each update translates the server's error codes into those of
 * `MemberErrorCode`.
 */
import { failAsMemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import {
  UpdateEmailErrorCode,
  UpdatePasswordError,
  UpdatePasswordErrorCode,
  UpdateUsernameErrorCode,
} from "../../sales-api/contract/errors/members.ts";
import type { MemberCredentials } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { changeMember, confirmMemberChange, reloadChangedMember } from "./changeMember.ts";
import { assertMemberLoaded } from "./memberGuards.ts";

/**
 * A function and not a constant, so that the client's `instance` is read at each call and not when
 * the module is loaded.
 */
const getOperations = () => ulkapiClient.instance.v1.loyalty.members.update;

/** Fails only if the change itself does: otherwise a second try would report the name as taken. */
const changeCredentials = async (
  changes: MemberCredentials,
  send: (captchaResponse?: string) => Promise<unknown>,
  codes: Parameters<typeof failAsMemberError>[0],
  captchaResponse?: string,
) => {
  await changeMember(
    send,
    ({ credentials }) => ({ credentials: { ...credentials, ...changes } }),
    captchaResponse,
  ).catch(failAsMemberError(codes));
  // Comes after the `catch`, so a failure in here isn't translated as if the server had refused
  // the change.
  await reloadChangedMember();
};

export const updateMemberEmail = async (
  request: { email: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member email");
  // Only the address goes on to the stored credentials. The whole request, with the current
  // password, is used just for sending.
  const { email } = request;
  await changeCredentials(
    { email },
    (captcha) => getOperations().setEmail(request, captcha),
    {
      [UpdateEmailErrorCode.InvalidEmail]: MemberErrorCode.InvalidEmailFormat,
      [UpdateEmailErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
      [UpdateEmailErrorCode.EmailAlreadyRegistered]: MemberErrorCode.EmailAlreadyRegistered,
    },
    captchaResponse,
  );
};

export const updateMemberUsername = async (
  request: { username: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member username");
  const { username } = request;
  await changeCredentials(
    { username },
    (captcha) => getOperations().setUsername(request, captcha),
    {
      [UpdateUsernameErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
      [UpdateUsernameErrorCode.UsernameAlreadyRegistered]:
        MemberErrorCode.UsernameAlreadyRegistered,
    },
    captchaResponse,
  );
};

/** Sets the password to itself, which only the right one allows. */
const isPassword = async (password: string) => {
  try {
    await getOperations().setPassword({ password, currentPassword: password });
    return true;
  } catch (failure) {
    // The server's refusal is an answer: the password is a different one. Other failures, such as
    // a lost connection, prove nothing and are passed on.
    if (failure instanceof UpdatePasswordError) return false;
    throw failure;
  }
};

export const updateMemberPassword = async (
  request: { password: string; currentPassword: string },
  captchaResponse?: string,
) => {
  assertMemberLoaded("Cannot update member password");
  await confirmMemberChange({
    // If the check runs, it tries the new password as the current one: when that works, the change
    // has arrived. A wrong password gives undefined, which is no proof, instead of false.
    send: (captcha) => getOperations().setPassword(request, captcha),
    captchaResponse,
    // Checking a password needs a captcha, too.
    findProof: captchaResponse
      ? undefined
      : async () => (await isPassword(request.password)) || undefined,
  }).catch(
    failAsMemberError({
      [UpdatePasswordErrorCode.InvalidCurrentPassword]: MemberErrorCode.InvalidCurrentPassword,
    }),
  );
};
