import { placeholderLogo } from "../content/placeholderLogo.ts";
import type { ConfigurationDocument, LanguageTextDocument } from "../content/documents.ts";
import { defaultCmsConfiguration } from "../defaults/defaultCmsConfiguration.ts";
import { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import { withDefaultTenantDisplayText } from "../defaults/withDefaultTenantDisplayText.ts";
import { withThemeDefaults } from "../theme/withThemeDefaults.ts";
import type { TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
import type { MobileConfig } from "./MobileConfig.ts";
import { defaultUlkContextSettings } from "./ulk/defaultUlkContextSettings.ts";

/** What the app knows without the chain's content. */
export const buildTenantFallbackConfig = (tenant: TenantMobileConfig): MobileConfig => ({
  configuration: { ...defaultCmsConfiguration, entityTag: "" } as ConfigurationDocument,
  languageText: {
    languageText: { en: defaultLanguageText },
    entityTag: "",
  } as LanguageTextDocument,
  assets: {
    cinemaLogoDarkDataUrl: placeholderLogo,
    cinemaLogoLightDataUrl: placeholderLogo,
    fonts: [],
    customIcons: [],
    ...tenant.assets,
  },
  displayText: withDefaultTenantDisplayText(tenant.displayText),
  theme: withThemeDefaults(tenant.theme),
  ulkContext: defaultUlkContextSettings,
  tenantDomain: tenant.domain,
  systemLanguageTag: "en",
});
