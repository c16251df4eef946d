import type { MessageProps } from "../message/Message.tsx";

interface FailedMessageSettings {
  displayText: { failedToLoadDataTitle: string; failedToLoadDataMessage: string };
  assets: { failedToLoadDataIconName: string };
}

/** What `Loaded` says after a failed load, for a component with texts and an icon of its own for it. */
export const getFailedMessage = (
  { displayText, assets }: FailedMessageSettings,
  className: string,
): MessageProps => ({
  className,
  iconName: assets.failedToLoadDataIconName,
  title: displayText.failedToLoadDataTitle,
  description: displayText.failedToLoadDataMessage,
});
