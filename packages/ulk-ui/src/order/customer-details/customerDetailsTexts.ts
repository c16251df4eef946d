/*
 * Builds the default label and messages of each customer details field from a few sentence
 * patterns. A field's name is checked, reduced to its kind and looked up in a table, so the
 * delivery and billing variants of a field get the same texts.
 */
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import {
  CustomerDetailsFormFieldName,
  getCustomerDetailsFieldKind,
} from "./customerDetailsFields.ts";
import type { CustomerDetailsFieldKind } from "./customerDetailsFields.ts";

/**
 * The dollar sign is escaped so that the maxLength placeholder stays in the message as literal
 * text; no length is known here.
 */
const textsOf = (label: string, request: string, word: string, lengthSubject: string) => ({
  label,
  requiredMessage: `Please enter ${request}.`,
  formatMessage: `The ${word} you entered has an invalid format.`,
  lengthMessage: `${lengthSubject} must contain less than \${maxLength} characters.`,
});

const personal = (label: string, word: string) =>
  textsOf(label, `your ${word}`, word, `Your ${word}`);

/**
 * With "address" and "an" the required message reads "Please enter an address." and the length
 * message starts with "The address name".
 */
const place = (label: string, word: string, article = "a") =>
  textsOf(label, `${article} ${word}`, word, `The ${word} name`);

const texts: Record<CustomerDetailsFieldKind, ReturnType<typeof textsOf>> = {
  GivenName: personal("Given name", "given name"),
  FamilyName: personal("Family name", "family name"),
  Email: personal("Email address", "email address"),
  PhoneNumber: personal("Phone number", "phone number"),
  TaxName: personal("Tax name", "tax name"),
  TaxNumber: personal("Tax number", "tax number"),
  CompanyName: textsOf("Company name", "a company name", "company name", "The company name"),
  Line1: place("Address", "address", "an"),
  Suburb: place("Suburb", "suburb"),
  City: place("City", "city"),
  State: place("State", "state"),
  PostCode: place("Post code", "post code"),
  Country: place("Country", "country"),
};

/** The name of a field, with its default texts. */
export const getCustomerDetailsFormFieldDefaults = (given: object) => {
  // A missing name becomes the string "undefined", which isn't a known field and so ends in the
  // error below.
  const name = String((given as { name?: unknown }).name) as CustomerDetailsFormFieldName;
  // Looks at own keys alone, so an inherited name such as "toString" is refused as well.
  if (!Object.hasOwn(CustomerDetailsFormFieldName, name))
    throw new UnsupportedFieldNameError("CustomerDetailsFormField", name);
  // The check box has to be tested before the lookup, as it has no kind and no entry in the table.
  const displayText =
    name === CustomerDetailsFormFieldName.UseDeliveryAddressForBillingAddress
      ? { label: "Same as delivery address", requiredMessage: " " }
      : texts[getCustomerDetailsFieldKind(name)];
  return { displayText };
};
