import { validators } from "ulk-domain/validation";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { displayTextValueSchema } from "../../frame/propChecks.ts";

const { nonEmptyString, object, optional } = validators;

/** The words of a field. Messages are templates, filled with the limits that were broken. */
export interface FieldDisplayText {
  label: DisplayTextLabel;
  placeholder?: string;
  /** A second, smaller legend of a group. */
  subText?: string;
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

export const passwordFieldDisplayTextSchema = object({
  label: displayTextValueSchema,
  placeholder: optional(nonEmptyString),
});

export const defaultPasswordFieldDisplayText = { label: "Password" };
