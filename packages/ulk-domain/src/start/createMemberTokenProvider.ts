import type { AuthenticationConfiguration } from "../configuration/Configuration.ts";
import { LoyaltyAuthenticationType } from "../configuration/vocabulary.ts";
import { endRefusedSession } from "../member/session/endRefusedSession.ts";
import { refreshMemberToken } from "../member/session/refreshMemberToken.ts";
import type { MemberAuthToken } from "../sales-api/contract/member-account.ts";
import { isTokenStale } from "./isTokenStale.ts";
import { shareFetch } from "./shareFetch.ts";

const renewIfStale = async (token: MemberAuthToken) => {
  let isStale;
  try {
    isStale = isTokenStale(token.access_token);
  } catch (error) {
    // Kept, it would fail every call, those for guests too.
    return endRefusedSession(error);
  }
  return isStale ? refreshMemberToken(token) : token;
};

/** Gives the signed-in member's token as the host has it stored. Cookies need no provider. */
export const createMemberTokenProvider = (authentication: AuthenticationConfiguration) =>
  authentication.type === LoyaltyAuthenticationType.Token
    ? shareFetch(async () => {
        const token = await authentication.getToken();
        return token && renewIfStale(token);
      })
    : undefined;
