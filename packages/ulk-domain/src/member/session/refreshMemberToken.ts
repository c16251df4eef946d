import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { MemberError } from "../../errors/MemberError.ts";
import { logger } from "../../logger/logger.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { endRefusedSession } from "./endRefusedSession.ts";
import { requestMemberTokenRefresh } from "./requestMemberTokenRefresh.ts";
import { updateMemberSignedInFromToken } from "./verifyMemberSession.ts";

/**
 * Renews the stored token and gives the one to send from now on: the same when the server can't be
 * reached, none when it refuses, for then the member is signed out.
 */
export const refreshMemberToken = async (token: MemberAuthToken) => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type !== LoyaltyAuthenticationType.Token)
    throw new Error(
      "Cannot refresh token when API configuration is not set to LoyaltyAuthenticationType.Token",
    );
  // Meanwhile the member may sign out, another one in, or another page of the app renew the token.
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
