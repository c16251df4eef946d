/*
 * Draws the app as far as its start has come: the error routes after a failure, a loading page or
 * nothing while there is no config, and otherwise the app within its providers. The config loader,
 * the cinema layer's flag in the shared store and the start sign together decide when the app can
 * be seen. That moment hides the splash screen and begins fetching ahead. A crash while drawing
 * leads to the same error routes, whose retry loads the config anew.
 */
import { IonContent, IonPage } from "@ionic/react";
import { hideSplashScreen, isNativePlatform } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { getLanguageVariantConfiguration } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { startErrorTracking } from "nolvi-mobile-core/tracking";
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { LoadingState } from "ulk-domain/stores";
import { cssBlock, ErrorBoundary, fetchAhead, WexelUlkContextComponent } from "ulk-ui/frame";
import { FullPageLoading } from "../frame/FullPageLoading.tsx";
import { useHomePath } from "../navigation/useNavigation.ts";
import { AppRouter, useFirstPath } from "../shell/AppRouter.tsx";
import { TabRoutes } from "../shell/TabRoutes.tsx";
import { useAppConfigContext } from "./AppConfigContext.ts";
import { AppIcons } from "./AppIcons.tsx";
import { CmsErrorRoutes } from "./CmsErrorRoutes.tsx";
import { MobileContextProviders } from "./MobileContextProviders.tsx";
import { whenPreloaded } from "./preload.ts";
import { temporaryMobileCoreStore } from "./temporaryMobileCoreStore.ts";
import { useHasStartBeenSeen } from "./useHasStartBeenSeen.ts";
import { useMobileConfigLoader } from "./useMobileConfigLoader.ts";
import "./StartupPage.css";

/**
 * Starts tracking whenever another config comes. The effect event reads the tenant's settings as
 * they are then, so a change in these alone doesn't start it again.
 */
const useErrorTracking = (config: MobileConfig | undefined) => {
  const { domain, datadogConfig } = useAppConfigContext().tenantMobileConfig;
  const start = useEffectEvent(({ configuration, systemLanguageTag }: MobileConfig) => {
    if (!datadogConfig) return;
    const variant = getLanguageVariantConfiguration(configuration, systemLanguageTag);
    const datadogCmsConfig = variant?.shared.initial.services.datadog;
    void startErrorTracking({ domain, datadogConfig, datadogCmsConfig });
  });
  useEffect(() => {
    if (config) start(config);
  }, [config]);
};

const css = cssBlock("nm-startup-page");

const LoadingPage = () => (
  <IonPage>
    <IonContent>
      <FullPageLoading />
    </IonContent>
  </IonPage>
);

const Pages = () => {
  const firstPath = useFirstPath();
  return (
    firstPath && (
      <AppRouter firstPath={firstPath}>
        <TabRoutes />
      </AppRouter>
    )
  );
};

/** The app, or why there is none yet. */
export const StartupPage = observer(() => {
  const start = useMobileConfigLoader();
  const homePath = useHomePath();
  const [hasCrashed, setHasCrashed] = useState(false);
  // On a native platform this stays false until the splash screen has been hidden below, so the
  // first start draws no loading page there, while a later retry can. Elsewhere it is true from
  // the beginning.
  const [isSplashHidden, setIsSplashHidden] = useState(!isNativePlatform());
  const config = start.loadingState === LoadingState.Success ? start.mobileConfig : undefined;
  const isUlkReady = temporaryMobileCoreStore.data.ulkContextInitialised;
  const hasFailed = hasCrashed || start.loadingState === LoadingState.Failure;
  const startSign = useHasStartBeenSeen();
  // A failure counts too, or the splash screen would not be hidden for the error routes.
  const canBeSeen = hasFailed || (config !== undefined && isUlkReady && startSign.hasBeenSeen);
  useErrorTracking(config);
  useEffect(() => {
    if (!canBeSeen) return;
    void hideSplashScreen().then(() => setIsSplashHidden(true));
    void whenPreloaded().then(fetchAhead);
  }, [canBeSeen]);

  if (hasFailed) {
    const retry = () => {
      // The crash flag has to go as well: while it is set, hasFailed stays true whatever the
      // reload brings.
      setHasCrashed(false);
      startSign.showAgain();
      void start.reload();
    };
    return (
      <AppRouter firstPath={homePath}>
        <WexelUlkContextComponent excludeDomainConfig>
          <AppIcons />
          <CmsErrorRoutes reloadMobileConfigState={retry} />
        </WexelUlkContextComponent>
      </AppRouter>
    );
  }
  const loadingPage = isSplashHidden && <LoadingPage />;
  if (!config) return loadingPage;
  const showError = (error: unknown) => {
    mobileCoreLogger.error("Unhandled error was thrown, showing global error state.", error);
    setHasCrashed(true);
  };
  // Once the layer is ready the pages are mounted, even if the start sign hasn't been seen long
  // enough. Until it has, the loading page can stand beside them, and they needn't be mounted anew
  // to be shown.
  return (
    <ErrorBoundary onError={showError}>
      <MobileContextProviders value={config}>
        <AppIcons />
        {/* Its own, as the component library would only put a message in the place of the page. */}
        <ErrorBoundary onError={showError}>
          <div className={css.block({ ready: canBeSeen })}>{isUlkReady && <Pages />}</div>
          {!canBeSeen && loadingPage}
        </ErrorBoundary>
      </MobileContextProviders>
    </ErrorBoundary>
  );
});
StartupPage.displayName = "StartupPage";
