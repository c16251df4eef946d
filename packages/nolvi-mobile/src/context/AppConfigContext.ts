import { createContext, use } from "react";
import { defaultAppInfo, defaultTenantMobileConfig } from "nolvi-mobile-core/settings";
import type { AppInfo, TenantMobileConfig } from "nolvi-mobile-core/settings";
import type { AppRoute } from "./AppRoute.ts";
import type { MobileNavigationOptions, NavigationSources } from "./MobileNavigationOptions.ts";

/** What the app's entry gives and the build's files say. */
export interface AppConfig {
  appInfo: AppInfo;
  tenantMobileConfig: TenantMobileConfig;
  /** The commit that the app was built from. */
  gitInfo: { commit: string };
  /** Icons in addition to the built-in ones. */
  icons: readonly { name: string; content: string }[];
  /** Pages read the routes here: importing them would be circular. */
  routes: readonly AppRoute[];
  /** Makes the tab bar and its menu of what the chain's content lists. */
  getMobileNavigationOptions: (sources: NavigationSources) => MobileNavigationOptions;
  /** What else must be there before the app starts. */
  loadAppData: () => Promise<void>;
}

export const initialAppConfig: AppConfig = {
  appInfo: defaultAppInfo,
  tenantMobileConfig: defaultTenantMobileConfig,
  gitInfo: { commit: "unknown" },
  icons: [],
  routes: [],
  getMobileNavigationOptions: () => ({ tabOptions: [], menuDrawerOptions: [] }),
  loadAppData: async () => {},
};

export const AppConfigContext = createContext(initialAppConfig);

export const useAppConfigContext = () => use(AppConfigContext);
