export * from "../defaults/vocabulary.ts";
export type { CmsData } from "./CmsData.ts";
export type { SentConfiguration } from "./documents.ts";
export { loadCmsData } from "./loadCmsData.ts";
export { beginTrial, failTrial, passTrial, readLateCmsData } from "./nextCmsData.ts";
export { placeholderLogo } from "./placeholderLogo.ts";
export {
  CacheDurationMinutes,
  cmsCacheAgeInMinutes,
  isCmsDataFresh,
  outdateStoredCmsData,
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
