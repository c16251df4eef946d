import { compareStructural } from "mobx";
import { use, useEffect, useRef, useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { logger } from "ulk-domain/logger";
import type { FieldControlProps } from "./FieldControlProps.ts";
import { SubmitAttemptContext } from "./SubmitAttemptContext.ts";

interface FieldValidationOptions<Value> extends Pick<
  FieldControlProps<Value>,
  "validate" | "setHelpText"
> {
  helpText?: DisplayTextLabel;
  /** In milliseconds. */
  debounceInterval?: number;
}

/**
 * Pressing a button first blurs the field. An error that appeared at once would move the button away
 * from the pointer.
 */
const afterPress = (run: () => void) => {
  const isPressed = document.querySelector(":active") !== null;
  if (isPressed) document.addEventListener("mouseup", () => setTimeout(run), { once: true });
  else run();
};

/**
 * Validates a field first on blur, and from then on with each change: no errors while the guest is typing
 * for the first time, and a corrected error disappears at once.
 */
export const useFieldValidation = <Value>(options: FieldValidationOptions<Value>) => {
  const { validate, setHelpText, helpText, debounceInterval = 0 } = options;
  const [isValidating, setIsValidating] = useState(false);
  const isTouched = useRef(false);
  const isSubmitAttempted = use(SubmitAttemptContext);
  const newestRun = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const run = async (value: Value | undefined) => {
    const thisRun = ++newestRun.current;
    setIsValidating(true);
    try {
      await validate?.(value);
    } catch (error) {
      logger.error("Failed to validate. ", error);
    }
    if (thisRun === newestRun.current) setIsValidating(false);
  };

  const reported = useRef(helpText);
  useEffect(() => {
    // The text is a new object in each render.
    if (compareStructural(reported.current, helpText)) return;
    reported.current = helpText;
    setHelpText?.(helpText);
  }, [helpText, setHelpText]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    isValidating,
    onBlurValidation: (value: Value | undefined) => {
      isTouched.current = true;
      const runBefore = newestRun.current;
      afterPress(() => {
        // The press may have changed the value.
        if (newestRun.current === runBefore) void run(value);
      });
    },
    /** Forced while a help text is shown, also before the field has been left. */
    onValueChangedValidation: (value: Value, isForced: boolean) => {
      if (!isTouched.current && !isForced && !isSubmitAttempted.current) return;
      newestRun.current += 1;
      clearTimeout(timer.current);
      if (debounceInterval === 0) void run(value);
      else timer.current = setTimeout(() => void run(value), debounceInterval);
    },
  };
};
export type FieldValidation<Value> = ReturnType<typeof useFieldValidation<Value>>;
