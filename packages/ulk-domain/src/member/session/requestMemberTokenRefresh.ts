/*
 * Exchanges a refresh token for a new member token and translates the server's refusals. It
 * neither reads nor stores the token that is kept, so the caller has to store the result.
 */
import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { SignInErrorCode } from "../../sales-api/contract/errors/members.ts";
import { GrantType } from "../../sales-api/contract/member-account.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

const memberCodes = {
  [SignInErrorCode.MemberLocked]: MemberErrorCode.MemberLocked,
  [SignInErrorCode.RefreshTokenExpired]: MemberErrorCode.RefreshTokenExpired,
};

/** Fails with a `MemberError` only when the server refuses. */
export const requestMemberTokenRefresh = ({ refresh_token }: MemberAuthToken) =>
  ulkapiClient.instance.v1.loyalty.members.authentication
    .createToken({ grant_type: GrantType.RefreshToken, refresh_token })
    .catch((error: unknown) => {
      // Throwing within `catch` keeps the promise rejected, now with the translated error.
      throw translateApiError(error, MemberError, memberCodes);
    });
