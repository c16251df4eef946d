/*
 * Keeps the result of the latest start as React state and replaces it after a retry, a crash or a
 * change of language. The first start runs outside React and may end before or after the hook
 * mounts. Content that crashes is given up for its stored copy, if there is one, otherwise the
 * state becomes a failure.
 */
import { reaction } from "mobx";
import { failTrial, outdateStoredCmsData, withTextsOf } from "nolvi-mobile-core/content";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { buildMobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent, useState } from "react";
import { startRetry } from "ulk-domain/http";
import { getSessionLanguageTag } from "ulk-domain/language";
import { LoadingState } from "ulk-domain/stores";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { runStart, start } from "../content/beginStart.ts";
import type { FirstStart } from "../content/beginStart.ts";
import { startWithContent } from "../content/startMobileConfig.ts";

/** The first start, and those that the guest asks for after a failure. */
export const useMobileConfigLoader = (firstStart: FirstStart) => {
  const app = useAppConfigContext();
  const [state, setState] = useState(firstStart.state);
  // If the first start has already ended, the initial state holds its result and there is nothing
  // to wait for.
  useEffect(() => {
    if (firstStart.state.loadingState === LoadingState.Loading)
      void firstStart.ended.then(setState);
  }, [firstStart]);
  const reload = async () => {
    // Replaces the whole state, so the old config goes, too, and the indicator returns.
    setState({ loadingState: LoadingState.Loading });
    startRetry();
    // The stored content may be the reason for the failure, and the chain may have mended it.
    await outdateStoredCmsData();
    setState(await start(app));
  };

  /** If new content may be the reason, the app starts again without it. */
  const handleCrash = async (error: unknown) => {
    const copy = state.content && (await failTrial(state.content));
    if (!copy) {
      mobileCoreLogger.error("Unhandled error was thrown, showing global error state.", error);
      // Keeps the config, which FailedStart tries before it falls back to the built-in one.
      setState((current) => ({ ...current, loadingState: LoadingState.Failure }));
      return;
    }
    mobileCoreLogger.error("The app crashes with new CMS data, going on with the copy.", error);
    const { tenantMobileConfig: tenant } = app;
    setState(await runStart(tenant, () => startWithContent(copy, tenant)));
  };

  // If the guest picks German and then French, and the German texts arrive last, the session's tag
  // no longer matches and they are dropped.
  const changeLanguage = useEffectEvent(async (languageTag = "") => {
    if (!state.content) return;
    try {
      const content = await withTextsOf(languageTag, state.content);
      // The guest has chosen another one meanwhile.
      if (getSessionLanguageTag() !== languageTag) return;
      // The state's content stays as it was, so the next change starts from it again. If a retry
      // has removed the config meanwhile, the new one isn't set.
      const mobileConfig = buildMobileConfig(content, app.tenantMobileConfig);
      setState((current) => (current.mobileConfig ? { ...current, mobileConfig } : current));
    } catch (error) {
      mobileCoreLogger.warn("The texts stay in the language before.", error);
    }
  });
  // The reaction runs only after a successful start and is disposed of when that state ends.
  const hasStarted = state.loadingState === LoadingState.Success;
  useEffect(
    () =>
      hasStarted ? reaction(getSessionLanguageTag, (tag) => void changeLanguage(tag)) : undefined,
    [hasStarted],
  );

  return { ...state, reload, handleCrash };
};
