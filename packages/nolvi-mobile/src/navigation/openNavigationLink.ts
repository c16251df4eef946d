import { openInAppBrowser, openInSystemBrowser } from "nolvi-mobile-core/device";
import type { TranslatableText } from "ulk-domain/sales-api/contract";

export interface NavigationLink {
  link: TranslatableText & { href: string };
  /** Opens within the app instead of the phone's browser. */
  embedPage: boolean;
}

export const openNavigationLink = ({ link, embedPage }: NavigationLink) =>
  embedPage ? openInAppBrowser(link.href) : openInSystemBrowser(link.href);
