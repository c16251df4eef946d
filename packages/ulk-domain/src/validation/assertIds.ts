import { assertArguments } from "./assertArguments.ts";
import { nonEmptyString } from "./valueChecks.ts";

/**
 * Fails unless each id is a text with something in it: an empty one in an address asks for another
 * thing. The task says what can't be done without it, as in "Cannot load site".
 */
export const assertIds = (task: string, ids: Record<string, unknown>) => {
  for (const [name, id] of Object.entries(ids))
    assertArguments(task, { [name]: [id, nonEmptyString] });
};
