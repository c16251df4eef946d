export * from "../defaults/vocabulary.ts";
export type { ContentText, ContentTextPart, DisplayTextArea } from "../defaults/displayTextArea.ts";
export type { CmsData } from "./CmsData.ts";
export type { CmsDocument } from "./documents.ts";
export { cmsApiClient } from "./createCmsClient.ts";
export { loadCmsData } from "./loadCmsData.ts";
export { placeholderLogo } from "./placeholderLogo.ts";
export {
  CacheDurationMinutes,
  cmsCacheAgeInMinutes,
  isCmsDataFresh,
  readOfflineCmsData,
  readStoredCmsData,
  removeStoredCmsData,
} from "./storedCmsData.ts";
export type {
  CustomContentAreaConfiguration,
  CustomContentEntry,
  CustomContentRowConfiguration,
  HeroBannerSlide,
  StandardPages,
} from "./StandardPages.ts";
export { ContentSection, ContentType, MissingContentError } from "./MissingContentError.ts";
export type {
  ColorScheme,
  FontFamily,
  SeatMapRule,
  SeatMapRuleStateAppearance,
  Theme,
  ThemeButton,
  ThemeMode,
} from "./Theme.ts";
