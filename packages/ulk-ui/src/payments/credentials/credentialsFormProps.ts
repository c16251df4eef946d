import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import {
  formButtonIconsSchema,
  formConfigDefaults,
  formConfigSchema,
  formEventsSchema,
} from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { childrenSchema, refSchema } from "../../frame/propChecks.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";

const { cancelButton, submitButton } = formConfigDefaults;

/** Each form adds its validation. */
export const credentialsFormConfig = {
  submitButton: { ...submitButton, color: ButtonColor.Secondary },
  cancelButton: { ...cancelButton, show: false },
  showFieldLabels: false,
};

const { boolean, nonEmptyString, object, optional } = validators;

export const credentialsFormConfigSchema = { ...formConfigSchema, showFieldLabels: boolean() };
export const credentialsFormAssetsSchema = formButtonIconsSchema;

/** What the guest has typed, by the names of the fields. */
export type Credentials = Record<string, string>;

/** For the props that are the same in every form, to be spread into its schema. */
export const credentialsFormSchema = <Data extends Credentials>() => ({
  formId: optional(nonEmptyString),
  events: object(formEventsSchema),
  /** The fields. */
  children: childrenSchema,
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<FormHandle<Data>>>),
});
