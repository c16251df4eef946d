import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { MemberError, MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { logger } from "../../logger/logger.ts";
import { SignInErrorCode } from "../../sales-api/contract/errors/members.ts";
import { GrantType } from "../../sales-api/contract/member-account.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { updateMemberSignedInFromToken } from "./verifyMemberSession.ts";

const memberCodes = {
  [SignInErrorCode.MemberLocked]: MemberErrorCode.MemberLocked,
  [SignInErrorCode.RefreshTokenExpired]: MemberErrorCode.RefreshTokenExpired,
};

/** Throws a `MemberError` only if the server refuses. */
const requestMemberTokenRefresh = ({ refresh_token }: MemberAuthToken) =>
  ulkapiClient.instance.v1.loyalty.members.authentication
    .createToken({ grant_type: GrantType.RefreshToken, refresh_token })
    .catch((error: unknown) => {
      throw translateApiError(error, MemberError, memberCodes);
    });

const refresh = async (token: MemberAuthToken) => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type !== LoyaltyAuthenticationType.Token)
    throw new Error(
      "Cannot refresh token when API configuration is not set to LoyaltyAuthenticationType.Token",
    );
  // Meanwhile the member may sign out, another may sign in, or another tab may renew the token.
  const isStored = async () =>
    (await authentication.getToken())?.refresh_token === token.refresh_token;

  try {
    const renewed = await requestMemberTokenRefresh(token);
    if (await isStored()) await updateMemberSignedInFromToken(renewed);
  } catch (error) {
    if (error instanceof MemberError && (await isStored())) return endRefusedSession(error);
    logger.warn("Failed to refresh authentication token, the next call tries again.", error);
  }
  return authentication.getToken();
};

/** A refresh token can be used only once. */
const running = new Map<string, ReturnType<typeof refresh>>();

/**
 * Renews the stored token and returns the one to use: the old one if the server can't be reached,
 * undefined if it refuses, as the member is then signed out.
 */
export const refreshMemberToken = (token: MemberAuthToken) => {
  const key = token.refresh_token;
  const refreshing = running.get(key) ?? refresh(token).finally(() => void running.delete(key));
  running.set(key, refreshing);
  return refreshing;
};
