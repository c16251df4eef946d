/*
 * Names the customer details fields and derives the form keys, the field kinds and the input
 * settings from that one list. A field has a name in Pascal case and, if it holds text, a key in
 * camel case, with converters between the two. The delivery and billing variants of a field share
 * a kind, so settings are given once per kind. The types come from the same list, so a name that
 * brings a new kind fails to compile until the tables keyed by kind have an entry for it.
 */
import { toCamelCase, toPascalCase } from "ulk-domain/records";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputType } from "../../forms/input/InputType.ts";

/** All fields that a chain can ask for before the payment. */
export const CustomerDetailsFormFieldName = {
  Email: "Email",
  FamilyName: "FamilyName",
  GivenName: "GivenName",
  PhoneNumber: "PhoneNumber",
  TaxName: "TaxName",
  TaxNumber: "TaxNumber",
  DeliveryAddressFamilyName: "DeliveryAddressFamilyName",
  DeliveryAddressGivenName: "DeliveryAddressGivenName",
  DeliveryAddressCompanyName: "DeliveryAddressCompanyName",
  DeliveryAddressPhoneNumber: "DeliveryAddressPhoneNumber",
  DeliveryAddressLine1: "DeliveryAddressLine1",
  DeliveryAddressSuburb: "DeliveryAddressSuburb",
  DeliveryAddressCity: "DeliveryAddressCity",
  DeliveryAddressState: "DeliveryAddressState",
  DeliveryAddressPostCode: "DeliveryAddressPostCode",
  DeliveryAddressCountry: "DeliveryAddressCountry",
  BillingAddressFamilyName: "BillingAddressFamilyName",
  BillingAddressGivenName: "BillingAddressGivenName",
  BillingAddressCompanyName: "BillingAddressCompanyName",
  BillingAddressPhoneNumber: "BillingAddressPhoneNumber",
  BillingAddressLine1: "BillingAddressLine1",
  BillingAddressSuburb: "BillingAddressSuburb",
  BillingAddressCity: "BillingAddressCity",
  BillingAddressState: "BillingAddressState",
  BillingAddressPostCode: "BillingAddressPostCode",
  BillingAddressCountry: "BillingAddressCountry",
  UseDeliveryAddressForBillingAddress: "UseDeliveryAddressForBillingAddress",
} as const;
/**
 * Shares its name with the object, so one import gives both the values and their union. This
 * relies on each key being equal to its value.
 */
export type CustomerDetailsFormFieldName = keyof typeof CustomerDetailsFormFieldName;

/**
 * Leaves out the check box, whose form value is a boolean, while the other fields hold strings.
 */
type CustomerDetailsTextFieldName = Exclude<
  CustomerDetailsFormFieldName,
  "UseDeliveryAddressForBillingAddress"
>;

/** A text field's key in the form's data. */
export type CustomerDetailsTextFieldKey = Uncapitalize<CustomerDetailsTextFieldName>;

/**
 * The cast states that the conversion just lowers the first letter, as Uncapitalize does:
 * DeliveryAddressLine1 has to become deliveryAddressLine1.
 */
export const getCustomerDetailsFieldKey = (name: CustomerDetailsTextFieldName) =>
  toCamelCase(name) as CustomerDetailsTextFieldKey;

/**
 * Has to undo getCustomerDetailsFieldKey exactly, since the validation goes from a key back to the
 * name to find the field's kind and visibility.
 */
export const getCustomerDetailsFieldName = (key: CustomerDetailsTextFieldKey) =>
  toPascalCase(key) as CustomerDetailsTextFieldName;

/**
 * Keeps the order of the names above. The empty array removes the check box, and the comparison
 * narrows the name to a text field for the converter.
 */
export const customerDetailsTextFieldKeys = Object.values(CustomerDetailsFormFieldName).flatMap(
  (name) =>
    name === CustomerDetailsFormFieldName.UseDeliveryAddressForBillingAddress
      ? []
      : getCustomerDetailsFieldKey(name),
);

/**
 * Doesn't match UseDeliveryAddressForBillingAddress, which starts with "Use", so callers that want
 * the check box as well must test for it themselves.
 */
export const isDeliveryAddressField = (name: CustomerDetailsFormFieldName) =>
  name.startsWith("DeliveryAddress");

export const isBillingAddressField = (name: CustomerDetailsFormFieldName) =>
  name.startsWith("BillingAddress");

/** A text field without its address: both addresses have the same fields. */
export type CustomerDetailsFieldKind = CustomerDetailsTextFieldName extends infer Name
  ? Name extends `${"Delivery" | "Billing"}Address${infer Part}`
    ? Part
    : Name
  : never;

/**
 * The pattern is tied to the start of the name: BillingAddressCity gives City, Email stays Email,
 * and DeliveryAddressGivenName ends up with the same kind as the guest's own GivenName.
 */
export const getCustomerDetailsFieldKind = (name: CustomerDetailsTextFieldName) =>
  name.replace(/^(?:Delivery|Billing)Address/, "") as CustomerDetailsFieldKind;

interface InputSettings {
  type?: InputType;
  autoCompleteType: AutoCompleteToken;
}

/**
 * Both addresses and the guest's own fields read the same entry: DeliveryAddressPhoneNumber gets
 * the Phone input type just as PhoneNumber does.
 */
export const customerDetailsInputs: Record<CustomerDetailsFieldKind, InputSettings> = {
  Email: { type: InputType.Email, autoCompleteType: AutoCompleteToken.Email },
  GivenName: { autoCompleteType: AutoCompleteToken.GivenName },
  FamilyName: { autoCompleteType: AutoCompleteToken.FamilyName },
  PhoneNumber: { type: InputType.Phone, autoCompleteType: AutoCompleteToken.Tel },
  TaxName: { autoCompleteType: AutoCompleteToken.Name },
  TaxNumber: { autoCompleteType: AutoCompleteToken.Off },
  CompanyName: { autoCompleteType: AutoCompleteToken.Organization },
  Line1: { autoCompleteType: AutoCompleteToken.AddressLine1 },
  Suburb: { autoCompleteType: AutoCompleteToken.AddressLevel3 },
  City: { autoCompleteType: AutoCompleteToken.AddressLevel2 },
  State: { autoCompleteType: AutoCompleteToken.AddressLevel1 },
  PostCode: { autoCompleteType: AutoCompleteToken.PostalCode },
  Country: { autoCompleteType: AutoCompleteToken.Country },
};
