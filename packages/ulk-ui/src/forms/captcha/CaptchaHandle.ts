export interface CaptchaHandle {
  /** Waits a moment for an answer of the service that is on its way. */
  getCaptchaResponse(): Promise<string | undefined>;
  /** Asks for a new answer. Forced, also when there is none yet, and then visibly. */
  reset(force?: boolean): void;
  scrollIntoView(): void;
}

/** What a text beside a captcha can name as its internal action. */
export const CaptchaInternalAction = { ResetCaptcha: "ResetCaptcha" } as const;
