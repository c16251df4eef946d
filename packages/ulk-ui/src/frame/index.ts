export { cssBlock } from "./cssBlock.ts";
export type { CssBlock } from "./cssBlock.ts";
export { ErrorBoundary, RetryContext } from "./ErrorBoundary.tsx";
export {
  addToPrefetch,
  prefetch,
  deferForFirstPage,
  showFirstPage,
  whenFirstPageIsShown,
  whenIdle,
  whenPainted,
} from "./prefetch.ts";
export { isFocusedByKey } from "./isFocusedByKey.ts";
export { OptionalPart } from "./OptionalPart.tsx";
export { isMotionReduced } from "./hooks/useIsMotionReduced.ts";
export { useIsPainted } from "./hooks/useIsPainted.ts";
export { useLoadingState } from "./hooks/useLoadingState.ts";
export { useRefreshMember } from "./hooks/useRefreshMember.ts";
export { useRunning } from "./hooks/useRunning.ts";
export { useUnchanged } from "./hooks/useUnchanged.ts";
export { lazyComponent, optionalComponent } from "./lazyComponent.tsx";
export { loadAnimationLibrary, useAnimationLibrary } from "./useAnimationLibrary.ts";
export { PageVisibilityContext } from "./PageVisibilityContext.ts";
export {
  useAccessibilityText,
  useAnimationConfig,
  useConfig,
  useDisplayText,
  useI18n,
} from "./useUlkContext.ts";
export type { AccessibilityText } from "./settings/defaultAccessibilityText.ts";
export type { GlobalAssets } from "./settings/defaultGlobalAssets.ts";
export type { GlobalConfig } from "./settings/defaultGlobalConfig.ts";
export type { GlobalDisplayText } from "./settings/defaultGlobalDisplayText.ts";
export { ScreenPosition } from "./settings/seatPickerVocabulary.ts";
export type {
  LegendItem,
  SeatAppearance,
  SeatAppearanceRule,
} from "./settings/seatPickerVocabulary.ts";
