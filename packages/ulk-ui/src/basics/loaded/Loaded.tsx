import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ReactNode } from "react";
import { withTimeout } from "ulk-domain/http";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import type { Load } from "../../frame/hooks/useLoadingState.ts";
import { useAssets, useDisplayText } from "../../frame/useUlkContext.ts";
import { LoadingIndicatorType } from "../../frame/vocabulary.ts";
import { Button } from "../button/Button.tsx";
import { LoadingIndicator } from "../loading-indicator/LoadingIndicator.tsx";
import { Message } from "../message/Message.tsx";
import type { MessageProps } from "../message/Message.tsx";

export type LoadedProps<Data, Args extends readonly unknown[]> = Load<Args> & {
  /** What a selector reads; undefined until it is loaded. */
  data: Data | undefined;
  /** Drawn until the data are there. A loading indicator unless given. */
  loading?: ReactNode;
  /** Drawn in place of a list or map without elements. */
  empty?: ReactNode;
  /** The message after a failed load, which always has a Retry button. The app's own unless given. */
  failed?: Omit<MessageProps, "children" | "isError">;
  children: (data: Data) => ReactNode;
};

/** In milliseconds. Data that come later still take the message's place. */
const timeLimit = 15_000;

const isEmpty = (data: unknown) =>
  typeof data === "object" &&
  data !== null &&
  Symbol.iterator in data &&
  (data as Iterable<unknown>)[Symbol.iterator]().next().done === true;

/** Counts how often data were reset that were there, for example by a refresh of another page. */
const useResetCount = (hasData: boolean) => {
  const [seen, setSeen] = useState({ hasData, resets: 0 });
  if (seen.hasData !== hasData)
    setSeen({ hasData, resets: hasData ? seen.resets : seen.resets + 1 });
  return seen.resets;
};

/** Loads data and draws them, or that they are loading, empty or can't be loaded. */
export const Loaded = observer(
  <Data, Args extends readonly unknown[]>(props: LoadedProps<Data, Args>) => {
    const { load, args = [], data, loading, empty, failed, children } = props;
    const { componentErrorIconName, loadingIconName, retryButtonIconName } = useAssets();
    const { failedToLoad } = useDisplayText();
    const { loadingState, isReloading, reload } = useLoadingState({
      load: (_resets: number, ...own: Args) => withTimeout(() => load(...own), timeLimit),
      args: [useResetCount(data !== undefined), ...(args as Args)],
    });

    if (data !== undefined) return empty !== undefined && isEmpty(data) ? empty : children(data);
    // A retry keeps the message, and with it the focus on its button.
    if (loadingState === LoadingState.Loading && !isReloading)
      return (
        loading ?? (
          <LoadingIndicator type={LoadingIndicatorType.Spinner} iconName={loadingIconName} />
        )
      );
    return (
      <Message
        isError
        iconName={componentErrorIconName}
        title={failedToLoad.title}
        description={failedToLoad.message}
        {...failed}
      >
        <Button
          className="wx-button--full-width"
          label={failedToLoad.retryButtonLabel}
          iconName={retryButtonIconName}
          loading={isReloading}
          onClick={reload}
        />
      </Message>
    );
  },
);
Loaded.displayName = "Loaded";
