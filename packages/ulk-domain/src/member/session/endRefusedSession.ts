import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";
import { forgetMember } from "./forgetMember.ts";
import { reportSignedOut } from "./sessionEvents.ts";

/** The stored token is of no more use. Gives nothing, as the token of a guest. */
export const endRefusedSession = async (error: unknown): Promise<undefined> => {
  logger.warn("Failed to refresh authentication token, member must sign in again.", error);
  await configurationSettings.data.loyalty.authentication.setToken?.();
  forgetMember("refused");
  // Whoever waits for the token goes on at once: the host may itself call the server, which needs it.
  void reportSignedOut(false);
};
