import { useCallback, useEffect, useRef, useState } from "react";
import { LoadingState } from "ulk-domain/stores";

type Load = () => Promise<unknown>;

/**
 * Loads as the component appears, and again for each new loader, so keep the function. Only the load
 * begun last tells how it went: a late answer of an older one says nothing about it.
 */
export const useLoadingState = (load: Load, onError?: (error: unknown) => void) => {
  const [ended, setEnded] = useState<{ load: Load; loadingState: LoadingState }>();
  const newestRun = useRef(0);
  const latestOnError = useRef(onError);
  useEffect(() => {
    latestOnError.current = onError;
  });

  const run = useCallback(async () => {
    const thisRun = ++newestRun.current;
    const end = (loadingState: LoadingState) => {
      const isNewest = thisRun === newestRun.current;
      if (isNewest) setEnded({ load, loadingState });
      return isNewest;
    };
    try {
      await load();
      end(LoadingState.Success);
    } catch (error) {
      if (end(LoadingState.Failure)) latestOnError.current?.(error);
    }
  }, [load]);
  useEffect(() => void run(), [run]);

  return {
    loadingState: ended?.load === load ? ended.loadingState : LoadingState.Loading,
    reload: () => {
      setEnded(undefined);
      return run();
    },
  };
};
