import type { HttpRequestOptions } from "../http/buildRequest.ts";

/** Sends what a captcha gave the guest. Without a captcha nothing is sent. */
export const withCaptcha = (captchaResponse?: string): HttpRequestOptions | undefined =>
  captchaResponse ? { headers: { CaptchaResponse: captchaResponse } } : undefined;
