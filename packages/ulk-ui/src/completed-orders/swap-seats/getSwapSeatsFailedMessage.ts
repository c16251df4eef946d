import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

/** What is said when the showtime or its hall can't be loaded. */
export const getSwapSeatsFailedMessage = ({
  displayText,
  assets,
}: Pick<CompletedOrderProps, "displayText" | "assets">) => ({
  iconName: assets.swapSeatsFailedToLoadDataIconName,
  title: displayText.swapSeatsFailedToLoadDataHeading,
  description: displayText.swapSeatsFailedToLoadDataMessage,
});
