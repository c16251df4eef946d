import { useSharedConfiguration, useTicketsConfiguration } from "nolvi-mobile-core/settings";

/** By the chain's setting. Any other one switches the captcha off. */
const appearances: Partial<Record<string, "always" | "interaction-only">> = {
  Visible: "always",
  Invisible: "interaction-only",
};

/** How the steps for seats and tickets are protected, if they are. Only one service can do that. */
export const useTicketingCaptchaConfig = () => {
  const { captchaMode = "" } = useTicketsConfiguration();
  const { captcha } = useSharedConfiguration().initial.services;
  const appearance = appearances[captchaMode];
  return appearance && captcha?.type === "CloudflareTurnstile"
    ? { type: captcha.type, appearance }
    : undefined;
};
