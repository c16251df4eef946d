import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import {
  formButtonIconsSchema,
  formConfigSchema,
  formDisplayTextSchema,
  formEventsSchema,
} from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { childrenSchema, refSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

const { nonEmptyString, object, optional } = validators;

/** Defaults of the props that all small forms have in common. */
export const smallFormDefaults = { assets: {}, events: {}, children: undefined };

/** The checks for them, to be spread into a form's schema. */
export const smallFormChecks = {
  /** Lets a button outside of the form submit it. */
  formId: optional(nonEmptyString),
  assets: object(formButtonIconsSchema),
  events: object(formEventsSchema),
  /** The fields. */
  children: childrenSchema,
};

export const smallFormRefSchema = <Data extends object>() =>
  optional(refSchema as SchemaCheck as SchemaCheck<Ref<FormHandle<Data>>>);

/** The schema of a form with these data, checks of their validation settings, and messages. */
export const smallFormSchema = <
  Data extends object,
  Validation extends object,
  Messages extends object,
>(
  _: Data | (() => Data),
  validationChecks: { [Key in keyof Validation]-?: SchemaCheck<Validation[Key]> },
  messages: Messages,
) =>
  object({
    ...smallFormChecks,
    config: object({ ...formConfigSchema, validation: object(validationChecks) }),
    displayText: textsSchema(messages, formDisplayTextSchema),
    ref: smallFormRefSchema<Data>(),
  });

export const currentPasswordValidation = { type: "Text", required: true, maxLength: 64 } as const;
