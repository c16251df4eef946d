import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { LoyaltyAuthenticationType } from "../../configuration/vocabulary.ts";
import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { forgetMember } from "./forgetMember.ts";
import { reportSignedOut } from "./sessionEvents.ts";

const endSession = async () => {
  const { authentication } = configurationSettings.data.loyalty;
  if (authentication.type === LoyaltyAuthenticationType.Token) await authentication.setToken();
  else await ulkapiClient.instance.v1.loyalty.members.authentication.expireCookie();
};

/** When the session can't be ended the member stays signed in, unless the host accepts that. */
export const signMemberOut = async () => {
  try {
    await endSession();
  } catch (error) {
    const isAccepted = await configurationSettings.data.loyalty.onSignedOutFailed?.();
    if (isAccepted !== true) throw error;
  }
  forgetMember("signedOut");
  await reportSignedOut(false);
};

/** Tells whether it succeeded. */
export const trySignMemberOut = async () => {
  try {
    await signMemberOut();
    return true;
  } catch (error) {
    logger.error("Attempt to sign member out failed.", error);
    return false;
  }
};
