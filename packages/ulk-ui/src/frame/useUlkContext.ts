/*
 * Hands the merged settings to components through one React context, with a hook for each of the
 * parts read most. The part hooks go through useUlkContext, which throws when no provider is above
 * the component, so their callers need no check for undefined. useAnimationConfig builds on
 * useConfig and adds what the device says about motion.
 */
import { createContext, useContext } from "react";
import type { I18nFormatter } from "../texts/I18nFormatter.ts";
import { useIsMotionReduced } from "./hooks/useIsMotionReduced.ts";
import type { AccessibilityText } from "./settings/defaultAccessibilityText.ts";
import type { GlobalAssets } from "./settings/defaultGlobalAssets.ts";
import type { GlobalConfig } from "./settings/defaultGlobalConfig.ts";
import type { GlobalDisplayText } from "./settings/defaultGlobalDisplayText.ts";
import type { PlaceholderAssets } from "./settings/defaultPlaceholderAssets.ts";

/** Settings of all components: the app's, merged into the defaults. */
export interface UlkContextValue {
  accessibilityText: AccessibilityText;
  assets: GlobalAssets;
  config: GlobalConfig;
  displayText: GlobalDisplayText;
  placeholderAssets: PlaceholderAssets;
  i18n: I18nFormatter;
}

/**
 * Has no default settings on purpose: undefined is how useUlkContext tells that the provider is
 * missing.
 */
export const UlkRootContext = createContext<UlkContextValue | undefined>(undefined);

export const useUlkContext = () => {
  const value = useContext(UlkRootContext);
  if (!value) throw new Error("useUlkContext must be used within an UlkContextComponent");
  return value;
};

export const useI18n = () => useUlkContext().i18n;
export const useConfig = () => useUlkContext().config;
export const useDisplayText = () => useUlkContext().displayText;
export const useAccessibilityText = () => useUlkContext().accessibilityText;
export const useAssets = () => useUlkContext().assets;

/** Animations are also off when the phone is set to reduced motion. */
export const useAnimationConfig = () => {
  const { animation } = useConfig();
  const isMotionReduced = useIsMotionReduced();
  // Spread into a copy, so the shared config stays as it is. The copy is new on each render:
  // effects and memos should depend on its fields, not on the object.
  return { ...animation, enableAnimations: animation.enableAnimations && !isMotionReduced };
};
