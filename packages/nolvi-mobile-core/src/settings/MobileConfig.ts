import { createContext, use } from "react";
import type { CmsAssets } from "../content/CmsData.ts";
import type { ConfigurationDocument, LanguageTexts } from "../content/documents.ts";
import type { Theme } from "../content/Theme.ts";
import type { withDefaultTenantDisplayText } from "../defaults/withDefaultTenantDisplayText.ts";
import type { TenantDomain } from "./build-files/TenantMobileConfig.ts";
import type { UlkContextSettings } from "./ulk/UlkContextSettings.ts";

/** All settings, texts and the theme for the pages. It never changes once it is built. */
export interface MobileConfig {
  configuration: ConfigurationDocument;
  /** In the language that the app is shown in. */
  texts: LanguageTexts;
  assets: CmsAssets;
  /** For screens that are shown without the chain's content. */
  displayText: ReturnType<typeof withDefaultTenantDisplayText> & { languageTag: string };
  theme: Theme;
  ulkContext: Partial<UlkContextSettings>;
  tenantDomain: TenantDomain;
  /** Of the phone. */
  systemLanguageTag: string;
}

export const MobileConfigContext = createContext<MobileConfig | undefined>(undefined);

export const useMobileConfig = () => {
  const config = use(MobileConfigContext);
  if (!config) throw new Error("useMobileConfig must be used within a MobileConfigContext");
  return config;
};

/** The texts for screens that are shown without the chain's content. */
export const useAppDisplayText = () => useMobileConfig().displayText;
