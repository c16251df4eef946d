import { requestAuthTokenAhead } from "nolvi-mobile-core/auth-token";
import {
  isCmsDataFresh,
  loadCmsData,
  readOfflineCmsData,
  readStoredCmsData,
} from "nolvi-mobile-core/content";
import {
  ensureLocalStorage,
  getDeviceLanguageTag,
  getUserPreferredLanguageTag,
  isDeviceOffline,
  readDeviceLanguageTag,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  buildMobileConfig,
  chooseLanguageTag,
  getStoredMobileConfigOverride,
  loadFallbackMobileConfig,
  prepareLanguageChoice,
} from "nolvi-mobile-core/settings";
import type { TenantMobileConfig } from "nolvi-mobile-core/settings";
import { checkAppVersion } from "nolvi-mobile-core/updates";
import { HttpError, withTimeout } from "ulk-domain/http";
import { setLanguageTag } from "ulk-domain/language";
import { checkBuildCommit } from "ulk-domain/start";
import type { AppConfig } from "../context/AppConfigContext.ts";
import { applyMobileConfig, configureAuthTokens } from "./applyMobileConfig.ts";
import { logStartupNotification } from "../frame/startupNotification.ts";

/** In milliseconds: how long the content may take where the phone has a copy, and where it has none. */
const patience = { withCopy: 5000, withoutCopy: 60_000 };

/**
 * A guest on a train gets in with what is on the phone: their ticket may be there. A network that
 * answers nothing, or with a page of its own, is none. What comes too late is kept for the next start.
 */
const loadContent = async () => {
  const load = async (time: number) => ({
    data: await withTimeout(() => loadCmsData(), time),
    isOffline: false,
  });
  if (!isCmsDataFresh(await readStoredCmsData())) requestAuthTokenAhead();
  const copy = await readOfflineCmsData();
  if (!copy) return load(patience.withoutCopy);
  if (await isDeviceOffline()) return { data: copy, isOffline: true };
  try {
    return await load(patience.withCopy);
  } catch (error) {
    // A server that is down says nothing of the content.
    if (error instanceof HttpError && error.isRefusal) throw error;
    mobileCoreLogger.warn("The CMS can't be reached, going on with the stored data.", error);
    return { data: copy, isOffline: true };
  }
};

/**
 * The settings' texts follow the language of the session. One that the guest has picked, and the
 * chain's content holds nothing in, would keep them out for good: then the phone's counts.
 */
const buildInGuestsLanguage = async (
  { data, isOffline }: Awaited<ReturnType<typeof loadContent>>,
  tenant: TenantMobileConfig,
) => {
  const build = () => buildMobileConfig(data, tenant, isOffline);
  const deviceLanguageTag = getDeviceLanguageTag();
  await prepareLanguageChoice(data.configuration, deviceLanguageTag);
  const buildInNearestLanguage = () => {
    // The chain may have given up the one that the guest picked.
    setLanguageTag(chooseLanguageTag(data.configuration, deviceLanguageTag));
    return build();
  };
  const pickedTag = await getUserPreferredLanguageTag();
  if (!pickedTag) return buildInNearestLanguage();
  try {
    setLanguageTag(pickedTag);
    return buildInNearestLanguage();
  } catch (error) {
    mobileCoreLogger.warn(`The app can't be had in the language '${pickedTag}'.`, error);
    setLanguageTag("");
    return buildInNearestLanguage();
  }
};

/** Brings the app from the build's files to settings that it can be drawn with. */
export const startMobileConfig = async (app: AppConfig) => {
  const { appInfo, tenantMobileConfig: tenant } = app;
  try {
    ensureLocalStorage();
    await checkAppVersion(appInfo.version);
    // Later it would clear the language that is chosen below.
    checkBuildCommit();
    mobileCoreLogger.info("Loading mobile data");
    configureAuthTokens(getStoredMobileConfigOverride(tenant.domain));
    const [content] = await Promise.all([
      loadContent(),
      readDeviceLanguageTag(),
      app.loadAppData(),
    ]);
    const config = await buildInGuestsLanguage(content, tenant);
    mobileCoreLogger.info("🔁 App restarted 🔁");
    applyMobileConfig(config);
    logStartupNotification();
    return config;
  } catch (error) {
    mobileCoreLogger.error("Failed to set mobile config", error);
    throw error;
  }
};

/** So that the page that tells of the failure looks like the chain's. */
export const applyFallbackMobileConfig = async (tenant: TenantMobileConfig) => {
  try {
    applyMobileConfig(await loadFallbackMobileConfig(tenant));
  } catch (error) {
    mobileCoreLogger.error("No fallback config could be applied.", error);
  }
};
