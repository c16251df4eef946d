import { logger } from "../../logger/logger.ts";
import { clearMember } from "./clearMember.ts";
import { endSession } from "./endSession.ts";
import { reportSignedOut } from "./sessionEvents.ts";

const end = async (error: unknown) => {
  logger.warn("Failed to refresh authentication token, member must sign in again.", error);
  await endSession().catch((failure: unknown) =>
    logger.error("The refused session is still stored.", failure),
  );
  clearMember("refused");
  // Not awaited: the host app may send a request here, which itself waits for the token.
  void reportSignedOut(true);
};

let ending: Promise<void> | undefined;

/** The server no longer accepts the session, as several requests may notice. Returns undefined, as guests have no token. */
export const endRefusedSession = async (error: unknown): Promise<undefined> => {
  ending ??= end(error).finally(() => {
    ending = undefined;
  });
  await ending;
};
