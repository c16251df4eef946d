/*
 * Holds the default validation of the customer details fields, the schema for a chain's own
 * settings, and the step that fits a validation to the order in progress. They are keyed by the
 * form's keys, and the converters lead from a key to the field's name and kind.
 */
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import type {
  FieldValidationConfig,
  FieldValidationConfigs,
} from "../../frame/settings/fieldValidation.ts";
import { textFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { checkEach } from "../../frame/settings/textsSchema.ts";
import {
  customerDetailsTextFieldKeys,
  getCustomerDetailsFieldKind,
  getCustomerDetailsFieldName,
} from "./customerDetailsFields.ts";
import type {
  CustomerDetailsFieldKind,
  CustomerDetailsTextFieldKey,
} from "./customerDetailsFields.ts";
import { isCustomerDetailsFieldVisible } from "./isCustomerDetailsFieldVisible.ts";
import type { CustomerDetailsVisibilityConfig } from "./isCustomerDetailsFieldVisible.ts";

/**
 * Keyed by kind, so deliveryAddressPhoneNumber gets 25 just as phoneNumber does. Kinds without an
 * entry get 100.
 */
const maximumLengths: Partial<Record<CustomerDetailsFieldKind, number>> = {
  PhoneNumber: 25,
  TaxNumber: 25,
  Line1: 200,
  PostCode: 20,
};

/**
 * These are keys and not kinds: givenName is required, but deliveryAddressGivenName isn't. Email
 * is missing here because it has its own branch below, which requires it.
 */
const requiredKeys: readonly CustomerDetailsTextFieldKey[] = [
  "givenName",
  "familyName",
  "phoneNumber",
];

export type CustomerDetailsValidation = Record<CustomerDetailsTextFieldKey, FieldValidationConfig>;

/**
 * For billingAddressPostCode the name is BillingAddressPostCode and the kind PostCode, which gives
 * an optional text field with a maxLength of 20.
 */
const getDefaultValidation = (key: CustomerDetailsTextFieldKey): FieldValidationConfig => {
  const kind = getCustomerDetailsFieldKind(getCustomerDetailsFieldName(key));
  return key === "email"
    ? { type: "Email", required: true }
    : {
        type: "Text",
        required: requiredKeys.includes(key),
        maxLength: maximumLengths[kind] ?? 100,
      };
};

/** Used unless the chain configures a field's validation. */
export const customerDetailsValidationDefaults = Object.fromEntries(
  customerDetailsTextFieldKeys.map((key) => [key, getDefaultValidation(key)]),
) as CustomerDetailsValidation;

const { boolean, fn, isEqualTo, object, optional } = validators;

/**
 * The email entry has to come after the spread, as it replaces the text field schema for the same
 * key.
 */
export const customerDetailsValidationSchema = object({
  ...checkEach(customerDetailsTextFieldKeys, textFieldValidationSchema),
  // The tickets are sent there.
  email: object({
    type: isEqualTo("Email"),
    required: isEqualTo(true),
    isHidden: optional(boolean()),
    customValidation: optional(fn()),
  }),
}) as SchemaCheck as SchemaCheck<CustomerDetailsValidation>;

interface ValidationConfig extends CustomerDetailsVisibilityConfig {
  validation: CustomerDetailsValidation;
}

/** What the order needs: it hides the fields that it has no use for. */
export const getShownFieldsValidation = (config: ValidationConfig): FieldValidationConfigs =>
  Object.fromEntries(
    customerDetailsTextFieldKeys.map((key) => {
      // Copied below rather than changed, since the config may hold the shared defaults. Either
      // side can hide a field, so an isHidden of false doesn't bring back one that the order has
      // no use for.
      const field = config.validation[key];
      // Passes no form data, so a set check box doesn't hide the billing fields here.
      const isShown = isCustomerDetailsFieldVisible(config, getCustomerDetailsFieldName(key));
      return [key, { ...field, isHidden: field.isHidden || !isShown }];
    }),
  );
