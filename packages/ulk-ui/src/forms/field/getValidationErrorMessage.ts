/*
 * Turns the result of a validation into the text below a field. An error finds its message by name
 * in the field's texts, and the limits of the validation config fill in that template. An e-mail
 * suggestion takes another way: the first function returns nothing for it, and the second splits
 * its question into label parts around an address with an action.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { toCamelCase } from "ulk-domain/records";
import { isEmailSuggestion, ValidationError } from "../../frame/settings/fieldValidation.ts";
import type {
  FieldValidationConfig,
  FieldValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import { templateHasParameter } from "../../texts/placeholders.ts";
import type { FieldDisplayText } from "./fieldTexts.ts";

export const EmailSuggestionAction = { AcceptEmailSuggestion: "AcceptEmailSuggestion" } as const;

type Limits = Record<string, unknown> | undefined;

/** The parameters of an error message. */
const getLimits = (error: string, config: FieldValidationConfig | undefined): Limits => {
  if (!config) return undefined;
  // A single limit is enough: `{ minLength: 3 }` gives a `minLength` of 3 and an undefined
  // `maxLength`.
  if (error === ValidationError.Length && ("minLength" in config || "maxLength" in config))
    return { minLength: config.minLength, maxLength: config.maxLength };
  if (error === ValidationError.Range && "range" in config) return config.range as Limits;
  if (error === ValidationError.MinAge && "minAge" in config) return { minAge: config.minAge };
  if (error === ValidationError.MaxSelections && "maxSelections" in config)
    return { maxSelection: config.maxSelections };
  return undefined;
};

/** The message below a field. A failed password rule is its own message. */
export const getValidationErrorMessage = (
  result: FieldValidationResult,
  displayText: FieldDisplayText,
  i18n: I18nFormatter,
  config?: FieldValidationConfig,
): DisplayTextLabel | undefined => {
  const error = typeof result === "object" ? result.error : result;
  if (!error || isEmailSuggestion(result)) return undefined;
  const limits = getLimits(error, config);
  // A missing limit and a limit of 0 both mean that there is no message.
  if (error === ValidationError.MaxSelections && !limits?.maxSelection) return undefined;
  const messages = displayText as unknown as Record<string, DisplayTextLabel | undefined>;
  // An error without a text under its key is shown as it is, so a custom check can return its own
  // words.
  const message = messages[`${toCamelCase(error)}Message`] || error;
  return limits ? i18n.displayTextLabel(message, limits) : message;
};

const placeholder = "${suggestedEmail}";

/** "Did you mean ann@gmail.com?", where the address is a button. */
export const getEmailSuggestionMessage = (
  result: FieldValidationResult,
  format: string,
): DisplayTextLabel | undefined => {
  if (typeof result !== "object" || !isEmailSuggestion(result) || !result.value) return undefined;
  const textPart = (text: string) => (text ? [{ text, className: "suggestion-text" }] : []);
  // A text without the address is no question.
  const question = templateHasParameter(format, "suggestedEmail") ? format : placeholder;
  // In "Did you mean ${suggestedEmail}?" the placeholder starts at 13, which gives "Did you mean
  // ", the address and "?". At either end of the text it leaves an empty slice, which `textPart`
  // drops.
  const start = question.indexOf(placeholder);
  return [
    ...textPart(question.slice(0, start)),
    {
      text: result.value,
      className: "suggested-value",
      internalAction: EmailSuggestionAction.AcceptEmailSuggestion,
    },
    ...textPart(question.slice(start + placeholder.length)),
  ];
};
