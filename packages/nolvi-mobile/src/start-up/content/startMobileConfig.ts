import { requestAuthTokenAhead } from "nolvi-mobile-core/auth-token";
import {
  beginTrial,
  failTrial,
  isCmsDataFresh,
  loadCmsData,
  readLateCmsData,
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
  readStoredOrders,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  buildDomainSettings,
  buildMobileConfig,
  chooseLanguageTag,
  getNearestLanguageTag,
  getStoredMobileConfigOverride,
  mergeConfiguration,
  prepareLanguageChoice,
} from "nolvi-mobile-core/settings";
import type { MobileConfig, TenantMobileConfig } from "nolvi-mobile-core/settings";
import { checkAppVersion } from "nolvi-mobile-core/updates";
import { withTimeout } from "ulk-domain/http";
import { getSessionLanguageTag, setLanguageTag } from "ulk-domain/language";
import { checkBuildCommit } from "ulk-domain/start";
import { restoreSelectedSites } from "../../browsing/sites/restoreSelectedSites.ts";
import type { AppConfig } from "../../context/AppConfigContext.ts";
import { applyMobileConfig, configureAuthTokens } from "./applyMobileConfig.ts";
import { startCinemaLayer } from "./cinemaLayer.ts";
import { startLimits } from "./startLimits.ts";
import { logStartupNotification } from "../../frame/startupNotification.ts";

const hasTickets = async () => (await readStoredOrders()).length > 0;

/**
 * Whatever goes wrong with the chain's content, the guest gets that of the phone's copy, however old: their ticket may be
 * there. Without a network, or in one that answers nothing, it is the only one.
 */
const loadContent = async (onConfiguration: (document: SentConfiguration) => Promise<void>) => {
  const stored = await readStoredCmsData();
  if (!isCmsDataFresh(stored)) requestAuthTokenAhead();
  const copy = stored?.payload;
  if (copy && (await isDeviceOffline())) return copy;
  const limit = copy
    ? "contentWithCopy"
    : (await hasTickets())
      ? "contentWithTicket"
      : "contentWithoutCopy";
  try {
    return await withTimeout(() => loadCmsData(onConfiguration), startLimits[limit]);
  } catch (error) {
    if (!copy) throw error;
    mobileCoreLogger.warn("The CMS data can't be loaded, going on with the stored data.", error);
    return (await readLateCmsData()) ?? copy;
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
  const guestsTag = getSessionLanguageTag() ?? "";
  const languageTags = [
    guestsTag,
    getNearestLanguageTag(document, getDeviceLanguageTag()),
    document.languages.primaryLanguageTag,
    ...document.languages.allLanguageTags,
  ];
  return build([...new Set(languageTags)]).catch((error: unknown) => {
    // With which the next try begins.
    setLanguageTag(guestsTag);
    throw error;
  });
};

export interface StartedApp {
  mobileConfig: MobileConfig;
  /** From which the config is made, in one language. */
  content: CmsData;
}

/** If the app can't be had with new content, it starts with that of the copy. */
export const startWithContent = async (
  content: CmsData,
  tenant: TenantMobileConfig,
): Promise<StartedApp> => {
  await beginTrial(content);
  try {
    const mobileConfig = await buildInGuestsLanguage(content, tenant);
    applyMobileConfig(mobileConfig);
    startCinemaLayer(mobileConfig.ulkContext.domain);
    return { mobileConfig, content };
  } catch (error) {
    const copy = await failTrial(content);
    if (!copy) throw error;
    mobileCoreLogger.error("The new CMS data can't be used, going on with the stored data.", error);
    return startWithContent(copy, tenant);
  }
};

export type StartSources = Pick<AppConfig, "appInfo" | "tenantMobileConfig" | "loadAppData">;

/** Creates the app's settings from the build files and the chain's content. */
export const startMobileConfig = async (app: StartSources) => {
  const { appInfo, tenantMobileConfig: tenant } = app;
  try {
    ensureLocalStorage();
    await checkAppVersion(appInfo.version);
    // Before the language is chosen below, which it would clear.
    checkBuildCommit();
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
    const started = await startWithContent(content, tenant);
    mobileCoreLogger.info("🔁 App restarted 🔁");
    logStartupNotification();
    return started;
  } catch (error) {
    mobileCoreLogger.error("Failed to set mobile config", error);
    throw error;
  }
};
