/*
 * Ends the session where it is kept: a token is dropped by storing none in its place, while a
 * cookie is left to the server to expire, which takes a request.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { storeToken } from "./storedToken.ts";

/** Removes the token or cookie that keeps the member signed in. */
export const endSession = async () => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type === LoyaltyAuthenticationType.Token) await storeToken();
  else await ulkapiClient.instance.v1.loyalty.members.authentication.expireCookie();
};
