/*
 * Draws a reduced app when the start has failed or the running app has crashed. The home path then
 * leads to an offline message with a retry button, and of the app's routes just those that are
 * listed here stay. Pages are first drawn with the config passed in, if there is one. An error
 * that reaches a boundary here drops that config for good, and the built-in one takes its place.
 */
import { IonContent, IonHeader, IonPage } from "@ionic/react";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { buildTenantFallbackConfig, useCinemaLogo } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { createContext, use, useMemo, useState } from "react";
import { ErrorBoundary } from "ulk-ui/frame";
import { AppConfigContext, useAppConfigContext } from "../../context/AppConfigContext.ts";
import type { AppRoute } from "../../context/AppRoute.ts";
import { AppBar } from "../../frame/AppBar.tsx";
import { GeneralRoutePath, OfflineRoutePath } from "../../navigation/routePaths.ts";
import { useHomePath } from "../../navigation/useNavigation.ts";
import { AppRouter } from "../../shell/AppRouter.tsx";
import { TabRoutes } from "../../shell/TabRoutes.tsx";
import { OfflineMessage } from "../../tickets/OfflineMessage.tsx";
import { AutoOpenTicket } from "../../tickets/reminders/AutoOpenTicket.ts";
import { AppIcons } from "./AppIcons.tsx";
import { MobileContextProviders } from "./MobileContextProviders.tsx";

/**
 * Routes hold component types, not elements, so CmsErrorPage can't get the retry function as a
 * prop and reads it here.
 */
const RetryStartContext = createContext(() => {});

/** Stands in for Home when the app can't start. It works without the chain's content. */
const CmsErrorPage = () => (
  <IonPage className="nm-cms-error-page">
    <IonHeader mode="md" className="nm-page-header">
      <AppBar logoUrl={useCinemaLogo()} />
    </IonHeader>
    <IonContent>
      <AutoOpenTicket />
      <OfflineMessage onRetry={use(RetryStartContext)} />
    </IonContent>
  </IonPage>
);
CmsErrorPage.displayName = "CmsErrorPage";

/** Besides the error: the tickets on the phone, and the developer menu. */
const pathsWithoutContent: readonly string[] = [
  OfflineRoutePath.OfflineOrders,
  OfflineRoutePath.OfflineCompletedOrder,
  GeneralRoutePath.CompletedOrder,
  GeneralRoutePath.Secret,
];

/**
 * Must be called above the provider that FailedStart renders, as it filters the app's full list of
 * routes.
 */
const useRoutesWithoutContent = (): readonly AppRoute[] => {
  const { routes } = useAppConfigContext();
  const path = useHomePath();
  return useMemo(
    () => [
      { path, exact: false, component: CmsErrorPage, isTopLevelRoute: true, isHomePage: true },
      ...routes.filter((route) => pathsWithoutContent.includes(route.path)),
    ],
    [routes, path],
  );
};

interface FailedStartProps {
  /** That of the app, if it has crashed later. */
  config?: MobileConfig;
  retry: () => void;
}

/** The app without all that needs the chain's servers. */
export const FailedStart = ({ config, retry }: FailedStartProps) => {
  const app = useAppConfigContext();
  const routes = useRoutesWithoutContent();
  // Built during rendering, without waiting, so it is at hand at once when the content is dropped.
  const builtInConfig = useMemo(
    () => buildTenantFallbackConfig(app.tenantMobileConfig),
    [app.tenantMobileConfig],
  );
  const homePath = useHomePath();
  // Nothing sets this back to true. A retry unmounts the component, so the next failure tries its
  // config again.
  const [isContentUsable, setIsContentUsable] = useState(true);
  const goOnWithoutContent = (error: unknown) => {
    mobileCoreLogger.error("Going on without the CMS data.", error);
    setIsContentUsable(false);
  };
  // After a crash with a config, this goes from that config to undefined, which also changes the
  // outer boundary's retryKey. Without a config it is undefined from the beginning.
  const content = isContentUsable ? config : undefined;
  const pages = (
    <AppRouter firstPath={homePath}>
      <TabRoutes />
    </AppRouter>
  );
  return (
    <AppConfigContext value={useMemo(() => ({ ...app, routes }), [app, routes])}>
      <RetryStartContext value={retry}>
        <ErrorBoundary onError={goOnWithoutContent} retryKey={content}>
          <MobileContextProviders value={content ?? builtInConfig}>
            <AppIcons />
            {/* What fails without the content, too, is left to the library's boundary, which shows a message. */}
            {content ? <ErrorBoundary onError={goOnWithoutContent}>{pages}</ErrorBoundary> : pages}
          </MobileContextProviders>
        </ErrorBoundary>
      </RetryStartContext>
    </AppConfigContext>
  );
};
