export { createComponentContext } from "./createComponentContext.ts";
export { cssBlock } from "./cssBlock.ts";
export type { CssBlock } from "./cssBlock.ts";
export { ErrorBoundary } from "./ErrorBoundary.tsx";
export {
  addToFetchAhead,
  fetchAhead,
  holdBackForFirstPage,
  whenFirstPageIsThere,
} from "./fetchAhead.ts";
export { useRunning } from "./hooks/useRunning.ts";
export { lazyComponent } from "./lazyComponent.tsx";
export { publicComponent } from "./publicComponent.tsx";
export { RetryContext } from "./RetryContext.ts";
export {
  useAccessibilityText,
  useAnimationConfig,
  useAssets,
  useConfig,
  useDisplayText,
  useI18n,
  useUlkContext,
} from "./useUlkContext.ts";
export { WexelUlkContextComponent } from "./WexelUlkContextComponent.ts";
export type { AccessibilityText } from "./settings/defaultAccessibilityText.ts";
export type { GlobalAssets } from "./settings/defaultGlobalAssets.ts";
export type { GlobalConfig } from "./settings/defaultGlobalConfig.ts";
export type { GlobalDisplayText } from "./settings/defaultGlobalDisplayText.ts";
