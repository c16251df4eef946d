import { SystemBars, SystemBarType } from "@capacitor/core";
import { isNativePlatform } from "./platform.ts";

const bar = SystemBarType.NavigationBar;

/** Hides the phone's navigation buttons during a full-screen video. */
export const hideSystemNavigationBar = async () => {
  if (isNativePlatform()) await SystemBars.hide({ bar });
};

export const showSystemNavigationBar = async () => {
  if (isNativePlatform()) await SystemBars.show({ bar });
};
