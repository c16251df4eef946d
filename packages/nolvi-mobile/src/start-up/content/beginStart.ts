import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { buildTenantFallbackConfig, loadBuildFiles } from "nolvi-mobile-core/settings";
import type { BuildFileLoaders, TenantMobileConfig } from "nolvi-mobile-core/settings";
import { LoadingState } from "ulk-domain/stores";
import type { AppConfig } from "../../context/AppConfigContext.ts";
import { applyMobileConfig } from "./applyMobileConfig.ts";
import { hasHomeFilms } from "./preload.ts";
import { shortestStart, startLimits } from "./startLimits.ts";
import { startMobileConfig } from "./startMobileConfig.ts";
import type { StartedApp, StartSources } from "./startMobileConfig.ts";
import { whenUlkGateOpens } from "./cinemaLayer.ts";

export interface StartState extends Partial<StartedApp> {
  loadingState: LoadingState;
}

/** Gives the page for a failed start the build's own look. */
const applyFallbackMobileConfig = (tenant: TenantMobileConfig) => {
  try {
    applyMobileConfig(buildTenantFallbackConfig(tenant));
  } catch (error) {
    mobileCoreLogger.error("No fallback config could be applied.", error);
  }
};

export const runStart = async (
  tenant: TenantMobileConfig,
  startApp: () => Promise<StartedApp>,
): Promise<StartState> => {
  const hasBeenSeen = new Promise((resolve) => setTimeout(resolve, shortestStart));
  try {
    return { loadingState: LoadingState.Success, ...(await startApp()) };
  } catch {
    applyFallbackMobileConfig(tenant);
    await hasBeenSeen;
    return { loadingState: LoadingState.Failure };
  }
};

export const start = (app: StartSources) =>
  runStart(app.tenantMobileConfig, () => startMobileConfig(app));

export interface FirstStart {
  buildFiles: Pick<AppConfig, "appInfo" | "tenantMobileConfig">;
  /** As far as it has come when the app is drawn. */
  state: StartState;
  ended: Promise<StartState>;
}

/**
 * Begins the first start, which needs the build's files and the chain's content, but not React: with them
 * at hand the app is drawn only once, while the first data are on their way.
 */
export const beginStart = async (
  sources: BuildFileLoaders & Pick<AppConfig, "loadAppData">,
): Promise<FirstStart> => {
  const buildFiles = await loadBuildFiles(sources);
  const ended = start({ ...buildFiles, loadAppData: sources.loadAppData });
  const isLate = new Promise<StartState>((resolve) =>
    setTimeout(
      () => resolve({ loadingState: LoadingState.Loading }),
      startLimits.drawingWithContent,
    ),
  );
  const state = await Promise.race([ended, isLate]);
  // With the films of an earlier start, the first page can be drawn together with the app around it.
  if (hasHomeFilms()) await Promise.race([whenUlkGateOpens(), isLate]);
  return { buildFiles, ended, state };
};
