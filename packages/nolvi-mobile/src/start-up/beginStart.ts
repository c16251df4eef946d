import { loadBuildFiles } from "nolvi-mobile-core/settings";
import type { BuildFileLoaders, MobileConfig } from "nolvi-mobile-core/settings";
import { LoadingState } from "ulk-domain/stores";
import type { AppConfig } from "../context/AppConfigContext.ts";
import { hasHomeFilms } from "./preload.ts";
import { shortestStart, startLimits } from "./startLimits.ts";
import { applyFallbackMobileConfig, startMobileConfig } from "./startMobileConfig.ts";
import type { StartSources } from "./startMobileConfig.ts";
import { whenUlkGateOpens } from "./temporaryMobileCoreStore.ts";

export type StartState =
  | { loadingState: typeof LoadingState.Loading | typeof LoadingState.Failure }
  | { loadingState: typeof LoadingState.Success; mobileConfig: MobileConfig };

export const start = async (app: StartSources): Promise<StartState> => {
  const hasBeenSeen = new Promise((resolve) => setTimeout(resolve, shortestStart));
  try {
    const mobileConfig = await startMobileConfig(app);
    return { loadingState: LoadingState.Success, mobileConfig };
  } catch {
    await Promise.all([applyFallbackMobileConfig(app.tenantMobileConfig), hasBeenSeen]);
    return { loadingState: LoadingState.Failure };
  }
};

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
