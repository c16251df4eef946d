import { completeTexts } from "../content/completeContent.ts";
import type { LanguageTexts } from "../content/documents.ts";
import { placeholderLogo } from "../content/placeholderLogo.ts";
import { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import { withDefaultTenantDisplayText } from "../defaults/withDefaultTenantDisplayText.ts";
import { getDeviceLanguageTag } from "../device/languageTags.ts";
import { withThemeDefaults } from "../theme/withThemeDefaults.ts";
import type { TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
import { chooseLanguageTag } from "./chooseLanguageTag.ts";
import { mergeConfiguration } from "./mergeConfiguration.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { defaultUlkContextSettings } from "./ulk/defaultUlkContextSettings.ts";
import { mergeSettings } from "./ulk/UlkContextSettings.ts";

/** The build's own texts, in the guest's language if they are there in it. */
const getDisplayText = (tenant: TenantMobileConfig) => {
  const { languageTag: primaryLanguageTag = "en", displayText, translations = [] } = tenant;
  const allLanguageTags = [primaryLanguageTag, ...translations.map((one) => one.languageTag)];
  const languages = { primaryLanguageTag, allLanguageTags };
  const languageTag = chooseLanguageTag({ languages }, getDeviceLanguageTag());
  const translation = translations.find((one) => one.languageTag === languageTag);
  return { languageTag, ...withDefaultTenantDisplayText(translation?.displayText ?? displayText) };
};

/** What the build knows, for the chain's content to lie on. */
export const buildTenantBase = (tenant: TenantMobileConfig) => {
  const displayText = getDisplayText(tenant);
  const { error, label } = displayText.common;
  const failedToLoad = { ...error, retryButtonLabel: label.retry };
  return {
    assets: {
      cinemaLogoDarkDataUrl: placeholderLogo,
      cinemaLogoLightDataUrl: placeholderLogo,
      fonts: [],
      customIcons: [],
      ...tenant.assets,
    },
    displayText,
    theme: withThemeDefaults(tenant.theme),
    ulkContext: mergeSettings(defaultUlkContextSettings, { displayText: { failedToLoad } }),
    tenantDomain: tenant.domain,
  };
};

/** Only the chain's content names its servers. No server has this address, so every request fails at once. */
const noServer = { url: "https://server.invalid" };

/** The built-in ones, with the words that the build has for the first page. */
const getTexts = ({ displayText }: Pick<MobileConfig, "displayText">) => {
  const viewOfflineOrdersButtonLabel = displayText.common.label.viewOfflineOrders;
  const pages = { offlineMessage: { viewOfflineOrdersButtonLabel } };
  return completeTexts({ shared: { shared: { pages } } }, defaultLanguageText) as LanguageTexts;
};

/** The settings without the chain's content. */
export const buildTenantFallbackConfig = (tenant: TenantMobileConfig): MobileConfig => {
  const base = buildTenantBase(tenant);
  return {
    ...base,
    ulkContext: mergeSettings(base.ulkContext, {
      domain: { api: noServer, cdn: { wexel: noServer } },
      // No sum is shown in another currency than it was paid in.
      config: { locale: { currency: { symbol: "" } } },
    }),
    configuration: mergeConfiguration({ entityTag: "" }),
    texts: getTexts(base),
    systemLanguageTag: "en",
  };
};
