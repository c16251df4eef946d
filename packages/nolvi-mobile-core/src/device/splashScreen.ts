import { SplashScreen } from "@capacitor/splash-screen";
import { isNativePlatform } from "./platform.ts";

/** The phone shows it from the tap on the icon until the app can be drawn. */
export const hideSplashScreen = async () => {
  if (isNativePlatform()) await SplashScreen.hide();
};
