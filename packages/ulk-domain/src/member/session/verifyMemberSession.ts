import { runInAction } from "mobx";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { stores } from "../../stores/stores.ts";
import { checkCookieSignIn } from "./checkCookieSignIn.ts";
import { readToken, storeToken } from "./storedToken.ts";

/** Passes a new token to the host app to store; without one, checks whether it has one. */
export const updateMemberSignedInFromToken = async (token?: MemberAuthToken) => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type !== LoyaltyAuthenticationType.Token) return;
  if (token) await storeToken(token);
  const isSignedIn = Boolean(token ?? (await readToken()));
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = isSignedIn;
  });
};

/**
 * Checks whether a member is signed in, by cookie or token, whichever the chain uses. A new token
 * is passed to the host app to store.
 */
export const verifyMemberSession = async (startPolling: boolean, newToken?: MemberAuthToken) => {
  checkCookieSignIn(startPolling);
  await updateMemberSignedInFromToken(newToken);
};
