import { logger } from "../logger/logger.ts";
import type { SchemaCheck } from "./checkFor.ts";
import { nonEmptyString } from "./valueChecks.ts";

/** By the name of each argument: its value, and what it must be. */
export type ArgumentChecks = Record<string, readonly [value: unknown, check: SchemaCheck]>;

/**
 * Fails with the first bad argument. The task says what can't be done with it, as in "Cannot set
 * seats"; the log says what is wrong, under the argument's name and never with its value.
 */
export const assertArguments = (task: string, checks: ArgumentChecks, path = "") => {
  for (const [name, [value, check]] of Object.entries(checks))
    if (!check(value, logger.error, path + name))
      throw new Error(`${task}. Provided ${name} is invalid.`);
};

/**
 * Fails unless each id is a text with something in it: an empty one in an address asks for another
 * thing. The task says what can't be done without it, as in "Cannot load site".
 */
export const assertIds = (task: string, ids: Record<string, unknown>) => {
  for (const [name, id] of Object.entries(ids))
    assertArguments(task, { [name]: [id, nonEmptyString] });
};
