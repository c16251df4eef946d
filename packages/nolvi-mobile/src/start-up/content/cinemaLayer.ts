import { observable, runInAction, when } from "mobx";
import { isDeviceOffline } from "nolvi-mobile-core/device";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { configurationSettings } from "ulk-domain/configuration";
import type { Configuration } from "ulk-domain/configuration";
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import { initialise } from "ulk-domain/start";
import { authTokenProvider } from "./authToken.ts";
import { preloadInitialData, whenHomeHasFilms } from "./preload.ts";
import { startLimits } from "./startLimits.ts";

/** Lives as long as the page. */
export const temporaryMobileCoreStore = observable({
  data: {
    /**
     * Whether it is known who the guest is. The cinema layer starts once a page load: after a failure
     * in a page it is still there.
     */
    ulkContextInitialised: false,
  },
});

const openUlkGate = () =>
  runInAction(() => {
    temporaryMobileCoreStore.data.ulkContextInitialised = true;
  });

export const whenUlkGateOpens = () =>
  when(() => temporaryMobileCoreStore.data.ulkContextInitialised);

// Created once: with another function the cinema layer would start its session anew.
const onInitialised = async () => {
  const preloading = preloadInitialData();
  const isOver = new Promise((resolve) => setTimeout(resolve, startLimits.drawingWithFilms));
  await Promise.all([
    // The first page depends on it.
    isDeviceOffline(),
    Promise.race([whenHomeHasFilms(), isOver]),
  ]);
  openUlkGate();
  await preloading;
};

/** The cinema layer's settings: the chain's, and what only the app can give. */
export const getDomainSettings = (settings: MobileConfig["ulkContext"]["domain"] = {}) =>
  deepMerge<DeepPartial<Configuration>>(settings, {
    api: { authTokenProvider },
    onInitialised,
  });

/**
 * Its first requests are on their way while the app is being drawn. After a failed start it may be running with other
 * settings, which what is drawn now must not use.
 */
export const startCinemaLayer = (settings: MobileConfig["ulkContext"]["domain"]) => {
  const domainSettings = getDomainSettings(settings);
  if (configurationSettings.isUnset()) initialise(domainSettings);
  else configurationSettings.setConfig(domainSettings);
};
