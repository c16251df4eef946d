import { Captcha } from "../../forms/captcha/Captcha.tsx";
import type { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import type { FormCaptcha } from "../../forms/captcha/useFormCaptcha.ts";
import { HelpText } from "../../forms/field/HelpText.tsx";
import type { CssBlock } from "../../frame/cssBlock.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";

interface ShowtimeCaptchaProps {
  /** Of the component that saves. */
  css: CssBlock;
  action: CaptchaAction;
  config?: Partial<CaptchaConfig>;
  /** From `useSaveShowtime`; undefined for a chain without a captcha. */
  captcha?: FormCaptcha;
}

/** The captcha of a booking's step, with an error message when the response is missing. */
export const ShowtimeCaptcha = ({ css, action, config, captcha }: ShowtimeCaptchaProps) =>
  captcha && (
    <div className={css.element("captcha-wrapper")}>
      <Captcha
        ref={captcha.ref}
        className={css.element("captcha")}
        action={action}
        config={config}
        helpTextId={captcha.helpTextProps.id}
        onValueChanged={captcha.handleValueChanged}
      />
      <HelpText {...captcha.helpTextProps} />
    </div>
  );
ShowtimeCaptcha.displayName = "ShowtimeCaptcha";
