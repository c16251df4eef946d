/*
 * Chooses what the guest sees during the start: the loading indicator with the app behind it, the
 * app itself, or the reduced app after a failure. The state comes from useMobileConfigLoader, and
 * crashes caught by the boundaries go back to it. It then either supplies another config, which is
 * the boundaries' new retryKey, or reports a failure. The providers are mounted as soon as there
 * is a config, while the pages also wait for the store's flag.
 */
import { passTrial } from "nolvi-mobile-core/content";
import { hideSplashScreen } from "nolvi-mobile-core/device";
import { getLanguageVariantConfiguration } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { adaptSystemBars } from "nolvi-mobile-core/theme";
import { startErrorTracking } from "nolvi-mobile-core/tracking";
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useLayoutEffect } from "react";
import { reloadPage } from "ulk-domain/member/session";
import { LoadingState } from "ulk-domain/stores";
import { LoadFailure, LostCodeBoundary } from "ulk-ui/basics";
import { ErrorBoundary, lazyComponent, prefetch, showFirstPage } from "ulk-ui/frame";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { AppRouter, useFirstPath } from "../../shell/AppRouter.tsx";
import { TabRoutes } from "../../shell/TabRoutes.tsx";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { AppIcons } from "./AppIcons.tsx";
import type { FirstStart } from "../content/beginStart.ts";
import { fetchLateCode } from "../late-code/fetchLateCode.ts";
import { MobileContextProviders } from "./MobileContextProviders.tsx";
import { whenPreloaded } from "../content/preload.ts";
import { isNewPageNeeded } from "../late-code/reloadForNewRelease.ts";
import { setIndicatorHidden, StartIndicator } from "./StartIndicator.tsx";
import { temporaryMobileCoreStore } from "../content/cinemaLayer.ts";
import { useMobileConfigLoader } from "./useMobileConfigLoader.ts";

const useErrorTracking = (config: MobileConfig | undefined) => {
  const { domain, datadogConfig } = useAppConfigContext().tenantMobileConfig;
  // An effect event, so that the effect below depends on the config alone. It runs for each new
  // config object, thus also after a change of language.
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

const Pages = () => (
  <AppRouter firstPath={useFirstPath()}>
    <TabRoutes />
  </AppRouter>
);

/**
 * Loaded as a file of its own, which the network may lose. LostFailedStart is part of this module
 * and therefore already there.
 */
const FailedStart = lazyComponent(async () => (await import("./FailedStart.tsx")).FailedStart);

/** Even the page for this is lost. */
const LostFailedStart = () => (
  <WexelUlkContextComponent excludeDomainConfig>
    <AppIcons />
    <LoadFailure isRetrying={false} onRetry={() => navigator.onLine && void reloadPage()} />
  </WexelUlkContextComponent>
);
LostFailedStart.displayName = "LostFailedStart";

/** The app, or why there is none yet. */
export const StartupPage = observer(({ firstStart }: { firstStart: FirstStart }) => {
  const start = useMobileConfigLoader(firstStart);
  const { mobileConfig: config, content } = start;
  // Read while rendering, so that the observer draws the pages once the flag changes.
  const isUlkReady = temporaryMobileCoreStore.data.ulkContextInitialised;
  const hasFailed = start.loadingState === LoadingState.Failure;
  useErrorTracking(config);
  const showApp = () => {
    void adaptSystemBars();
    void hideSplashScreen();
    showFirstPage();
    // Late code comes last, so that it doesn't compete with the first data for the network.
    void whenPreloaded().then(prefetch).then(fetchLateCode);
  };
  // Called when the indicator is over, so new content passes its trial only after the pages could
  // be drawn with it. A failure calls showApp alone and leaves the trial open.
  const showStarted = () => {
    showApp();
    if (content) void passTrial(content);
  };
  const showFailure = useEffectEvent(showApp);
  // StartIndicator is unmounted after a failure and doesn't hide the page's indicator when it
  // goes. A layout effect does so before the browser paints, and a retry mounts StartIndicator,
  // which shows it again.
  useLayoutEffect(() => {
    if (hasFailed) setIndicatorHidden(true);
  }, [hasFailed]);
  useEffect(() => {
    if (hasFailed) showFailure();
  }, [hasFailed]);

  // This return has to stay below all hooks, as their number must not change between renders.
  if (hasFailed) {
    // Decided at the tap, not while rendering: a file may have been lost, or the network may be
    // back, since then.
    const retry = () => void (isNewPageNeeded() ? reloadPage() : start.reload());
    return (
      <LostCodeBoundary frame={LostFailedStart}>
        <FailedStart config={config} retry={retry} />
      </LostCodeBoundary>
    );
  }
  const handleCrash = (error: unknown) => void start.handleCrash(error);
  return (
    <StartIndicator isReady={config !== undefined && isUlkReady} onOver={showStarted}>
      {config && (
        <ErrorBoundary onError={handleCrash} retryKey={config}>
          <MobileContextProviders value={config}>
            <AppIcons />
            {/* Its own error boundary: the library's would only replace the page by a message. */}
            <ErrorBoundary onError={handleCrash} retryKey={config}>
              {isUlkReady && <Pages />}
            </ErrorBoundary>
          </MobileContextProviders>
        </ErrorBoundary>
      )}
    </StartIndicator>
  );
});
StartupPage.displayName = "StartupPage";
