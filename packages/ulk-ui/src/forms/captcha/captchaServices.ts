/** Globals of the two services' scripts. */
export interface TurnstileService {
  /**
   * Without an id the widget counts as not rendered, and the response is settled without a token.
   */
  render(
    element: HTMLElement,
    options: {
      sitekey: string;
      theme?: string;
      appearance?: string;
      action: string;
      language?: string;
      callback: (token: string) => void;
      "unsupported-callback": () => void;
      "expired-callback": () => void;
      "before-interactive-callback": () => void;
      "after-interactive-callback": () => void;
    },
  ): string | null | undefined;
  reset(widgetId: string): void;
  remove(widgetId: string): void;
}

export interface RecaptchaService {
  render(
    element: HTMLElement,
    options: {
      sitekey: string;
      size?: string;
      theme?: string;
      callback: (token: string) => void;
      "expired-callback": () => void;
    },
  ): number;
  /**
   * Used for widgets of the size "invisible": after rendering, on expiry and after a reset.
   */
  execute(widgetId: number): void;
  reset(widgetId: number): void;
}

declare global {
  interface Window {
    /**
     * Missing until the service's script has run, so callers use optional chaining.
     */
    turnstile?: TurnstileService;
    grecaptcha?: RecaptchaService;
  }
}
