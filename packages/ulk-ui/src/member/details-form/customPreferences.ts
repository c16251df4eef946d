import { isDeepEqual } from "ulk-domain/records";
import type { CustomPreference } from "ulk-domain/sales-api/contract";
import { ValidationError } from "../../frame/settings/fieldValidation.ts";
import type { FieldCheck, FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import type { MemberFormData } from "./memberFormData.ts";

/** `fieldValidation` has the rules of each preference by its id. */
type CustomPreferencesValidation = FieldValidationConfig & {
  fieldValidation: Record<string, FieldValidationConfig>;
};

/** How many options a member may select; undefined if unlimited. */
export const getSelectionLimit = ({ optionQuantityLimit }: CustomPreference) =>
  optionQuantityLimit.isUnlimited ? undefined : optionQuantityLimit.maximum;

const maxSelectionsValidator =
  (maximum: number): FieldCheck =>
  (value) =>
    Array.isArray(value) && value.length > maximum
      ? { error: ValidationError.MaxSelections }
      : undefined;

type Selections = MemberFormData["customPreferences"];

const customPreferencesValidator =
  (
    { fieldValidation }: Pick<CustomPreferencesValidation, "fieldValidation">,
    stored: Selections,
  ): FieldCheck =>
  async (value) => {
    // Objects list integer keys in ascending order.
    for (const [id, chosen] of Object.entries((value ?? {}) as Selections)) {
      // The chain may allow less than when the member answered.
      if (isDeepEqual(chosen, stored[id])) continue;
      const result = await fieldValidation[id]?.customValidation?.(chosen);
      if (result) return result;
    }
    return undefined;
  };

const getFieldValidation = (preference: CustomPreference): FieldValidationConfig => {
  const limit = getSelectionLimit(preference);
  if (limit !== undefined && limit > 1)
    return {
      type: "Checkbox",
      required: false,
      maxSelections: limit,
      customValidation: maxSelectionsValidator(limit),
    };
  // Only a limited choice is required.
  return { type: "Other", required: !preference.optionQuantityLimit.isUnlimited };
};

/** Without preferences, as before they are loaded, there are no rules for single ones. */
export const buildCustomPreferencesValidation = (
  preferences: readonly CustomPreference[] = [],
  stored: Selections = {},
): CustomPreferencesValidation => {
  const fieldValidation = Object.fromEntries(
    preferences.map((preference) => [preference.id, getFieldValidation(preference)]),
  );
  return {
    type: "Other",
    required: false,
    fieldValidation,
    customValidation: customPreferencesValidator({ fieldValidation }, stored),
  };
};

export const setCustomPreferenceSelection = (
  preferenceId: number,
  values: readonly number[],
  { customPreferences }: Pick<MemberFormData, "customPreferences">,
) => ({ ...customPreferences, [preferenceId]: values });
