import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { logger } from "ulk-domain/logger";

/**
 * Tells whether an action runs, and ignores further calls until then: a double tap is one. An action
 * that fails has ended too, as nobody may be left waiting.
 */
export const useRunning = <Result>(action: (() => Result | Promise<Result>) | undefined) => {
  // Replaced with each change, so that also the end of an action without any wait is drawn.
  const [state, setState] = useState({ isRunning: false });
  const isBusy = useRef(false);
  const latestAction = useRef(action);

  useLayoutEffect(() => {
    latestAction.current = action;
  }, [action]);
  // Not before: what the action has changed may have closed the question that it answers.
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
