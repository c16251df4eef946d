/*
 * Sends a link to the in-app browser if `embedPage` is set, otherwise to the system browser.
 */
import { openInAppBrowser, openInSystemBrowser } from "nolvi-mobile-core/device";
import type { NavigationLink } from "../context/NavigationSources.ts";

export const openNavigationLink = ({ link, embedPage }: NavigationLink) =>
  embedPage ? openInAppBrowser(link.href) : openInSystemBrowser(link.href);
