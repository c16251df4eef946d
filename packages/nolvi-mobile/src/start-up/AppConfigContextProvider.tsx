import { loadBuildFiles } from "nolvi-mobile-core/settings";
import type { BuildFileLoaders } from "nolvi-mobile-core/settings";
import { useEffectEvent, useLayoutEffect, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AppConfigContext, initialAppConfig } from "../context/AppConfigContext.ts";
import type { AppConfig } from "../context/AppConfigContext.ts";
import { beginStart } from "./useMobileConfigLoader.ts";

type FromEntry = Pick<
  AppConfig,
  "gitInfo" | "icons" | "routes" | "getMobileNavigationOptions" | "loadAppData"
>;

interface AppConfigContextProviderProps extends BuildFileLoaders, FromEntry {
  children?: ReactNode;
}

/** Provides what the app's entry passes in, and the build files. */
export const AppConfigContextProvider = (props: AppConfigContextProviderProps) => {
  const { gitInfo, icons, routes, getMobileNavigationOptions, loadAppData, children } = props;
  const [buildFiles, setBuildFiles] = useState({
    loadingState: LoadingState.Loading as LoadingState,
    appInfo: initialAppConfig.appInfo,
    tenantMobileConfig: initialAppConfig.tenantMobileConfig,
  });
  const load = useEffectEvent(async () => {
    const files = await loadBuildFiles(props);
    beginStart({ ...files, loadAppData });
    return files;
  });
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
