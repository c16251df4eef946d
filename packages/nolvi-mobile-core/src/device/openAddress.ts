import { Browser } from "@capacitor/browser";
import { getLinkAddress } from "ulk-domain/records";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { isNativePlatform } from "./platform.ts";

/** Opens the guest's own browser, mail or phone app. The opened page can't access the app. */
export const openInSystemBrowser = (address: string) => {
  const url = getLinkAddress(address);
  if (url) window.open(url, "_blank", "noopener,noreferrer");
  else mobileCoreLogger.error("An address that is no link isn't opened.");
};

/** Opens a browser within the app, with a back button. It shows web pages only. */
export const openInAppBrowser = async (address: string) => {
  const url = getLinkAddress(address);
  if (isNativePlatform() && url?.startsWith("http")) await Browser.open({ url });
  else openInSystemBrowser(address);
};
