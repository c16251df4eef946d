import { IonApp } from "@ionic/react";
import type { AppConfig } from "./context/AppConfigContext.ts";
import { checkRouteTable } from "./context/AppRoute.ts";
import { buildMobileNavigationOptions } from "./navigation/buildMobileNavigationOptions.ts";
import { routes as allRoutes } from "./routes.ts";
import { AppConfigContextProvider } from "./start-up/AppConfigContextProvider.tsx";
import type { FirstStart } from "./start-up/beginStart.ts";
import { StartupPage } from "./start-up/StartupPage.tsx";

interface NolviMobileAppProps
  extends
    Pick<AppConfig, "gitInfo">,
    Partial<Pick<AppConfig, "loadAppData" | "icons" | "routes" | "getMobileNavigationOptions">> {
  firstStart: FirstStart;
}

const loadNothing = async () => {};
const noIcons: AppConfig["icons"] = [];

const NolviMobileApp = (props: NolviMobileAppProps) => {
  const { routes = allRoutes, icons = noIcons, loadAppData = loadNothing, ...others } = props;
  const { getMobileNavigationOptions = buildMobileNavigationOptions, gitInfo, firstStart } = others;
  checkRouteTable(routes);
  return (
    <IonApp>
      <AppConfigContextProvider
        gitInfo={gitInfo}
        buildFiles={firstStart.buildFiles}
        routes={routes}
        icons={icons}
        getMobileNavigationOptions={getMobileNavigationOptions}
        loadAppData={loadAppData}
      >
        <StartupPage firstStart={firstStart} />
      </AppConfigContextProvider>
    </IonApp>
  );
};

const buildGitInfo = { commit: import.meta.env.VITE_BUILD_COMMIT };

/** The app, configured by the files of its build. */
export const App = ({ firstStart }: Pick<NolviMobileAppProps, "firstStart">) => (
  <NolviMobileApp gitInfo={buildGitInfo} firstStart={firstStart} />
);
