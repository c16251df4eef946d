import { useEffect, useEffectEvent, useRef, useState } from "react";
import { LoadingState } from "ulk-domain/stores";

/** A load function with its arguments, which are optional if it has none. */
export type Load<Args extends readonly unknown[]> = {
  load: (...args: Args) => Promise<unknown>;
} & ([] extends Args ? { args?: NoInfer<Args> } : { args: NoInfer<Args> });

/**
 * Loads when the component mounts, and again when the content of `args` changes; `load` may be an
 * inline function. Only the latest load sets the state.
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
    /** Whether the running load was started with `reload`. */
    isReloading: state.isReloading,
    reload: () => {
      setState({ ...begun, isReloading: true });
      return run();
    },
  };
};
