import { useRef } from "react";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import type { FormCaptcha } from "../captcha/useFormCaptcha.ts";
import type { FormProps } from "./FormProps.ts";

type SubmitProps = Pick<FormProps, "events" | "setIsSubmitting" | "validator">;

/** A control, or the first of a group that share an error. In a long form it may be out of sight. */
const focusFirstError = (form: HTMLElement | null) => {
  const wrong = form?.querySelector<HTMLElement>("[aria-invalid=true]");
  (wrong?.querySelector<HTMLElement>("input, button") ?? wrong)?.focus();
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
    if (!isValid) {
      // After the errors have been rendered.
      requestAnimationFrame(() => focusFirstError(form.current));
      return false;
    }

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

  const [isSubmitting, attemptSubmit] = useRunning(async () => {
    try {
      return await submit();
    } catch (error) {
      captcha.ref.current?.reset();
      events.onAfterFailedSubmit?.(error);
      return false;
    } finally {
      reportState(false);
    }
  });
  return {
    form,
    isAttempted,
    isSubmitting,
    attemptSubmit: async () => (await attemptSubmit()) ?? false,
  };
};
