/*
 * Holds what forms share in their settings: default values, and schemas that check the button
 * configuration, texts, events and icons an app passes in. The pieces are plain objects or small
 * schemas, so that each form can combine them with its own.
 */
import { validators } from "ulk-domain/validation";
import { buttonColorSchema, iconPositionSchema, sizeSchema } from "../../frame/propChecks.ts";
import { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";

const { boolean, fn, nonEmptyString, object, optional } = validators;

interface FormButtonConfig {
  /**
   * Form splits this off and spreads the other settings onto the Button.
   */
  show: boolean;
  size: Size;
  color: ButtonColor;
  iconPosition: IconPosition;
}

export interface FormConfig {
  cancelButton: FormButtonConfig;
  submitButton: FormButtonConfig;
}

/** Defaults for all forms; each one adds its validation. */
export const formConfigDefaults: FormConfig = {
  cancelButton: {
    show: true,
    size: Size.Small,
    color: ButtonColor.Secondary,
    iconPosition: IconPosition.Left,
  },
  submitButton: {
    show: true,
    size: Size.Small,
    color: ButtonColor.Primary,
    iconPosition: IconPosition.Right,
  },
};

/**
 * Both buttons have the same settings, so one schema serves them; a setting added to
 * FormButtonConfig has to be added here and to both defaults.
 */
const buttonSchema = object({
  show: boolean(),
  size: sizeSchema,
  color: buttonColorSchema,
  iconPosition: iconPositionSchema,
});
/** For both buttons, to be spread into a form's schema. */
export const formConfigSchema = { cancelButton: buttonSchema, submitButton: buttonSchema };

export const defaultFormDisplayText = { submitButtonLabel: "Submit", cancelButtonLabel: "Cancel" };

/**
 * Optional, because Form falls back to the general form texts for a label that is undefined.
 */
export const formDisplayTextSchema = {
  submitButtonLabel: optional(nonEmptyString),
  cancelButtonLabel: optional(nonEmptyString),
};

/** Forms add the required `onSubmit`. */
export const formEventsSchema = {
  onBeforeSubmit: optional(fn()),
  onAfterSuccessfulSubmit: optional(fn<() => unknown>()),
  onAfterFailedSubmit: optional(fn<(error: unknown) => void>()),
  onCancelButtonClicked: optional(fn()),
  onFormSubmittingStateChanged: optional(fn<(isSubmitting: boolean) => void>()),
};

/**
 * The keys match those that Form reads from its assets.
 */
export const formButtonIconsSchema = {
  submitButtonIconName: optional(nonEmptyString),
  submitButtonLoadingIconName: optional(nonEmptyString),
  cancelButtonIconName: optional(nonEmptyString),
};
