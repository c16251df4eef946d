import { SplashScreen } from "@capacitor/splash-screen";
import { isNativePlatform } from "./platform.ts";

/** The phone shows it from the tap on the icon until the app is rendered. */
export const hideSplashScreen = async () => {
  if (isNativePlatform()) await SplashScreen.hide();
};
