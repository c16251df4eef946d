import { runInAction } from "mobx";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { stores } from "../../stores/stores.ts";
import { checkCookieSignIn } from "./checkCookieSignIn.ts";

/** Hands a new token to the host to keep; without one, looks whether the host keeps any. */
export const updateMemberSignedInFromToken = async (token?: MemberAuthToken) => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type !== LoyaltyAuthenticationType.Token) return;
  if (token) await authentication.setToken(token);
  const isSignedIn = Boolean(token ?? (await authentication.getToken()));
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = isSignedIn;
  });
};

/**
 * Finds out whether a member is signed in, by the cookie or by the token, whichever the chain uses.
 * A token that the server has just given is handed to the host.
 */
export const verifyMemberSession = async (startPolling: boolean, newToken?: MemberAuthToken) => {
  checkCookieSignIn(startPolling);
  await updateMemberSignedInFromToken(newToken);
};
