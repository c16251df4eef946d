import type { HttpRequestOptions } from "../http/buildRequest.ts";

/**
 * Sends the response of a captcha, if there was one. It is valid once: at a second attempt, the
 * server would reject even a correct password.
 */
export const withCaptcha = (captchaResponse?: string): HttpRequestOptions | undefined =>
  captchaResponse ? { headers: { CaptchaResponse: captchaResponse }, maxAttempts: 1 } : undefined;
