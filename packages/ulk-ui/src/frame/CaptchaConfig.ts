import type { CaptchaType } from "./vocabulary.ts";

/** The service that tells people from programs, with the chain's key for its pages. */
export type CaptchaConfig =
  | {
      type: typeof CaptchaType.CloudflareTurnstile;
      siteKey: string;
      theme?: "auto" | "light" | "dark";
      appearance?: "always" | "execute" | "interaction-only";
    }
  | {
      type: typeof CaptchaType.GoogleRecaptchaV2;
      siteKey: string;
      size?: "normal" | "compact" | "invisible";
      theme?: "light" | "dark";
    };
