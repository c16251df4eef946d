/*
 * Describes the captcha settings, once for the whole chain and once for a component that overrides
 * them. Both are built from the same fields for each service and differ only in whether the site
 * key is required. `type` tells the services apart, so options of one can't be checked against the
 * other.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { CaptchaType } from "../vocabulary.ts";

const { any, isEqualTo, nonEmptyString, object, oneOf, optional } = validators;

const shared = {
  /** Replaces the address of the service's script. */
  scriptUrl: optional(nonEmptyString),
};
/**
 * Takes "auto" as a theme, which the other service's schema doesn't list.
 */
const turnstile = {
  ...shared,
  type: isEqualTo(CaptchaType.CloudflareTurnstile),
  theme: optional(oneOf(["auto", "light", "dark"])),
  appearance: optional(oneOf(["always", "execute", "interaction-only"])),
};
const recaptcha = {
  ...shared,
  type: isEqualTo(CaptchaType.GoogleRecaptchaV2),
  size: optional(oneOf(["normal", "compact", "invisible"])),
  theme: optional(oneOf(["light", "dark"])),
};

/**
 * Spread into both services, so a configuration without a key fits neither.
 */
const key = { siteKey: nonEmptyString };

/** The captcha service, with the chain's key. */
export const captchaConfigSchema = any([
  object({ ...turnstile, ...key }),
  object({ ...recaptcha, ...key }),
]);
/**
 * Derived from the schema, so the type and the check can't drift apart.
 */
export type CaptchaConfig = CheckedBy<typeof captchaConfigSchema>;

/**
 * An override still has to name its `type`, even if it changes only the theme.
 */
const otherKey = { siteKey: optional(nonEmptyString) };

/** What a component changes of the chain's captcha. */
export const captchaOverrideSchema = any([
  object({ ...turnstile, ...otherKey }),
  object({ ...recaptcha, ...otherKey }),
]);
