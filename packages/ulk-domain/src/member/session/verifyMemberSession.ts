import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { checkCookieSignIn } from "./checkCookieSignIn.ts";
import { updateMemberSignedInFromToken } from "./updateMemberSignedInFromToken.ts";

/**
 * Finds out whether a member is signed in, by the cookie or by the token, whichever the chain uses.
 * A token that the server has just given is handed to the host.
 */
export const verifyMemberSession = async (startPolling: boolean, newToken?: MemberAuthToken) => {
  checkCookieSignIn(startPolling);
  await updateMemberSignedInFromToken(newToken);
};
