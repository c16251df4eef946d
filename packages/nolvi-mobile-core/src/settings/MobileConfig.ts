import type { CmsAssets } from "../content/CmsData.ts";
import type { ConfigurationDocument, LanguageTextDocument } from "../content/documents.ts";
import type { Theme } from "../content/Theme.ts";
import type { withDefaultTenantDisplayText } from "../defaults/withDefaultTenantDisplayText.ts";
import type { TenantDomain } from "./build-files/TenantMobileConfig.ts";
import type { UlkContextSettings } from "./ulk/UlkContextSettings.ts";

/** Everything that pages take their settings, texts and look from. It never changes once it is built. */
export interface MobileConfig {
  configuration: ConfigurationDocument;
  languageText: LanguageTextDocument;
  assets: CmsAssets;
  /** For screens that have no content of the chain. */
  displayText: ReturnType<typeof withDefaultTenantDisplayText>;
  theme: Theme;
  ulkContext: Partial<UlkContextSettings>;
  tenantDomain: TenantDomain;
  /** Of the phone. */
  systemLanguageTag: string;
}
