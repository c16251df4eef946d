import { SystemBars, SystemBarType } from "@capacitor/core";
import { isNativePlatform } from "./platform.ts";

const bar = SystemBarType.NavigationBar;

/** The phone's own buttons go while a film fills the screen. */
export const hideSystemNavigationBar = async () => {
  if (isNativePlatform()) await SystemBars.hide({ bar });
};

export const showSystemNavigationBar = async () => {
  if (isNativePlatform()) await SystemBars.show({ bar });
};
