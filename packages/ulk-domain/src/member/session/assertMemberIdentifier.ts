/*
 * Picks the one credential that the configuration asks for and throws unless it is a non-empty
 * string. The other isn't looked at: where members sign in by e-mail, a missing user name passes.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { MemberIdentifier } from "../../configuration/vocabulary.ts";
import { logger } from "../../logger/logger.ts";
import type { MemberCredentials } from "../../sales-api/contract/members.ts";
import { validators } from "../../validation/validators.ts";

/** Throws without the e-mail address or user name, whichever the chain's members sign in with. */
export const assertMemberIdentifier = (
  { email, username }: MemberCredentials,
  task: string,
  path: string,
) => {
  const { memberIdentifier } = configurationSettings.data.loyalty.authentication;
  const identifier = memberIdentifier === MemberIdentifier.Email ? email : username;
  // The validator gets the logger and the path, while the error names only the task.
  if (!validators.nonEmptyString(identifier, logger.error, path))
    throw new Error(`${task} without a loyalty member identifier`);
};
