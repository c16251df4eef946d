/*
 * Provides the checks that a field's validator is put together from. Each takes a value and
 * returns undefined if it has no objection, or else an error. Those that depend on limits, a
 * pattern or known domains are made by functions that take these first and return the check. The
 * formats of emails, dates and numbers, and the password rules, all go through `formatValidator`.
 */
import { now } from "ulk-domain/records";
import { ValidationError } from "../../frame/settings/fieldValidation.ts";
import type { FieldValidationResult, PasswordRule } from "../../frame/settings/fieldValidation.ts";
import { suggestEmail } from "./suggestEmail.ts";

type Check = (value: unknown) => FieldValidationResult;

/**
 * Blank texts, empty arrays, undefined, null and false count as no value. Zero does count as one.
 */
export const hasFieldValue = (value: unknown) => {
  if (typeof value === "string") return value.trim() !== "";
  return Array.isArray(value)
    ? value.length > 0
    : value !== undefined && value !== null && value !== false;
};

export const requiredValidator: Check = (value) =>
  hasFieldValue(value) ? undefined : ValidationError.Required;

/** Ignores spaces around a text. */
export const lengthValidator =
  (minLength = 0, maxLength = Infinity): Check =>
  (value) => {
    // Anything but a text has length 0 here, and so fails a minimum above 0.
    const { length } = typeof value === "string" ? value.trim() : "";
    return length < minLength || length > maxLength ? ValidationError.Length : undefined;
  };

export const formatValidator =
  (pattern: RegExp): Check =>
  (value) =>
    // With the flag "g", `test` would continue from the last match.
    typeof value === "string" && value.search(pattern) >= 0 ? undefined : ValidationError.Format;

/**
 * One part of a domain, with 1 to 63 characters: a first, up to 61 in the middle and a last. Only
 * the middle may have hyphens, so "-box" doesn't match.
 */
const domainLabel = "[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?";
/**
 * One part is enough, so "ann@intranetserver" passes, but the empty part in "box..com" doesn't.
 */
export const emailFormatValidator = formatValidator(
  new RegExp(`^[a-z0-9!#$%&'*+/=?^_\`{|}~.-]+@${domainLabel}(?:\\.${domainLabel})*$`, "i"),
);
export const dateFormatValidator = formatValidator(
  /^\d{4}-(?:0[1-9]|1[0-2])-(?:0[1-9]|[12]\d|3[01])$/,
);
/**
 * Digits are needed before the point but not after it: "2." passes and ".5" fails.
 */
export const decimalFormatValidator = formatValidator(/^-?\d+(?:\.\d*)?$/);
export const integerFormatValidator = formatValidator(/^-?\d+$/);
export const digitsFormatValidator = formatValidator(/^\d+$/);

export const rangeValidator =
  ({ min = -Infinity, max = Infinity }: { min?: number; max?: number }): Check =>
  (value) => {
    // A text without a number gives NaN, which is neither below nor above a limit. It gets no
    // range error, so the format has to be checked separately.
    const number = parseFloat(String(value));
    return number < min || number > max ? { error: ValidationError.Range } : undefined;
  };

/** For somebody born on the 29th of February, the birthday in other years is the 1st of March. */
export const minimumAgeValidator =
  (minAge: number): Check =>
  (value) => {
    const [year = 0, month = 1, day = 1] = String(value).split("-").map(Number);
    // For "2000-05-20" and an age of 18 this is the start of 20 May 2018 in local time, so the
    // birthday itself is old enough.
    const birthday = new Date(year + minAge, month - 1, day);
    return birthday.getTime() > now() ? ValidationError.MinAge : undefined;
  };

/**
 * Replaces the general format error with the rule's own text, and leaves undefined as it is when
 * the pattern matches.
 */
export const passwordRuleValidator =
  ({ displayText, regExpression }: PasswordRule): Check =>
  (value) =>
    formatValidator(new RegExp(regExpression))(value) && displayText;

export const emailSuggestionValidator =
  ({ suggestedEmailDomains }: { suggestedEmailDomains: readonly string[] }): Check =>
  (value) => {
    const address = suggestEmail(String(value), suggestedEmailDomains);
    return address ? { error: ValidationError.EmailSuggestion, value: address } : undefined;
  };
