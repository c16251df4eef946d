/*
 * Holds a small form's data and submitting flag as React state and returns them with their
 * setters, the validation settings and all that the validator hook gives.
 */
import { useState } from "react";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";

/** What the member has typed, its validation, and whether the form is submitting. */
export const useSmallForm = <Data extends object>(
  initialData: Data | (() => Data),
  validationConfig: FieldValidationConfigs,
) => {
  // A function is called for the first state only; a later change of `initialData` has no effect.
  const [formData, setFormData] = useState(initialData);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const validation = useFormValidator(validationConfig);
  return { formData, setFormData, isSubmitting, setIsSubmitting, validationConfig, ...validation };
};

export type SmallFormState<Data extends object> = ReturnType<typeof useSmallForm<Data>>;
