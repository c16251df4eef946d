/*
 * Creates, reads and deletes members, signs them in and resets their passwords. The three ways to
 * sign in share `signIn`, and differ in address and in whether a token comes back. Most calls pass
 * failures to an error family through `failAs`, so callers can tell a refusal by its kind. What
 * members do with their account once signed in comes from `memberAccount`, merged into the same
 * `members` object.
 */
import {
  CreateMemberError,
  CreatePasswordResetCodeError,
  DeleteMemberError,
  ResetPasswordError,
  SignInError,
  ValidateEmailAvailabilityError,
} from "./contract/errors/members.ts";
import type {
  CreateMemberResponse,
  CreateMemberRequest,
  DeleteMemberRequest,
  MemberAuthToken,
  SignInRequest,
} from "./contract/member-account.ts";
import type { LoyaltyMasterData, MemberResponse, MemberCredentials } from "./contract/members.ts";
import { createMemberResponse, loyaltyMasterData, memberResponse } from "./defaults/members.ts";
import type { Transport } from "./createTransport.ts";
import { decodeToken } from "./decodeToken.ts";
import { failAs } from "./failures.ts";
import { memberAccount } from "./memberAccount.ts";
import { path } from "./path.ts";
import type { Path } from "./path.ts";
import { countsOnce, withCaptcha } from "./withCaptcha.ts";

/** Storing an invalid token would end the member's session with the next request. */
const checkToken = (token?: MemberAuthToken) => {
  // Also covers an empty response or one without a token. The `!` below relies on this call
  // throwing in those cases.
  decodeToken(token?.access_token ?? "", "The response contains no valid member token.");
  return token!;
};

/** Membership: becoming a member, signing in, and the member's own data. */
export const loyalty = (transport: Transport) => {
  // Renamed because `delete` is a reserved word and can't be a variable.
  const { get, post, delete: remove } = transport;

  /**
   * Sends a form without the empty fields, and only once: a renewal's token may be used up by then, and whoever
   * signs in can do nothing else until this ends.
   */
  const signIn = (address: Path, request: SignInRequest, captchaResponse?: string) => {
    // Each field becomes one pair or nothing. For example, `{ a: "x", b: undefined, c: true }`
    // gives `[["a", "x"], ["c", "true"]]`. A `false` or 0 would be left out as well.
    const fields = Object.entries(request).flatMap(([name, value]) =>
      value ? [[name, String(value)]] : [],
    );
    // The wrapper around `SignInError.from` adds the grant type, which `failAs` alone wouldn't
    // pass on.
    return post<MemberAuthToken | undefined>(
      address,
      new URLSearchParams(fields),
      countsOnce(captchaResponse),
    ).catch(failAs({ from: (failure) => SignInError.from(failure, request.grant_type) }));
  };

  // The account's groups are spread in last, so one named like a member call here, such as
  // `create`, would replace it without notice.
  return {
    masterData: {
      get: () => get<LoyaltyMasterData>(path`loyalty-master-data`, { defaults: loyaltyMasterData }),
    },
    members: {
      create: (body: CreateMemberRequest, captchaResponse?: string) =>
        post<CreateMemberResponse>(path`members`, body, {
          defaults: createMemberResponse,
          ...countsOnce(captchaResponse),
        }).catch(failAs(CreateMemberError)),
      // Here the options come before the body, the other way round from `post`.
      deleteCurrent: (body: DeleteMemberRequest, captchaResponse?: string) =>
        remove(path`members/current`, countsOnce(captchaResponse), body).catch(
          failAs(DeleteMemberError),
        ),
      getCurrent: () => get<MemberResponse>(path`members/current`, { defaults: memberResponse }),
      validateEmailAvailability: (body: object, captchaResponse?: string) =>
        post(path`members/email-availability`, body, withCaptcha(captchaResponse)).catch(
          failAs(ValidateEmailAvailabilityError),
        ),
      authentication: {
        // The token is checked after the `catch` in `signIn`, so an invalid one surfaces as its
        // own error and not as a refused sign-in.
        createToken: (request: SignInRequest, captchaResponse?: string) =>
          signIn(path`members/authentication-token`, request, captchaResponse).then(checkToken),
        // Leaves the response unchecked, since the session is in the cookie and there may be no
        // token to decode.
        createCookie: (request: SignInRequest, captchaResponse?: string) =>
          signIn(path`members/authentication-cookie`, request, captchaResponse),
        createWorkstationCookie: (request: SignInRequest, captchaResponse?: string) =>
          signIn(path`members/workstation-authentication-cookie`, request, captchaResponse),
        expireCookie: () => remove(path`members/authentication-cookie`),
      },
      passwordReset: {
        createCode: (
          body: MemberCredentials & { languageTag?: string },
          captchaResponse?: string,
        ) =>
          post(path`members/password-reset-code`, body, withCaptcha(captchaResponse)).catch(
            failAs(CreatePasswordResetCodeError),
          ),
        // Has no error family, so callers get the failure as the transport threw it.
        validateCode: (body: object) => post(path`members/password-reset-code/validate`, body),
        reset: (body: object) =>
          post(path`members/password-reset`, body).catch(failAs(ResetPasswordError)),
      },
      ...memberAccount(transport),
    },
  };
};
