import { runInAction } from "mobx";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { stores } from "../../stores/stores.ts";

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
