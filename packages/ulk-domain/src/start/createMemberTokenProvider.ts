/*
 * Depending on the way to sign in, hands out a getter for the member's token or nothing at all,
 * with concurrent callers sharing a fetch.
 */
import type { AuthenticationConfiguration } from "../configuration/Configuration.ts";
import { LoyaltyAuthenticationType } from "../configuration/vocabulary.ts";
import { getMemberToken } from "../member/session/getMemberToken.ts";
import { shareFetch } from "./shareFetch.ts";

/** Returns the signed-in member's token from the host app. Cookies need no provider. */
export const createMemberTokenProvider = ({ type }: AuthenticationConfiguration) => {
  if (type !== LoyaltyAuthenticationType.Token) return undefined;
  // Shared separately, so that a caller who needs a member never gets the result of a fetch made
  // without that need.
  const forMember = shareFetch(() => getMemberToken(true));
  const forAnybody = shareFetch(() => getMemberToken(false));
  return (isMemberNeeded: boolean) => (isMemberNeeded ? forMember() : forAnybody());
};
