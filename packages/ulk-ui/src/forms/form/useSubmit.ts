import { useEffect, useRef } from "react";
import { isFocusLost } from "../../frame/isFocusLost.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import type { FormCaptcha } from "../captcha/useFormCaptcha.ts";
import type { FormProps } from "./FormProps.ts";

type SubmitProps = Pick<FormProps, "events" | "setIsSubmitting" | "validator">;

/** A control, or the first of a group that share an error. In a long form it may be out of sight. */
const findFirstError = (form: HTMLElement | null) => {
  const wrong = form?.querySelector<HTMLElement>("[aria-invalid=true]");
  return wrong?.querySelector<HTMLElement>("input, button") ?? wrong;
};

/** Submits a form: validates its fields, gets the captcha's response and calls `onSubmit`. */
export const useSubmit = (props: SubmitProps, captcha: FormCaptcha) => {
  const { events, validator } = props;
  const form = useRef<HTMLFormElement>(null);
  const isAttempted = useRef(false);

  const reportState = (isNowSubmitting: boolean) => {
    props.setIsSubmitting?.(isNowSubmitting);
    events.onFormSubmittingStateChanged?.(isNowSubmitting);
  };
  const submit = async () => {
    events.onBeforeSubmit?.();
    reportState(true);
    isAttempted.current = true;
    const { isValid } = await validator();
    if (!isValid) return false;

    const hasCaptcha = captcha.ref.current !== null;
    const response = hasCaptcha ? await captcha.getResponse() : undefined;
    if (hasCaptcha && !response) return false;
    await events.onSubmit(response);
    // A response can be used only once.
    captcha.ref.current?.reset();
    isAttempted.current = false;
    await events.onAfterSuccessfulSubmit?.();
    return true;
  };

  /** What the guest has submitted a form with that failed. */
  const failedControl = useRef<Element>(null);
  const [isSubmitting, attemptSubmit] = useRunning(async () => {
    const { activeElement } = document;
    let isSubmitted = false;
    try {
      isSubmitted = await submit();
    } catch (error) {
      captcha.ref.current?.reset();
      events.onAfterFailedSubmit?.(error);
    } finally {
      reportState(false);
    }
    if (!isSubmitted) failedControl.current = activeElement;
    return isSubmitted;
  });
  // After each rendering: then the errors are there, and the fields, which lose the focus while they are disabled.
  useEffect(() => {
    const control = failedControl.current;
    if (isSubmitting || !control) return;
    failedControl.current = null;
    if (control !== document.activeElement && !isFocusLost()) return;
    (findFirstError(form.current) ?? (control as HTMLElement)).focus();
  });
  return {
    form,
    isAttempted,
    isSubmitting,
    attemptSubmit: async () => (await attemptSubmit()) ?? false,
  };
};
