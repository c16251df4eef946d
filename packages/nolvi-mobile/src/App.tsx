import { IonApp } from "@ionic/react";
import type { BuildFileLoaders } from "nolvi-mobile-core/settings";
import type { AppConfig } from "./context/AppConfigContext.ts";
import { checkRouteTable } from "./context/AppRoute.ts";
import { buildMobileNavigationOptions } from "./navigation/buildMobileNavigationOptions.ts";
import { routes as allRoutes } from "./routes.ts";
import { AppConfigContextProvider } from "./start-up/AppConfigContextProvider.tsx";
import { getAppInfo, getTenantMobileConfig } from "./start-up/buildFiles.ts";
import { StartupPage } from "./start-up/StartupPage.tsx";

type NolviMobileAppProps = BuildFileLoaders &
  Pick<AppConfig, "gitInfo"> &
  Partial<Pick<AppConfig, "loadAppData" | "icons" | "routes" | "getMobileNavigationOptions">>;

const loadNothing = async () => {};
const noIcons: AppConfig["icons"] = [];

const NolviMobileApp = (props: NolviMobileAppProps) => {
  const { routes = allRoutes, icons = noIcons, loadAppData = loadNothing, ...others } = props;
  const { getMobileNavigationOptions = buildMobileNavigationOptions, ...build } = others;
  checkRouteTable(routes);
  return (
    <IonApp>
      <AppConfigContextProvider
        {...build}
        routes={routes}
        icons={icons}
        getMobileNavigationOptions={getMobileNavigationOptions}
        loadAppData={loadAppData}
      >
        <StartupPage />
      </AppConfigContextProvider>
    </IonApp>
  );
};

const gitInfo = { commit: import.meta.env.VITE_BUILD_COMMIT };

/** The app, configured by the files of its build. */
export const App = () => (
  <NolviMobileApp
    getAppInfo={getAppInfo}
    getTenantMobileConfig={getTenantMobileConfig}
    gitInfo={gitInfo}
  />
);
