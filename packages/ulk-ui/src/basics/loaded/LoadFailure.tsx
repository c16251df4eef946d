/*
 * Draws an error message with a Retry button, using the app's general texts and icons wherever
 * `failed` brings none.
 */
import type { ReactNode } from "react";
import { useAssets, useDisplayText } from "../../frame/useUlkContext.ts";
import { Button } from "../button/Button.tsx";
import { Message } from "../message/Message.tsx";
import type { FailedMessage } from "./getFailedMessage.ts";

interface LoadFailureProps {
  /** Changes the message. */
  failed?: Omit<FailedMessage, "title"> & { title?: ReactNode };
  /**
   * The message stays while this is true; only the button shows that something is going on.
   */
  isRetrying: boolean;
  onRetry: () => unknown;
}

/** Shown instead of data that couldn't be loaded. */
export const LoadFailure = ({ failed = {}, isRetrying, onRetry }: LoadFailureProps) => {
  // The button's settings are taken out, because the rest is spread onto `Message`.
  const { retryButtonLabel, retryButtonIconName, ...message } = failed;
  const assets = useAssets();
  const { failedToLoad } = useDisplayText();
  // Order matters: the spread replaces the general icon and description, while the title comes
  // after it, so that an undefined one still falls back.
  return (
    <Message
      isError
      iconName={assets.componentErrorIconName}
      description={failedToLoad.message}
      {...message}
      title={message.title ?? failedToLoad.title}
    >
      <Button
        className="wx-button--full-width"
        label={retryButtonLabel ?? failedToLoad.retryButtonLabel}
        iconName={retryButtonIconName ?? assets.retryButtonIconName}
        loading={isRetrying}
        onClick={onRetry}
      />
    </Message>
  );
};
LoadFailure.displayName = "LoadFailure";
