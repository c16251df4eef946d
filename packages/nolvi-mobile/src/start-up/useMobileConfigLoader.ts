import { reaction } from "mobx";
import { outdateStoredCmsData, readOfflineCmsData } from "nolvi-mobile-core/content";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { buildMobileConfig } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent, useState } from "react";
import { getSessionLanguageTag } from "ulk-domain/language";
import { LoadingState } from "ulk-domain/stores";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { applyFallbackMobileConfig, startMobileConfig } from "./startMobileConfig.ts";
import type { StartSources } from "./startMobileConfig.ts";

type StartState =
  | { loadingState: typeof LoadingState.Loading | typeof LoadingState.Failure }
  | { loadingState: typeof LoadingState.Success; mobileConfig: MobileConfig };

/** In milliseconds. Below it the app would flash by its own start, and a failed one look as if untried. */
export const shortestStart = 700;

const start = async (app: StartSources): Promise<StartState> => {
  const hasBeenSeen = new Promise((resolve) => setTimeout(resolve, shortestStart));
  try {
    const mobileConfig = await startMobileConfig(app);
    return { loadingState: LoadingState.Success, mobileConfig };
  } catch {
    await Promise.all([applyFallbackMobileConfig(app.tenantMobileConfig), hasBeenSeen]);
    return { loadingState: LoadingState.Failure };
  }
};

let begun: Promise<StartState> | undefined;

/** The first start needs the build's files, but not React: drawing them takes an old phone 0.1 seconds. */
export const beginStart = (app: StartSources) => {
  begun = start(app);
};

/** Starts the app once the build's files are read, and again on request. */
export const useMobileConfigLoader = () => {
  const app = useAppConfigContext();
  const [state, setState] = useState<StartState>({ loadingState: LoadingState.Loading });
  const startNow = useEffectEvent(() => begun ?? start(app));
  const isReady = app.loadingState === LoadingState.Success;
  useEffect(() => {
    if (isReady) void startNow().then(setState);
  }, [isReady]);
  const reload = async () => {
    setState({ loadingState: LoadingState.Loading });
    // The stored content may be the reason for the failure, and the chain may have mended it.
    await outdateStoredCmsData();
    setState(await start(app));
  };

  /** The component library's texts come from the settings: in another language they are others. */
  const rebuild = useEffectEvent(async () => {
    const data = await readOfflineCmsData();
    if (!data) return;
    try {
      const mobileConfig = buildMobileConfig(data, app.tenantMobileConfig);
      setState((current) => ("mobileConfig" in current ? { ...current, mobileConfig } : current));
    } catch (error) {
      mobileCoreLogger.warn("The texts stay in the language before.", error);
    }
  });
  const hasStarted = state.loadingState === LoadingState.Success;
  useEffect(
    () => (hasStarted ? reaction(getSessionLanguageTag, () => void rebuild()) : undefined),
    [hasStarted],
  );

  return { ...state, reload };
};
