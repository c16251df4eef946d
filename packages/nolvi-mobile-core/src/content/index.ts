export * from "../defaults/vocabulary.ts";
export type { CmsData } from "./CmsData.ts";
export { beginTrial, failTrial, passTrial } from "./contentTrial.ts";
export type { SentConfiguration } from "./documents.ts";
export { readLateCmsData, storeLateCmsData } from "./lateCmsData.ts";
export { loadCmsData } from "./loadCmsData.ts";
export { placeholderLogo } from "./placeholderLogo.ts";
export {
  CacheDurationMinutes,
  cmsCacheAgeInMinutes,
  isCmsDataFresh,
  outdateStoredCmsData,
  readOfflineCmsData,
  readStoredCmsData,
  withTextsOf,
} from "./storedCmsData.ts";
export type {
  CustomContentAreaConfiguration,
  CustomContentEntry,
  CustomContentRowConfiguration,
  HeroBannerSlide,
} from "./StandardPages.ts";
export type { Theme } from "./Theme.ts";
