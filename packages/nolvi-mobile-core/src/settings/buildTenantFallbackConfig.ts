import type { LanguageTexts } from "../content/documents.ts";
import { placeholderLogo } from "../content/placeholderLogo.ts";
import { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import { withDefaultTenantDisplayText } from "../defaults/withDefaultTenantDisplayText.ts";
import { withThemeDefaults } from "../theme/withThemeDefaults.ts";
import type { TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
import { mergeConfiguration } from "./mergeConfiguration.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { defaultUlkContextSettings } from "./ulk/defaultUlkContextSettings.ts";
import { mergeSettings } from "./ulk/UlkContextSettings.ts";

/** What the build knows, for the chain's content to lie on. */
export const buildTenantBase = (tenant: TenantMobileConfig) => {
  const displayText = withDefaultTenantDisplayText(tenant.displayText);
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

/** The settings without the chain's content. */
export const buildTenantFallbackConfig = (tenant: TenantMobileConfig): MobileConfig => ({
  ...buildTenantBase(tenant),
  configuration: mergeConfiguration({ entityTag: "" }),
  texts: defaultLanguageText as LanguageTexts,
  systemLanguageTag: "en",
});
