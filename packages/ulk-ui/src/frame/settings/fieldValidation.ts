import type { DisplayTextLabel } from "ulk-domain/notifications";

export const FieldValidationType = {
  Text: "Text",
  Email: "Email",
  Number: "Number",
  Currency: "Currency",
  Decimal: "Decimal",
  Integer: "Integer",
  Date: "Date",
  Password: "Password",
  Checkbox: "Checkbox",
  Other: "Other",
} as const;
export type FieldValidationType = keyof typeof FieldValidationType;

export const ValidationError = {
  Required: "Required",
  Format: "Format",
  Length: "Length",
  MinAge: "MinAge",
  Range: "Range",
  EmailSuggestion: "EmailSuggestion",
  MaxSelections: "MaxSelections",
} as const;
export type ValidationError = keyof typeof ValidationError;

/**
 * Undefined for a valid value; otherwise an error, the text of a password rule, or an error with a
 * value, such as the suggested e-mail address.
 */
export type FieldValidationResult =
  | ValidationError
  | (string & {})
  | { error: ValidationError; value?: string }
  | undefined;

export type FieldCheck = (value: unknown) => FieldValidationResult | Promise<FieldValidationResult>;

export interface PasswordRule {
  displayText: string;
  regExpression: string;
}

interface Range {
  min?: number;
  max?: number;
}

interface Lengths {
  minLength?: number;
  maxLength?: number;
}

interface Shared {
  required: boolean;
  /** Not in the form, so nothing about it can keep a guest from going on. */
  isHidden?: boolean;
  /** Runs after the other checks, and before an e-mail address is suggested. */
  customValidation?: FieldCheck;
}

/** How one field is checked. */
export type FieldValidationConfig =
  | (Shared & Lengths & { type: "Text"; format?: string | RegExp })
  | (Shared & { type: "Email" })
  | (Shared & Lengths & { type: "Number" })
  | (Shared & { type: "Currency" })
  | (Shared & { type: "Decimal" | "Integer"; range?: Range })
  /** `minAge` is in whole years. */
  | (Shared & { type: "Date"; minAge?: number })
  /** The lengths only limit the input; requirements are in `rules`. */
  | (Shared & {
      type: "Password";
      minLength?: number;
      maxLength: number;
      rules: readonly PasswordRule[];
    })
  | (Shared & { type: "Checkbox"; maxSelections?: number })
  | (Shared & { type: "Other" });

export type FieldValidationConfigs = Record<string, FieldValidationConfig>;

export interface FormValidationResult {
  isValid: boolean;
  validationErrors: Record<string, FieldValidationResult>;
}

export interface HelpTextEntry {
  id: string;
  text?: DisplayTextLabel;
}

export const isEmailSuggestion = (result: FieldValidationResult) =>
  typeof result === "object" && result.error === ValidationError.EmailSuggestion;

/** A suggestion is shown, but doesn't block the form. */
export const isValidOrEmailSuggestion = (result: FieldValidationResult) =>
  result === undefined || isEmailSuggestion(result);

export const defaultPasswordRules: PasswordRule[] = [
  { displayText: "Uppercase letter", regExpression: "([A-Z])" },
  { displayText: "Lowercase letter", regExpression: "([a-z])" },
  { displayText: "Numeric character", regExpression: "([0-9])" },
  { displayText: "At least 8 characters", regExpression: ".{8,}" },
];
