import type { DefaultPageMobile, NavigationItemType } from "nolvi-mobile-core/content";

/** The app's own pages in the navigation. */
export const MobilePage = { Home: "Home", More: "More", AppSettings: "AppSettings" } as const;
export type MobilePage = keyof typeof MobilePage;

/** A tab, or an entry of the menu. */
export interface MobileNavigationOption {
  id: string;
  icon?: string;
  page?: DefaultPageMobile | MobilePage;
  label: string;
  /** While it is selected. */
  activeLabel?: string;
  /** Without one it leads out of the app. */
  path?: string;
  type: NavigationItemType;
  /** Before it leads anywhere. */
  onClick?: () => void;
}
