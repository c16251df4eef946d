import type { BuildFileLoaders } from "nolvi-mobile-core/settings";
import { useEffectEvent, useLayoutEffect, useState } from "react";
import type { ReactNode } from "react";
import { LoadingState } from "ulk-domain/stores";
import { AppConfigContext, initialAppConfig } from "../context/AppConfigContext.ts";
import type { AppConfig } from "../context/AppConfigContext.ts";
import { beginStart, getFirstStart } from "./beginStart.ts";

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
  const [firstStart, setFirstStart] = useState(getFirstStart);
  const begin = useEffectEvent(() => beginStart(props));
  useLayoutEffect(() => {
    if (!getFirstStart()) void begin().then(setFirstStart);
  }, []);
  const buildFiles = {
    ...initialAppConfig,
    loadingState: firstStart ? LoadingState.Success : LoadingState.Loading,
    ...firstStart?.buildFiles,
  };
  return (
    <AppConfigContext
      value={{ ...buildFiles, gitInfo, icons, routes, getMobileNavigationOptions, loadAppData }}
    >
      {children}
    </AppConfigContext>
  );
};
