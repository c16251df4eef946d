import { useEffect, useEffectEvent, useRef, useState } from "react";
import { LoadingState } from "ulk-domain/stores";

/** A load with what it is called with, which may be left out where the load needs none. */
export type Load<Args extends readonly unknown[]> = {
  load: (...args: Args) => Promise<unknown>;
} & ([] extends Args ? { args?: NoInfer<Args> } : { args: NoInfer<Args> });

/**
 * Loads as the component appears, and again when the content of `args` changes; an inline `load` is
 * fine. Only the newest load says how it went.
 */
export const useLoadingState = <Args extends readonly unknown[]>(
  props: Load<Args> & { onError?: (error: unknown) => void },
) => {
  const args = props.args ?? ([] as readonly unknown[] as Args);
  const key = JSON.stringify(args);
  const begun = { key, loadingState: LoadingState.Loading as LoadingState, isReloading: false };
  const [state, setState] = useState(begun);
  if (state.key !== key) setState(begun);

  const newestRun = useRef(0);
  const run = async () => {
    const thisRun = ++newestRun.current;
    const end = (loadingState: LoadingState) => {
      const isNewest = thisRun === newestRun.current;
      if (isNewest) setState({ key, loadingState, isReloading: false });
      return isNewest;
    };
    try {
      await props.load(...args);
      end(LoadingState.Success);
    } catch (error) {
      if (end(LoadingState.Failure)) props.onError?.(error);
    }
  };
  const start = useEffectEvent(run);
  useEffect(() => void start(), [key]);

  return {
    loadingState: state.loadingState,
    /** Whether the load that runs was started with `reload`. */
    isReloading: state.isReloading,
    reload: () => {
      setState({ ...begun, isReloading: true });
      return run();
    },
  };
};
