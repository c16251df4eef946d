/*
 * Maps a component's own texts and icons for a failed load to the `failed` prop of `Loaded`. A
 * retry label or icon that is missing stays undefined, and `LoadFailure` then uses the app's
 * general one.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { MessageProps } from "../message/Message.tsx";

/**
 * `LoadFailure` sets `isError` and the children itself.
 */
export interface FailedMessage extends Omit<MessageProps, "children" | "isError" | "title"> {
  /**
   * Plain text rather than a node, because `RefreshNotice` also puts it into a notification.
   */
  title?: string;
  retryButtonLabel?: string;
  retryButtonIconName?: string;
}

interface FailedMessageSettings {
  displayText: {
    failedToLoadDataTitle: string;
    failedToLoadDataMessage: DisplayTextLabel;
    failedToLoadDataRetryButtonLabel?: string;
  };
  assets: { failedToLoadDataIconName: string; failedToLoadDataRetryButtonIconName?: string };
}

/** What `Loaded` says after a failed load, for a component with texts and icons of its own for it. */
export const getFailedMessage = (
  { displayText, assets }: FailedMessageSettings,
  className: string,
): FailedMessage => ({
  className,
  iconName: assets.failedToLoadDataIconName,
  title: displayText.failedToLoadDataTitle,
  description: displayText.failedToLoadDataMessage,
  retryButtonLabel: displayText.failedToLoadDataRetryButtonLabel,
  retryButtonIconName: assets.failedToLoadDataRetryButtonIconName,
});
