import { observer } from "mobx-react-lite";
import { Fragment, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import type { Load } from "../../frame/hooks/useLoadingState.ts";
import { useResetCount } from "../../frame/hooks/useResetCount.ts";
import { useAssets, useConfig, useDisplayText } from "../../frame/useUlkContext.ts";
import { LoadingIndicatorType } from "../../frame/vocabulary.ts";
import { LoadingIndicator } from "../loading-indicator/LoadingIndicator.tsx";
import type { FailedMessage } from "./getFailedMessage.ts";
import { LoadFailure } from "./LoadFailure.tsx";
import { RefreshNotice } from "./RefreshNotice.tsx";

type LoadedProps<Data, Args extends readonly unknown[]> = Load<Args> & {
  /** The result of a selector; undefined until it is loaded. */
  data: Data | undefined;
  /** Shown until the data is loaded; by default a loading indicator. */
  loading?: ReactNode;
  /** Shown instead of the loading indicator, if the app uses skeletons. */
  skeleton?: ReactNode;
  /** Shown instead of an empty list or map. */
  empty?: ReactNode;
  /** Changes the message after a failed load, which always has a Retry button. */
  failed?: FailedMessage;
  /** Called with the error of a failed load, for example to log it. */
  onError?: (error: unknown) => void;
  children: (data: Data) => ReactNode;
};

const isEmpty = (data: unknown) =>
  typeof data === "object" &&
  data !== null &&
  Symbol.iterator in data &&
  (data as Iterable<unknown>)[Symbol.iterator]().next().done === true;

/** Loads data and renders it, or a message while it is loading, empty or failed. */
export const Loaded = observer(
  <Data, Args extends readonly unknown[]>(props: LoadedProps<Data, Args>) => {
    const { load, args = [], data, loading, skeleton, empty, failed, onError, children } = props;
    const assets = useAssets();
    const { failedToLoad } = useDisplayText();
    const { enableSkeletonLoadingIndicators } = useConfig();
    const [failures, setFailures] = useState(0);
    const { loadingState, isReloading, hasRefreshFailed, reload } = useLoadingState({
      load: (_resets: number, ...own: Args) => load(...own),
      args: [useResetCount(data !== undefined), ...(args as Args)],
      hasData: data !== undefined,
      onError: (error) => {
        setFailures((count) => count + 1);
        onError?.(error);
      },
    });

    const draw = () => {
      if (data !== undefined) return empty !== undefined && isEmpty(data) ? empty : children(data);
      // A retry keeps the message, and with it the focus on its button.
      if (loadingState === LoadingState.Loading && !isReloading) {
        if (skeleton) return enableSkeletonLoadingIndicators ? skeleton : null;
        return (
          loading ?? (
            <LoadingIndicator
              type={LoadingIndicatorType.Spinner}
              iconName={assets.loadingIconName}
            />
          )
        );
      }
      return (
        <LoadFailure
          failed={{
            ...failed,
            // New after each failure, so that screen readers say it again.
            title: <Fragment key={failures}>{failed?.title ?? failedToLoad.title}</Fragment>,
          }}
          isRetrying={isReloading}
          onRetry={reload}
        />
      );
    };
    return (
      <>
        {draw()}
        {/* The app's general message is for what can't be shown. */}
        {hasRefreshFailed && failed && <RefreshNotice {...failed} reload={reload} />}
      </>
    );
  },
);
Loaded.displayName = "Loaded";
