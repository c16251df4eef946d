import type { HttpRequestOptions } from "../http/buildRequest.ts";

/**
 * Sends what a captcha gave the guest, if there was one. It counts once: with a second attempt the
 * server would refuse a right password.
 */
export const withCaptcha = (captchaResponse?: string): HttpRequestOptions | undefined =>
  captchaResponse ? { headers: { CaptchaResponse: captchaResponse }, maxAttempts: 1 } : undefined;
