/*
 * Describes the texts that a field can carry and checks them at run time. One set of checks makes
 * up the schema for text fields, and the date schema adds a message to it.
 */
import { validators } from "ulk-domain/validation";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { displayTextValueSchema } from "../../frame/propChecks.ts";

const { nonEmptyString, object, optional } = validators;

/** The texts of a field. Messages are templates with the limits of the validation. */
export interface FieldDisplayText {
  label: DisplayTextLabel;
  placeholder?: string;
  /** A smaller text below a group's legend. */
  subText?: string;
  /**
   * The message keys are looked up by name, as the error in camel case plus `Message`. After a
   * renaming, the guest would see the bare error.
   */
  requiredMessage?: DisplayTextLabel;
  formatMessage?: DisplayTextLabel;
  lengthMessage?: DisplayTextLabel;
  rangeMessage?: DisplayTextLabel;
  minAgeMessage?: DisplayTextLabel;
  maxSelectionsMessage?: DisplayTextLabel;
}

const textFieldChecks = {
  label: displayTextValueSchema,
  placeholder: optional(nonEmptyString),
  requiredMessage: displayTextValueSchema,
  formatMessage: optional(displayTextValueSchema),
  lengthMessage: optional(displayTextValueSchema),
  rangeMessage: optional(displayTextValueSchema),
  subText: optional(nonEmptyString),
};

export const textFieldDisplayTextSchema = object(textFieldChecks);

export const dateFieldDisplayTextSchema = object({
  ...textFieldChecks,
  minAgeMessage: optional(displayTextValueSchema),
});

/**
 * Stands apart from the shared checks, as it lists no messages.
 */
export const passwordFieldDisplayTextSchema = object({
  label: displayTextValueSchema,
  placeholder: optional(nonEmptyString),
});
