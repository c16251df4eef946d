/*
 * Assembles the app's root: it fills in defaults for what the caller leaves out, checks the
 * routes, puts the whole configuration into a context and draws the start-up page below it. The
 * exported component passes only the commit and the first start, so the other settings take their
 * defaults here.
 */
import { IonApp } from "@ionic/react";
import { AppConfigContext } from "./context/AppConfigContext.ts";
import type { AppConfig } from "./context/AppConfigContext.ts";
import { checkRouteTable } from "./context/AppRoute.ts";
import { buildMobileNavigationOptions } from "./navigation/buildMobileNavigationOptions.ts";
import { routes as allRoutes } from "./routes.ts";
import type { FirstStart } from "./start-up/content/beginStart.ts";
import { StartupPage } from "./start-up/first-frame/StartupPage.tsx";

interface NolviMobileAppProps
  extends
    Pick<AppConfig, "gitInfo">,
    Partial<Pick<AppConfig, "loadAppData" | "icons" | "routes" | "getMobileNavigationOptions">> {
  firstStart: FirstStart;
}

const loadNothing = async () => {};
/**
 * One array for all renders, so that code comparing icons by identity sees no change.
 */
const noIcons: AppConfig["icons"] = [];

const NolviMobileApp = (props: NolviMobileAppProps) => {
  const { routes = allRoutes, icons = noIcons, loadAppData = loadNothing, ...others } = props;
  const { getMobileNavigationOptions = buildMobileNavigationOptions, gitInfo, firstStart } = others;
  // Runs on the routes that really apply, given or default, before they reach the context.
  checkRouteTable(routes);
  // The build files are spread first, so a value named after them wins where both have the same
  // key.
  return (
    <IonApp>
      <AppConfigContext
        value={{
          ...firstStart.buildFiles,
          gitInfo,
          routes,
          icons,
          getMobileNavigationOptions,
          loadAppData,
        }}
      >
        <StartupPage firstStart={firstStart} />
      </AppConfigContext>
    </IonApp>
  );
};

const buildGitInfo = { commit: import.meta.env.VITE_BUILD_COMMIT };

/** The app, configured by the files of its build. */
export const App = ({ firstStart }: Pick<NolviMobileAppProps, "firstStart">) => (
  <NolviMobileApp gitInfo={buildGitInfo} firstStart={firstStart} />
);
