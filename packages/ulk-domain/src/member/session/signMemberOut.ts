import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { clearMember } from "./clearMember.ts";
import { reportSignedOut } from "./sessionEvents.ts";

const endSession = async () => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type === LoyaltyAuthenticationType.Token) await authentication.setToken();
  else await ulkapiClient.instance.v1.loyalty.members.authentication.expireCookie();
};

/** If the session can't be ended, the member stays signed in unless the host app accepts that. */
export const signMemberOut = async () => {
  try {
    await endSession();
  } catch (error) {
    const isAccepted = await configurationSettings.data.loyalty.onSignedOutFailed?.();
    if (isAccepted !== true) throw error;
  }
  clearMember("signedOut");
  await reportSignedOut(false);
};

/** Returns whether it succeeded. */
export const trySignMemberOut = async () => {
  try {
    await signMemberOut();
    return true;
  } catch (error) {
    logger.error("Attempt to sign member out failed.", error);
    return false;
  }
};
