import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { CaptchaType } from "../vocabulary.ts";

const { any, isEqualTo, nonEmptyString, object, oneOf, optional } = validators;

const shared = {
  siteKey: nonEmptyString,
  /** Replaces the address of the service's script. */
  scriptUrl: optional(nonEmptyString),
};

/** The captcha service, with the chain's key. */
export const captchaConfigSchema = any([
  object({
    ...shared,
    type: isEqualTo(CaptchaType.CloudflareTurnstile),
    theme: optional(oneOf(["auto", "light", "dark"])),
    appearance: optional(oneOf(["always", "execute", "interaction-only"])),
  }),
  object({
    ...shared,
    type: isEqualTo(CaptchaType.GoogleRecaptchaV2),
    size: optional(oneOf(["normal", "compact", "invisible"])),
    theme: optional(oneOf(["light", "dark"])),
  }),
]);
export type CaptchaConfig = CheckedBy<typeof captchaConfigSchema>;
