import { loadBuildFiles } from "nolvi-mobile-core/settings";
import type { BuildFileLoaders } from "nolvi-mobile-core/settings";
import { useEffectEvent, useLayoutEffect, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AppConfigContext, initialAppConfig } from "../context/AppConfigContext.ts";
import type { AppConfig } from "../context/AppConfigContext.ts";

type FromEntry = Pick<
  AppConfig,
  "gitInfo" | "icons" | "routes" | "getMobileNavigationOptions" | "loadAppData"
>;

export interface AppConfigContextProviderProps extends BuildFileLoaders, FromEntry {
  children?: ReactNode;
}

/** Gives the app what its entry hands over and what the build's own files say. */
export const AppConfigContextProvider = (props: AppConfigContextProviderProps) => {
  const { gitInfo, icons, routes, getMobileNavigationOptions, loadAppData, children } = props;
  const [buildFiles, setBuildFiles] = useState({
    loadingState: LoadingState.Loading as LoadingState,
    appInfo: initialAppConfig.appInfo,
    tenantMobileConfig: initialAppConfig.tenantMobileConfig,
  });
  const load = useEffectEvent(() => loadBuildFiles(props));
  // Before the first drawing, which takes as long as the files are under way.
  useLayoutEffect(() => {
    void load().then((files) => setBuildFiles({ loadingState: LoadingState.Success, ...files }));
  }, []);
  return (
    <AppConfigContext
      value={{ ...buildFiles, gitInfo, icons, routes, getMobileNavigationOptions, loadAppData }}
    >
      {children}
    </AppConfigContext>
  );
};
