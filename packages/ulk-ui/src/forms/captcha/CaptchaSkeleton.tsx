/*
 * Draws an empty element under the captcha's block name, with modifiers from the config; a config
 * without a size or an appearance passes false for it.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import "./Captcha.css";

const css = cssBlock("wx-captcha");

/** Reserves the space for the widget. */
export const CaptchaSkeleton = ({ config }: { config: CaptchaConfig }) => (
  <div
    className={css.block({
      skeleton: true,
      visible: true,
      type: config.type,
      size: "size" in config && config.size,
      appearance: "appearance" in config && config.appearance,
    })}
  />
);
CaptchaSkeleton.displayName = "CaptchaSkeleton";
