import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";
import { clearMember } from "./clearMember.ts";
import { reportSignedOut } from "./sessionEvents.ts";

/** The server rejected the stored token. Returns undefined, as guests have no token. */
export const endRefusedSession = async (error: unknown): Promise<undefined> => {
  logger.warn("Failed to refresh authentication token, member must sign in again.", error);
  await configurationSettings.data.loyalty.authentication.setToken?.();
  clearMember("refused");
  // Not awaited: the host app may send a request here, which itself waits for the token.
  void reportSignedOut(false);
};
