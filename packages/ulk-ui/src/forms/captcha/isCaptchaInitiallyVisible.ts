import type { CaptchaConfig } from "../../frame/CaptchaConfig.ts";

/** Some widgets show only when they need the guest. */
export const isCaptchaInitiallyVisible = (config: CaptchaConfig) =>
  !("appearance" in config) || config.appearance !== "interaction-only";
