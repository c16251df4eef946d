export { defaultAppInfo } from "./build-files/AppInfo.ts";
export type { AppInfo } from "./build-files/AppInfo.ts";
export { defaultTenantMobileConfig } from "./build-files/defaultTenantMobileConfig.ts";
export { loadBuildFiles } from "./build-files/loadBuildFiles.ts";
export type { BuildFileLoaders } from "./build-files/loadBuildFiles.ts";
export {
  getStoredMobileConfigOverride,
  storeMobileConfigOverride,
} from "./build-files/mobileConfigOverride.ts";
export type { MobileConfigOverride } from "./build-files/mobileConfigOverride.ts";
export type { TenantDomain, TenantMobileConfig } from "./build-files/TenantMobileConfig.ts";
export {
  chooseLanguageTag,
  getNearestLanguageTag,
  prepareLanguageChoice,
} from "./chooseLanguageTag.ts";
export * from "./contentAccessors.ts";
export type { MobileConfig } from "./MobileConfig.ts";
export { MobileConfigContext, useAppDisplayText, useMobileConfig } from "./MobileConfig.ts";
export { buildDomainSettings, buildMobileConfig } from "./buildMobileConfig.ts";
export { buildTenantFallbackConfig } from "./buildTenantFallbackConfig.ts";
export { mergeConfiguration } from "./mergeConfiguration.ts";
export { getCinemaLogo, getThemeMode, useCinemaLogo } from "./themeMode.ts";
export { excludeRewardsById } from "./excludeRewardsById.ts";
export { arrangeForm } from "./arrangeForm.ts";
export type { ArrangedSections } from "./arrangeForm.ts";
