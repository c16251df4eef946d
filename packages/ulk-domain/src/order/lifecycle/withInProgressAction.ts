import { registerInProgressAction } from "./inProgressActions.ts";
import type { InProgressActionName } from "./inProgressActions.ts";

/**
 * Disables the order's controls while something runs that changes nothing in the stores by itself. Its
 * result counts also when the order has ended meanwhile: it may tell that the guest has paid.
 */
export const withInProgressAction = async <Result>(
  name: InProgressActionName,
  run: () => Promise<Result>,
) => {
  const release = registerInProgressAction(name);
  try {
    return await run();
  } finally {
    release();
  }
};
