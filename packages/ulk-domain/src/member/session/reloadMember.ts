import { logger } from "../../logger/logger.ts";
import { isSessionRefusal } from "../../sales-api/failures.ts";
import { loadMember } from "./loadMember.ts";
import { trySignMemberOut } from "./signMemberOut.ts";

/** Loads the member again. Signs them out if the server no longer accepts their session. */
export const reloadMember = async () => {
  try {
    await loadMember(true);
  } catch (error) {
    if (!(await isSessionRefusal(error))) throw error;
    logger.error("Failed to reload member. Attempting to sign member out.");
    await trySignMemberOut();
  }
};
