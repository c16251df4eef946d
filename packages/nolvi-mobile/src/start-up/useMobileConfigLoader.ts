/*
 * Gives the app the state of its start and keeps it current. It takes over the first start's
 * state, waits for that start's end if it is still loading, and can run another start on request.
 * After a success it also follows the session language: a change rebuilds the config from the
 * content stored on the phone, without a new start.
 */
import { reaction } from "mobx";
import { outdateStoredCmsData, readOfflineCmsData, withTextsOf } from "nolvi-mobile-core/content";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { buildMobileConfig } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent, useState } from "react";
import { getSessionLanguageTag } from "ulk-domain/language";
import { LoadingState } from "ulk-domain/stores";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { getFirstStart, start } from "./beginStart.ts";
import type { StartState } from "./beginStart.ts";

/** The first start, and those that the guest asks for after a failure. */
export const useMobileConfigLoader = () => {
  const app = useAppConfigContext();
  const [state, setState] = useState<StartState>(
    getFirstStart()?.state ?? { loadingState: LoadingState.Loading },
  );
  const isReady = app.loadingState === LoadingState.Success;
  // As an effect event it reads the latest state without being run by it. If the effect ran on
  // each state, the Loading set by a reload would bring back the result of the first start.
  const follow = useEffectEvent(() => {
    if (state.loadingState === LoadingState.Loading) void getFirstStart()?.ended.then(setState);
  });
  useEffect(() => {
    if (isReady) follow();
  }, [isReady]);
  const reload = async () => {
    setState({ loadingState: LoadingState.Loading });
    // The stored content may be the reason for the failure, and the chain may have mended it.
    await outdateStoredCmsData();
    setState(await start(app));
  };

  const changeLanguage = useEffectEvent(async (languageTag = "") => {
    const data = await readOfflineCmsData();
    if (!data) return;
    try {
      const content = await withTextsOf(languageTag, data);
      // The guest has chosen another one meanwhile.
      if (getSessionLanguageTag() !== languageTag) return;
      const mobileConfig = buildMobileConfig(content, app.tenantMobileConfig);
      // A reload may have replaced the state while the texts were loading. One without a config is
      // left as it is.
      setState((current) => ("mobileConfig" in current ? { ...current, mobileConfig } : current));
    } catch (error) {
      mobileCoreLogger.warn("The texts stay in the language before.", error);
    }
  });
  const hasStarted = state.loadingState === LoadingState.Success;
  // The reaction skips the tag it finds at first and runs on later changes. The effect hands back
  // its disposer.
  useEffect(
    () =>
      hasStarted ? reaction(getSessionLanguageTag, (tag) => void changeLanguage(tag)) : undefined,
    [hasStarted],
  );

  return { ...state, reload };
};
