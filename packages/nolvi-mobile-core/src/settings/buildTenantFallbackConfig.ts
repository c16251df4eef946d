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

const builtInConfiguration = mergeConfiguration({ entityTag: "" });

/** The settings without the chain's content. */
export const buildTenantFallbackConfig = (tenant: TenantMobileConfig): MobileConfig => {
  const displayText = withDefaultTenantDisplayText(tenant.displayText);
  const { error, label } = displayText.common;
  const failedToLoad = { ...error, retryButtonLabel: label.retry };
  return {
    configuration: builtInConfiguration,
    texts: defaultLanguageText as LanguageTexts,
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
    systemLanguageTag: "en",
  };
};
