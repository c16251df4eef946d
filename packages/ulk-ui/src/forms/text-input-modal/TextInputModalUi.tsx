/*
 * Draws a modal that asks for one text and keeps it in local state until it is submitted. The
 * submit button is in the footer, outside the form, and refers to it by a shared id. The form gets
 * a validator for the current text and a submit event that hands the text to the caller, waits,
 * and then closes the modal. While this goes on, the field is disabled and the modal can't be
 * closed.
 */
import { useId, useImperativeHandle, useRef, useState } from "react";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { Form } from "../form/Form.tsx";
import { formConfigDefaults } from "../form/formConfig.ts";
import type { FormHandle } from "../form/FormProps.ts";
import { TextAreaField } from "../text-area/TextAreaField.tsx";
import { validFormResult } from "../validation/createFormValidator.ts";
import { useFormValidator } from "../validation/useFormValidator.ts";
import type { TextInputModalProps } from "./TextInputModalProps.ts";

const css = cssBlock("wx-text-input-modal");

/** The submit button is in the modal's footer instead. */
const formConfig = {
  cancelButton: { ...formConfigDefaults.cancelButton, show: false },
  submitButton: { ...formConfigDefaults.submitButton, show: false },
};

/** The default text input modal. */
export const TextInputModalUi = (props: TextInputModalProps) => {
  const {
    className,
    value = "",
    validationConfig,
    submitLabel,
    label = "",
    showLabel,
    requiredMessage,
    lengthMessage,
    onChangeValue,
    onSubmitButtonClick,
    ref,
    ...modal
  } = props;
  // These stay in `modal` as well: `show` reaches the modal through the spread, while `onOpen` and
  // `onClose` are replaced after it.
  const { show, onOpen, onClose } = modal;
  const [formData, setFormData] = useState({ input: value });
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { validationResult, validator, setValidationResult } = useFormValidator(validationConfig);
  const form = useRef<FormHandle>(null);
  const textArea = useRef<HTMLTextAreaElement>(null);
  // Differs for each modal drawn, so that a footer button refers to its own form.
  const formId = useId();

  // Starts from the given text each time it is shown. As it goes, its field is left, and checked.
  const [started, setStarted] = useState({ value, show });
  // Setting state during the render makes React start again with the new text before anything old
  // is shown. Storing the pair that was just seen ends this, as the next render finds no
  // difference. Without it the render would repeat endlessly.
  if (started.value !== value || started.show !== show) {
    setStarted({ value, show });
    setFormData({ input: value });
    setValidationResult(validFormResult);
  }
  useImperativeHandle(ref, () => ({
    // While no form is mounted, nothing can be submitted and the answer is false.
    attemptSubmit: async () => (await form.current?.attemptSubmit()) ?? false,
  }));

  const close = () => {
    // The errors go even if the parent leaves `show` as it is, when the reset above wouldn't run.
    setValidationResult(validFormResult);
    onClose?.();
  };
  const submitButton = (
    <Button
      className={css.element("submit-button")}
      color={ButtonColor.Primary}
      size={Size.Large}
      label={submitLabel}
      type="submit"
      formId={formId}
      loading={isSubmitting}
      onClick={onSubmitButtonClick}
    />
  );
  return (
    <Modal
      {...modal}
      className={css.block({}, className)}
      canBeClosed={!isSubmitting && modal.canBeClosed}
      onOpen={() => {
        // Comes before the caller's handler, which can still move the focus elsewhere.
        textArea.current?.focus();
        onOpen?.();
      }}
      // The modal calls this for Escape even if it can't be closed.
      onClose={isSubmitting ? undefined : close}
      footer={submitButton}
    >
      <Form
        ref={form}
        id={formId}
        className={css.element("form")}
        config={formConfig}
        validator={() => validator.validateForm(formData)}
        setFormData={setFormData}
        setIsSubmitting={setIsSubmitting}
        events={{
          onSubmit: async () => {
            // If this rejects, `close` isn't reached, so the modal stays open and keeps the text.
            await onChangeValue?.(formData.input);
            close();
          },
        }}
      >
        <TextAreaField
          id={css.element("input")}
          name="input"
          className={css.element("input")}
          displayText={{ label, requiredMessage, lengthMessage }}
          showLabel={showLabel}
          value={formData.input}
          error={validationResult.validationErrors.input}
          validationConfig={validationConfig.input}
          validate={(input) => validator.validateField("input", input)}
          onChangeValue={(input) => setFormData({ input })}
          disabled={isSubmitting}
          textAreaRef={textArea}
        />
      </Form>
    </Modal>
  );
};
TextInputModalUi.displayName = "TextInputModalUi";
