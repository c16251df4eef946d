/*
 * Default requirements for a new password, each with its text and its pattern as a string.
 */
import type { PasswordRule } from "./fieldValidation.ts";

/**
 * The patterns aren't anchored, so a match anywhere will do: "abC" satisfies the first.
 */
export const defaultPasswordRules: PasswordRule[] = [
  { displayText: "Uppercase letter", regExpression: "([A-Z])" },
  { displayText: "Lowercase letter", regExpression: "([a-z])" },
  { displayText: "Numeric character", regExpression: "([0-9])" },
  { displayText: "At least 8 characters", regExpression: ".{8,}" },
];
