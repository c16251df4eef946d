import { IonApp } from "@ionic/react";
import type { BuildFileLoaders } from "nolvi-mobile-core/settings";
import { checkRouteTable } from "./navigation/checkRouteTable.ts";
import { routes as allRoutes } from "./routes.ts";
import type { AppConfig } from "./start-up/AppConfigContext.ts";
import { AppConfigContextProvider } from "./start-up/AppConfigContextProvider.tsx";
import { getAppInfo, getTenantMobileConfig } from "./start-up/buildFiles.ts";
import { StartupPage } from "./start-up/StartupPage.tsx";

type NolviMobileAppProps = BuildFileLoaders &
  Pick<AppConfig, "gitInfo"> &
  Partial<Pick<AppConfig, "loadAppData" | "icons" | "routes">>;

const loadNothing = async () => {};
const noIcons: AppConfig["icons"] = [];

export const NolviMobileApp = (props: NolviMobileAppProps) => {
  const { routes = allRoutes, icons = noIcons, loadAppData = loadNothing, ...build } = props;
  checkRouteTable(routes);
  return (
    <IonApp>
      <AppConfigContextProvider {...build} routes={routes} icons={icons} loadAppData={loadAppData}>
        <StartupPage />
      </AppConfigContextProvider>
    </IonApp>
  );
};

const gitInfo = { commit: import.meta.env.VITE_BUILD_COMMIT };

/** The app as its build's files make it. */
export const App = () => (
  <NolviMobileApp
    getAppInfo={getAppInfo}
    getTenantMobileConfig={getTenantMobileConfig}
    gitInfo={gitInfo}
  />
);
