import { useCallback, useState } from "react";
import { logger } from "ulk-domain/logger";

/** Tells whether an action runs. One that fails has ended too: nobody may be left waiting. */
export const useRunning = (action: (() => unknown) | undefined) => {
  const [isRunning, setIsRunning] = useState(false);
  const run = useCallback(async () => {
    setIsRunning(true);
    try {
      await action?.();
    } catch (error) {
      logger.error("An action of a modal failed.", error);
    } finally {
      setIsRunning(false);
    }
  }, [action]);
  return [isRunning, run] as const;
};
