import type { DefaultPageMobile, NavigationItemType } from "nolvi-mobile-core/content";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { AppRoute } from "./AppRoute.ts";

/** The app's own pages in the navigation. */
export const MobilePage = { Home: "Home", More: "More", AppSettings: "AppSettings" } as const;
export type MobilePage = keyof typeof MobilePage;

/** A tab, or an item of the menu. */
export interface MobileNavigationOption {
  id: string;
  icon?: string;
  page?: DefaultPageMobile | MobilePage;
  label: string;
  /** While it is selected. */
  activeLabel?: string;
  /** Without one it opens something outside the app. */
  path?: string;
  type: NavigationItemType;
  /** Called before it opens. */
  onClick?: () => void;
}

export interface NavigationLink {
  link: TranslatableText & { href: string };
  /** Opens within the app instead of the phone's browser. */
  embedPage: boolean;
}

export type NavigationItem =
  | { type: typeof NavigationItemType.DefaultPage; page: DefaultPageMobile }
  | ({ type: typeof NavigationItemType.External } & NavigationLink);

type Labels = Record<
  | "homeLabel"
  | "filmsLabel"
  | "eventsLabel"
  | "foodAndBeverageLabel"
  | "sitesLabel"
  | "myWatchlistLabel"
  | "appSettingsLabel",
  string
>;

export interface NavigationSources {
  /** In the chain's order. */
  items: readonly NavigationItem[];
  labels: Labels;
  signInToViewYourWatchlistMessage: string;
  routes: readonly AppRoute[];
  /** Of a chain with one cinema. */
  singleSiteId?: string;
  translate: (text: TranslatableText) => string;
}

/** The options in the tab bar, and in the menu those that don't fit there. */
export interface MobileNavigationOptions {
  tabOptions: readonly MobileNavigationOption[];
  menuDrawerOptions: readonly MobileNavigationOption[];
}
