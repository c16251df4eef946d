/*
 * Renders a form with its fields, help texts and optional buttons, or a skeleton while it is
 * loading. The submit button, Enter in a field and the handle given to the parent all lead to the
 * one attemptSubmit of useSubmit, which validates, asks for the captcha's response and calls
 * onSubmit. Two contexts pass the captcha and the attempt flag down to the children.
 */
import { useImperativeHandle, useMemo } from "react";
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig, useDisplayText } from "../../frame/useUlkContext.ts";
import { FormCaptchaContext } from "../captcha/FormCaptchaContext.ts";
import { useFormCaptcha } from "../captcha/useFormCaptcha.ts";
import { SubmitAttemptContext } from "../field/SubmitAttemptContext.ts";
import { FormSkeleton } from "./FormSkeleton.tsx";
import type { FormHandle, FormProps } from "./FormProps.ts";
import { HelpTextList } from "./HelpTextList.tsx";
import { submitOnEnter } from "./submitOnEnter.ts";
import { useSubmit } from "./useSubmit.ts";
import "./Form.css";

const css = cssBlock("wx-form");

/** The base of all forms: validates the fields, gets the captcha's response and submits once. */
export const Form = <Data extends object>(props: FormProps<Data>) => {
  const { config, disabled, displayText, assets, events, setFormData } = props;
  const { enableSkeletonLoadingIndicators } = useConfig();
  const { form: texts } = useDisplayText();
  const captcha = useFormCaptcha();
  // Keeps the same object until the captcha changes, so that a rendering of the form alone doesn't
  // update every reader of the context.
  const captchaContext = useMemo(() => ({ captcha }), [captcha]);
  // isAttempted is a ref, not state: setting it renders nothing, and readers must look at its
  // current value.
  const { form, isAttempted, isSubmitting, attemptSubmit } = useSubmit(props, captcha);

  // Without a dependency list the handle is made anew after each rendering, so it calls the latest
  // attemptSubmit and setFormData.
  useImperativeHandle(props.ref, (): FormHandle<Data> => ({
    attemptSubmit,
    // Merges inside the updater, into the data it is handed. Without a setFormData prop the call
    // does nothing.
    setFormData: (values) =>
      setFormData?.((data) => deepMerge<Data>(data, values as DeepPartial<Data>)),
  }));

  // Takes show out of the settings, because the rest is spread onto the Button.
  const { show: showCancel, ...cancelButton } = config.cancelButton;
  const { show: showSubmit, ...submitButton } = config.submitButton;
  const showButtons = showCancel || showSubmit;
  // Must stay below the hooks: a return above them would change their number when loading ends.
  if (props.isLoading)
    return enableSkeletonLoadingIndicators ? (
      <FormSkeleton className={props.className} config={config} showButtons={showButtons}>
        {props.children}
      </FormSkeleton>
    ) : null;

  // Drops the promise, as event handlers have no use for it; the result reaches only callers of
  // the handle.
  const submit = () => void attemptSubmit();
  return (
    <FormCaptchaContext value={captchaContext}>
      <form
        ref={form}
        id={props.id}
        className={css.block({}, props.className)}
        noValidate
        onKeyDown={submitOnEnter(submit)}
        onSubmit={(event) => {
          // Otherwise the browser would send the form itself and leave the page.
          event.preventDefault();
          // Events of a form in a modal inside of this one bubble up to here.
          if (event.target === event.currentTarget) submit();
        }}
      >
        <SubmitAttemptContext value={isAttempted}>{props.children}</SubmitAttemptContext>
        {props.helpTexts && <HelpTextList helpTexts={props.helpTexts} />}
        {showButtons && (
          <div className={css.element("buttons")}>
            {showCancel && (
              <Button
                {...cancelButton}
                type="button"
                className={css.element("cancel-button")}
                disabled={disabled}
                label={displayText?.cancelButtonLabel ?? texts.cancelButtonLabel}
                iconName={assets?.cancelButtonIconName}
                onClick={events.onCancelButtonClicked}
              />
            )}
            {showSubmit && (
              <Button
                {...submitButton}
                type="submit"
                className={css.element("submit-button")}
                disabled={disabled}
                loading={isSubmitting}
                label={displayText?.submitButtonLabel ?? texts.submitButtonLabel}
                iconName={assets?.submitButtonIconName}
                loadingIconName={assets?.submitButtonLoadingIconName}
              />
            )}
          </div>
        )}
      </form>
    </FormCaptchaContext>
  );
};
Form.displayName = "Form";
