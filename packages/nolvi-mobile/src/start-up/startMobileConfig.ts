import { requestAuthTokenAhead } from "nolvi-mobile-core/auth-token";
import {
  isCmsDataFresh,
  loadCmsData,
  readOfflineCmsData,
  readStoredCmsData,
  withTextsOf,
} from "nolvi-mobile-core/content";
import type { CmsData, SentConfiguration } from "nolvi-mobile-core/content";
import {
  ensureLocalStorage,
  getDeviceLanguageTag,
  getUserPreferredLanguageTag,
  isDeviceOffline,
  readDeviceLanguageTag,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  buildDomainSettings,
  buildMobileConfig,
  chooseLanguageTag,
  getNearestLanguageTag,
  getStoredMobileConfigOverride,
  loadFallbackMobileConfig,
  mergeConfiguration,
  prepareLanguageChoice,
} from "nolvi-mobile-core/settings";
import type { MobileConfig, TenantMobileConfig } from "nolvi-mobile-core/settings";
import { checkAppVersion } from "nolvi-mobile-core/updates";
import { HttpError, withTimeout } from "ulk-domain/http";
import { getSessionLanguageTag, setLanguageTag } from "ulk-domain/language";
import { checkBuildCommit } from "ulk-domain/start";
import { restoreSelectedSites } from "../browsing/sites/restoreSelectedSites.ts";
import type { AppConfig } from "../context/AppConfigContext.ts";
import { applyMobileConfig, configureAuthTokens } from "./applyMobileConfig.ts";
import { startCinemaLayer } from "./cinemaLayer.ts";
import { startLimits } from "./startLimits.ts";
import { logStartupNotification } from "../frame/startupNotification.ts";

/**
 * Offline, the guest gets the copy on the phone: their ticket may be there. The same goes for a
 * network without responses, or with a sign-in page of its own. Late content is stored for the next
 * start.
 */
const loadContent = async (onConfiguration: (document: SentConfiguration) => Promise<void>) => {
  const load = (time: number) => withTimeout(() => loadCmsData(false, onConfiguration), time);
  if (!isCmsDataFresh(await readStoredCmsData())) requestAuthTokenAhead();
  const copy = await readOfflineCmsData();
  if (!copy) return load(startLimits.contentWithoutCopy);
  if (await isDeviceOffline()) return copy;
  try {
    return await load(startLimits.contentWithCopy);
  } catch (error) {
    // With the server down, the copy is still good.
    if (error instanceof HttpError && error.isRefusal) throw error;
    mobileCoreLogger.warn("The CMS can't be reached, going on with the stored data.", error);
    return copy;
  }
};

/**
 * The texts follow the session's language: the one that the guest has picked, or the phone's, also if the chain no
 * longer offers the other.
 */
const chooseGuestsLanguage = async (sent: SentConfiguration) => {
  const document = mergeConfiguration(sent);
  const deviceLanguageTag = getDeviceLanguageTag();
  await prepareLanguageChoice(document, deviceLanguageTag);
  const pickedTag = await getUserPreferredLanguageTag();
  if (pickedTag) setLanguageTag(pickedTag);
  setLanguageTag(chooseLanguageTag(document, deviceLanguageTag));
};

/** Where the chain lacks the texts of the guest's language, the next best is used: else the app could never start. */
const buildInGuestsLanguage = async (data: CmsData, tenant: TenantMobileConfig) => {
  const build = async ([languageTag = "", ...others]: readonly string[]): Promise<MobileConfig> => {
    setLanguageTag(languageTag);
    try {
      return buildMobileConfig(await withTextsOf(languageTag, data), tenant);
    } catch (error) {
      if (others.length === 0) throw error;
      mobileCoreLogger.warn(`The app can't be had in the language ${languageTag}.`, error);
      return build(others);
    }
  };
  await chooseGuestsLanguage(data.configuration);
  const document = mergeConfiguration(data.configuration);
  const languageTags = [
    getSessionLanguageTag() ?? "",
    getNearestLanguageTag(document, getDeviceLanguageTag()),
    document.languages.primaryLanguageTag,
  ];
  return build([...new Set(languageTags)]);
};

export type StartSources = Pick<AppConfig, "appInfo" | "tenantMobileConfig" | "loadAppData">;

/** Creates the app's settings from the build files and the chain's content. */
export const startMobileConfig = async (app: StartSources) => {
  const { appInfo, tenantMobileConfig: tenant } = app;
  try {
    ensureLocalStorage();
    // First, as it would clear the language that is chosen below.
    checkBuildCommit(await checkAppVersion(appInfo.version));
    mobileCoreLogger.info("Loading mobile data");
    configureAuthTokens(getStoredMobileConfigOverride(tenant.domain));
    const guestsChoices = Promise.all([
      readDeviceLanguageTag(),
      restoreSelectedSites(),
      app.loadAppData(),
    ]);
    const startAhead = async (document: SentConfiguration) => {
      await guestsChoices;
      await chooseGuestsLanguage(document);
      startCinemaLayer(buildDomainSettings(document));
      // Its first requests are sent before anything else holds up the phone.
      await new Promise((resolve) => setTimeout(resolve));
    };
    const [content] = await Promise.all([
      // What fails here fails again with the whole content.
      loadContent((document) => startAhead(document).catch(() => {})),
      guestsChoices,
    ]);
    const config = await buildInGuestsLanguage(content, tenant);
    mobileCoreLogger.info("🔁 App restarted 🔁");
    applyMobileConfig(config);
    startCinemaLayer(config.ulkContext.domain);
    logStartupNotification();
    return config;
  } catch (error) {
    mobileCoreLogger.error("Failed to set mobile config", error);
    throw error;
  }
};

/** Gives the error page the chain's look. */
export const applyFallbackMobileConfig = async (tenant: TenantMobileConfig) => {
  try {
    applyMobileConfig(await loadFallbackMobileConfig(tenant));
  } catch (error) {
    mobileCoreLogger.error("No fallback config could be applied.", error);
  }
};
