import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { logger } from "ulk-domain/logger";

/**
 * Returns whether an action is running, and a function that runs it. Calls in between are ignored, so
 * a double tap counts once. An error is logged, and ends the action too.
 */
export const useRunning = <Result>(action: (() => Result | Promise<Result>) | undefined) => {
  // A new object for each change, so that the end of a synchronous action is rendered too.
  const [state, setState] = useState({ isRunning: false });
  const isBusy = useRef(false);
  const latestAction = useRef(action);

  useLayoutEffect(() => {
    latestAction.current = action;
  }, [action]);
  // Only after rendering: the action may have closed the modal that it was called from.
  useLayoutEffect(() => {
    if (!state.isRunning) isBusy.current = false;
  }, [state]);

  const run = useCallback(async () => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setState({ isRunning: true });
    try {
      return await latestAction.current?.();
    } catch (error) {
      logger.error("An action failed.", error);
      return undefined;
    } finally {
      setState({ isRunning: false });
    }
  }, []);
  return [state.isRunning, run] as const;
};
