/*
 * Holds what a form and its captcha share: the ref to the captcha's handle and the error text next
 * to it. `getResponse` asks the handle for a token and sets the text when none comes, and any
 * change of the captcha's value removes it.
 */
import { useCallback, useMemo, useRef, useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { useDisplayText } from "../../frame/useUlkContext.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { helpTextIdOf, waitForHelpTextAnimation } from "../field/HelpText.tsx";
import { CaptchaInternalAction } from "./CaptchaWidgetProps.ts";
import type { CaptchaHandle } from "./CaptchaWidgetProps.ts";

/** Connects a captcha to a form, or to a selection that is saved. */
export const useFormCaptcha = () => {
  const { errorCaptchaRequiredMessage } = useDisplayText().security;
  const ref = useRef<CaptchaHandle>(null);
  const [text, setText] = useState<DisplayTextLabel>();

  // The ref is read when the action runs, so the list never has to change.
  const internalActions = useMemo(
    () => [{ name: CaptchaInternalAction.ResetCaptcha, action: () => ref.current?.reset(true) }],
    [],
  );
  // A reset reports undefined and removes the error too.
  const handleValueChanged = useCallback(() => setText(undefined), []);

  /** Shows an error next to the captcha if there is no response. */
  const getResponse = useCallback(
    async (scrollIntoView = false) => {
      // An unmounted captcha, a timeout and a missing token end alike: the message is set and the
      // result is undefined.
      const response = await ref.current?.getCaptchaResponse();
      if (response) return response;
      setText(errorCaptchaRequiredMessage);
      if (scrollIntoView) {
        // The text that appears can still move the captcha, so scrolling comes last.
        await waitForHelpTextAnimation();
        ref.current?.scrollIntoView();
      }
      return undefined;
    },
    [errorCaptchaRequiredMessage],
  );

  return useMemo(
    () => ({
      ref,
      helpTextProps: {
        id: helpTextIdOf("captcha"),
        style: HelpTextStyle.Error,
        text,
        internalActions,
      },
      handleValueChanged,
      getResponse,
    }),
    [text, internalActions, handleValueChanged, getResponse],
  );
};
export type FormCaptcha = ReturnType<typeof useFormCaptcha>;
