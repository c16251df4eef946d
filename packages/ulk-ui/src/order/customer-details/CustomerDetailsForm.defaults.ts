/*
 * Sets the defaults, the prop checks and the types of the customer form. The checks are kept in
 * separate plain objects, so that the summary can spread them into a larger schema of its own
 * before both are closed with object(). The prop type follows from the finished schema.
 */
import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import {
  defaultFormDisplayText,
  formButtonIconsSchema,
  formConfigDefaults,
  formConfigSchema,
  formDisplayTextSchema,
  formEventsSchema,
} from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { childrenSchema, refSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { CustomerDetailsFormData } from "./customerDetailsFormData.ts";
import {
  customerDetailsValidationDefaults,
  customerDetailsValidationSchema,
} from "./customerDetailsValidation.ts";

/**
 * Kept apart from the general form texts, because the defaults and the text schemas of both the
 * form and the summary need exactly these.
 */
export const customerDetailsFormMessages = {
  errorFailedToSaveTitle: "Failed to save details!",
  errorFailedToSaveMessage: "Refresh your browser to try saving again.",
};

/**
 * Taken from the shared form defaults, so that only the visibility of the buttons differs here.
 */
const { cancelButton, submitButton } = formConfigDefaults;

export const customerDetailsFormDefaults = {
  assets: {},
  config: {
    showBillingAddressForPostalDeliveryOrdersOnly: false,
    // The page around the form has its own button.
    cancelButton: { ...cancelButton, show: false },
    submitButton: { ...submitButton, show: false },
    validation: customerDetailsValidationDefaults,
  },
  displayText: { ...defaultFormDisplayText, ...customerDetailsFormMessages },
  events: {},
  children: undefined,
};

const { boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * A setting added here is accepted by the summary too, which passes it on to the form in its
 * modal.
 */
export const customerDetailsFormConfigChecks = {
  ...formConfigSchema,
  /** Otherwise every order can have a billing address. */
  showBillingAddressForPostalDeliveryOrdersOnly: boolean(),
  validation: customerDetailsValidationSchema,
};

/** All props but the settings and texts, which the summary has more of. */
export const customerDetailsFormChecks = {
  formId: optional(nonEmptyString),
  assets: object(formButtonIconsSchema),
  events: object({
    ...formEventsSchema,
    onAfterSuccessfulSubmit: optional(fn<(formData: CustomerDetailsFormData) => unknown>()),
  }),
  /** The fields, with or without sections around them. */
  children: childrenSchema,
};

/**
 * What a ref to the form gives its owner, for instance attemptSubmit, which the summary uses.
 */
export type CustomerDetailsFormHandle = FormHandle<CustomerDetailsFormData>;

/**
 * The ref is checked here and not in the shared checks, so the summary doesn't accept one. The
 * double cast changes only the type: it goes through the general SchemaCheck to name the handle,
 * and the check at runtime stays that of refSchema.
 */
export const customerDetailsFormSchema = object({
  ...customerDetailsFormChecks,
  config: object(customerDetailsFormConfigChecks),
  displayText: textsSchema(customerDetailsFormMessages, formDisplayTextSchema),
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<CustomerDetailsFormHandle>>),
});

export type CustomerDetailsFormProps = CheckedBy<typeof customerDetailsFormSchema>;
