import { deepMerge } from "ulk-domain/records";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";

/** The chain's captcha with a component's overrides, which can't change its type. */
export const resolveCaptchaConfig = (
  chainConfig: CaptchaConfig,
  override?: Partial<CaptchaConfig>,
) => {
  if (!override) return chainConfig;
  if (override.type && override.type !== chainConfig.type)
    throw new Error(
      `Component captcha type '${override.type}' must equal global captcha type '${chainConfig.type}'`,
    );
  return deepMerge<CaptchaConfig>(chainConfig, override as CaptchaConfig);
};

/** Some widgets are hidden until they need the guest. */
export const isCaptchaInitiallyVisible = (config: CaptchaConfig) =>
  !("appearance" in config) || config.appearance !== "interaction-only";
