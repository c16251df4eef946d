import type { AuthenticationConfiguration } from "../configuration/Configuration.ts";
import { LoyaltyAuthenticationType } from "../configuration/vocabulary.ts";
import { endRefusedSession } from "../member/session/endRefusedSession.ts";
import { refreshMemberToken } from "../member/session/refreshMemberToken.ts";
import type { MemberAuthToken } from "../sales-api/contract/member-account.ts";
import { isTokenExpired, isTokenStale } from "./isTokenStale.ts";
import { shareFetch } from "./shareFetch.ts";

const renewIfStale = async (token: MemberAuthToken, isMemberNeeded: boolean) => {
  try {
    if (!isTokenStale(token.access_token)) return token;
  } catch (error) {
    // An invalid token would make every request fail, even those that guests can make.
    return endRefusedSession(error);
  }
  const renewed = isMemberNeeded ? await refreshMemberToken(token) : token;
  // The server refuses an expired token even where a guest needs none.
  const isExpired =
    renewed?.access_token === token.access_token && isTokenExpired(token.access_token);
  return isExpired ? undefined : renewed;
};

/** Returns the signed-in member's token from the host app. Cookies need no provider. */
export const createMemberTokenProvider = (authentication: AuthenticationConfiguration) => {
  if (authentication.type !== LoyaltyAuthenticationType.Token) return undefined;
  const provide = (isMemberNeeded: boolean) =>
    shareFetch(async () => {
      const token = await authentication.getToken();
      return token && renewIfStale(token, isMemberNeeded);
    });
  const [forMember, forAnybody] = [provide(true), provide(false)];
  return (isMemberNeeded: boolean) => (isMemberNeeded ? forMember() : forAnybody());
};
