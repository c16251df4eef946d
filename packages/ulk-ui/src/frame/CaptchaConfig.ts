import type { CaptchaType } from "./vocabulary.ts";

/** The service that tells people from programs, with the chain's key for its pages. */
export type CaptchaConfig =
  | {
      type: typeof CaptchaType.CloudflareTurnstile;
      siteKey: string;
      /** Of the service's script, when it isn't the published one. */
      scriptUrl?: string;
      theme?: "auto" | "light" | "dark";
      appearance?: "always" | "execute" | "interaction-only";
    }
  | {
      type: typeof CaptchaType.GoogleRecaptchaV2;
      siteKey: string;
      /** Of the service's script, when it isn't the published one. */
      scriptUrl?: string;
      size?: "normal" | "compact" | "invisible";
      theme?: "light" | "dark";
    };
