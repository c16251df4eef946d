import { Browser } from "@capacitor/browser";

/** A browser within the app, with a button that leads back. */
export const openInAppBrowser = (url: string) => Browser.open({ url });

/** The guest's own browser. The page there gets no hold of the app. */
export const openInSystemBrowser = (url: string) =>
  window.open(url, "_blank", "noopener,noreferrer");
