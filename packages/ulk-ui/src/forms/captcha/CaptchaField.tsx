/*
 * Puts the captcha into a required form field and joins it to the captcha state of the form's
 * context. The captcha's handle goes into the shared ref and its changes to the form, whose error
 * text comes back as help text. Outside of a form the captcha is still drawn, but without these
 * connections.
 */
import { use } from "react";
import { toCamelCase } from "ulk-domain/records";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import { Captcha } from "./Captcha.tsx";
import type { CaptchaAction } from "./CaptchaWidgetProps.ts";
import { FormCaptchaContext } from "./FormCaptchaContext.ts";

interface CaptchaFieldProps {
  action: CaptchaAction;
  id?: string;
  name: string;
  className?: string;
}

const css = cssBlock("wx-captcha-field");

/** A form's captcha, with an error message when the response is missing. */
export const CaptchaField = ({ action, id, name, className }: CaptchaFieldProps) => {
  const captcha = use(FormCaptchaContext)?.captcha;
  const { captcha: chainConfig } = useConfig().security;
  // Returns before `Field`, so that a chain without a captcha gets no empty required field.
  if (!chainConfig) return null;
  return (
    <Field
      id={id}
      name={toCamelCase(name)}
      className={css.block({}, className)}
      required
      helpText={captcha?.helpTextProps.text}
      style={captcha?.helpTextProps.style}
      internalActions={captcha?.helpTextProps.internalActions}
    >
      <Captcha action={action} ref={captcha?.ref} onValueChanged={captcha?.handleValueChanged} />
    </Field>
  );
};
CaptchaField.displayName = "CaptchaField";
