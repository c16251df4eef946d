import { SystemBars, SystemBarsStyle, SystemBarType } from "@capacitor/core";
import { PaymentViewStatusBarStyle } from "../device/payment-view/PaymentView.ts";
import { isAndroid, isNativePlatform } from "../device/platform.ts";
import { getBrightness } from "./shadeColor.ts";

/** Of a bar whose clock and icons lie on this colour. */
export const getBarStyle = (background: string) => {
  const brightness = getBrightness(background);
  if (brightness === undefined) return PaymentViewStatusBarStyle.Default;
  return brightness < 0.5 ? PaymentViewStatusBarStyle.Dark : PaymentViewStatusBarStyle.Light;
};

const systemStyles = {
  Default: SystemBarsStyle.Default,
  Light: SystemBarsStyle.Light,
  Dark: SystemBarsStyle.Dark,
};

/**
 * Keeps the phone's clock, battery and buttons readable on the theme's colours: by itself the phone
 * follows its own light or dark mode. To be called once the page is drawn.
 */
export const adaptSystemBars = async () => {
  if (!isNativePlatform()) return;
  const { style } = document.documentElement;
  const adapt = (bar: SystemBarType, background: string) =>
    SystemBars.setStyle({
      bar,
      style:
        systemStyles[getBarStyle(style.getPropertyValue(`--wx-color-background-${background}`))],
    });
  if (!isAndroid()) return adapt(SystemBarType.StatusBar, "header");
  // Android's older web views end at the bars, which then lie on the colour that the app was built with.
  if (!Number.parseInt(style.getPropertyValue("--safe-area-inset-top"))) return;
  await adapt(SystemBarType.StatusBar, "header");
  await adapt(SystemBarType.NavigationBar, "screen");
};
