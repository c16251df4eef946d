import type { HttpRequestOptions } from "../http/buildRequest.ts";

/**
 * Sends the response of a captcha, if there was one. It is valid once: at a second attempt, the
 * server would reject even a correct password.
 */
export const withCaptcha = (captchaResponse?: string): HttpRequestOptions | undefined =>
  captchaResponse ? { headers: { CaptchaResponse: captchaResponse }, maxAttempts: 1 } : undefined;

/** For a change made with `confirmChange`, which looks whether it was made before another attempt. */
export const countsOnce = (captchaResponse?: string): HttpRequestOptions => ({
  ...withCaptcha(captchaResponse),
  maxAttempts: 1,
});
