/*
 * Reads the colours from the root element's CSS properties at each call, so the payment view gets
 * the theme in force when it opens.
 */
import type { PaymentViewTheme } from "nolvi-mobile-core/device";
import { getBarStyle } from "nolvi-mobile-core/theme";

/** The app's current colours, for the view that lies over it. */
export const getPaymentViewTheme = (): PaymentViewTheme => {
  const style = getComputedStyle(document.documentElement);
  // Passed on as it is, but trimmed for getBarStyle, as a custom property may carry spaces.
  const headerBackgroundColor = style.getPropertyValue("--wx-color-background-header");
  return {
    headerTextColor: style.getPropertyValue("--wx-color-typography-header"),
    headerBackgroundColor,
    screenBackgroundColor: style.getPropertyValue("--wx-color-background-screen"),
    loadingIndicator: style.getPropertyValue("--wx-color-grey-400"),
    statusBarStyle: getBarStyle(headerBackgroundColor.trim()),
  };
};
