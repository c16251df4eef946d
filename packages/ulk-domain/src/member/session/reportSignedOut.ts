/*
 * Tells the host app through its optional `onSignedOut` that the member is gone, and logs a
 * failure instead of passing it on.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";

/** Never fails: the member is signed out already. */
export const reportSignedOut = async (hasSessionEnded: boolean) => {
  try {
    // Awaited here, so that a rejected promise is caught like a thrown error.
    await configurationSettings.data.loyalty.onSignedOut?.(hasSessionEnded);
  } catch (error) {
    logger.error("The app failed to tidy up after the member has signed out.", error);
  }
};
