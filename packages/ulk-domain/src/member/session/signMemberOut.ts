import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";
import { clearMember } from "./clearMember.ts";
import { endSession } from "./endSession.ts";
import { reportSignedOut } from "./sessionEvents.ts";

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
