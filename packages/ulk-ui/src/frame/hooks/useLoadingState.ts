import { useEffect, useEffectEvent, useRef, useState } from "react";
import { startRetry, TimeoutError, withTimeout } from "ulk-domain/http";
import { endRefresh, isRefreshAwaited } from "ulk-domain/start";
import { LoadingState } from "ulk-domain/stores";
import { loadingTimeLimit } from "./loadingTimeLimit.ts";

/** A load function with its arguments, which are optional if it has none. */
export type Load<Args extends readonly unknown[]> = {
  load: (...args: Args) => Promise<unknown>;
} & ([] extends Args ? { args?: NoInfer<Args> } : { args: NoInfer<Args> });

/**
 * Loads when the component mounts, and again when the content of `args` changes; `load` may be an
 * inline function. Only the latest load sets the state. It counts as failed when it takes too long, until
 * it succeeds.
 */
export const useLoadingState = <Args extends readonly unknown[]>(
  props: Load<Args> & {
    /** Whether it is there, and only loaded again. */
    hasData?: boolean;
    onError?: (error: unknown) => void;
  },
) => {
  const args = props.args ?? ([] as readonly unknown[] as Args);
  const key = JSON.stringify(args);
  const begun = {
    key,
    loadingState: LoadingState.Loading as LoadingState,
    isReloading: false,
    hasRefreshFailed: false,
  };
  const [state, setState] = useState(begun);
  if (state.key !== key) setState(begun);

  const newestRun = useRef(0);
  const run = async () => {
    const thisRun = ++newestRun.current;
    const isRefresh = props.hasData && (isRefreshAwaited() || state.hasRefreshFailed);
    const end = (loadingState: LoadingState) => {
      if (thisRun !== newestRun.current) return false;
      const hasWorked = loadingState === LoadingState.Success;
      if (isRefresh && hasWorked) endRefresh();
      const hasRefreshFailed = Boolean(isRefresh) && !hasWorked;
      setState({ key, loadingState, isReloading: false, hasRefreshFailed });
      return true;
    };
    const loading = (async () => props.load(...args))();
    try {
      await withTimeout(() => loading, loadingTimeLimit);
      end(LoadingState.Success);
    } catch (error) {
      if (end(LoadingState.Failure)) props.onError?.(error);
      if (error instanceof TimeoutError)
        loading.then(
          () => end(LoadingState.Success),
          () => {},
        );
    }
  };
  const start = useEffectEvent(run);
  useEffect(() => {
    void start();
    // Hidden by a refresh, and shown again, it forgets that it has failed.
    return () =>
      setState((last) =>
        last.loadingState === LoadingState.Failure
          ? { ...last, loadingState: LoadingState.Loading, hasRefreshFailed: false }
          : last,
      );
  }, [key]);

  return {
    loadingState: state.loadingState,
    /** Whether what was there before the guest's refresh couldn't be loaded again. */
    hasRefreshFailed: state.hasRefreshFailed,
    /** Whether the running load was started with `reload`. */
    isReloading: state.isReloading,
    /** For a Retry button: sends new requests at once. Else it joins the running ones, which may only be late. */
    reload: (isRetry = true) => {
      if (isRetry) startRetry();
      setState({ ...begun, isReloading: true });
      return run();
    },
  };
};
