import { logger } from "../logger/logger.ts";
import type { SchemaCheck } from "./checkFor.ts";
import { nonEmptyString } from "./valueChecks.ts";

/** By the name of each argument: its value, and what it must be. */
type ArgumentChecks = Record<string, readonly [value: unknown, check: SchemaCheck]>;

/**
 * Throws for the first invalid argument. The task begins the message, as in "Cannot set seats"; the
 * log says what is wrong, with the argument's name but never its value.
 */
export const assertArguments = (task: string, checks: ArgumentChecks, path = "") => {
  for (const [name, [value, check]] of Object.entries(checks))
    if (!check(value, logger.error, path + name))
      throw new Error(`${task}. Provided ${name} is invalid.`);
};

/**
 * Throws if an id is no text or empty: an empty one in a URL would request something else. The task
 * begins the message, as in "Cannot load site".
 */
export const assertIds = (task: string, ids: Record<string, unknown>) => {
  for (const [name, id] of Object.entries(ids))
    assertArguments(task, { [name]: [id, nonEmptyString] });
};
