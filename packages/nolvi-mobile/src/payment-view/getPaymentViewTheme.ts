import { PaymentViewStatusBarStyle } from "nolvi-mobile-core/device";
import type { PaymentViewTheme } from "nolvi-mobile-core/device";
import { getBrightness } from "nolvi-mobile-core/theme";

const getStatusBarStyle = (background: string) => {
  const brightness = getBrightness(background);
  if (brightness === undefined) return PaymentViewStatusBarStyle.Default;
  return brightness < 0.5 ? PaymentViewStatusBarStyle.Dark : PaymentViewStatusBarStyle.Light;
};

/** The app's current colours, for the view that lies over it. */
export const getPaymentViewTheme = (): PaymentViewTheme => {
  const style = getComputedStyle(document.documentElement);
  const headerBackgroundColor = style.getPropertyValue("--wx-color-background-header");
  return {
    headerTextColor: style.getPropertyValue("--wx-color-typography-header"),
    headerBackgroundColor,
    screenBackgroundColor: style.getPropertyValue("--wx-color-background-screen"),
    loadingIndicator: style.getPropertyValue("--wx-color-grey-400"),
    statusBarStyle: getStatusBarStyle(headerBackgroundColor.trim()),
  };
};
