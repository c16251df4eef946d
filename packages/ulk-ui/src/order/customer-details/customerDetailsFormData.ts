/*
 * Converts between the flat data of the form, one string per text field and a boolean for the
 * check box, and the nested customer of an order. A member's record takes the same route, as it is
 * turned into an order customer first. On the way into the form, missing optional values become
 * empty strings; on the way out, empty strings are kept as they are. A billing address that
 * follows the delivery address is filled in before the order customer is built.
 */
import { configurationSettings } from "ulk-domain/configuration";
import { getLanguageTag } from "ulk-domain/language";
import { toOrderCustomer } from "ulk-domain/order/lifecycle";
import type { CustomerAddress, Member, OrderCustomer } from "ulk-domain/sales-api/contract";
import { customerDetailsTextFieldKeys } from "./customerDetailsFields.ts";
import type { CustomerDetailsTextFieldKey } from "./customerDetailsFields.ts";

export type CustomerDetailsFormData = Readonly<Record<CustomerDetailsTextFieldKey, string>> & {
  readonly useDeliveryAddressForBillingAddress: boolean;
};

/**
 * Object.fromEntries loses the exact keys, hence the cast. It holds because the key list covers
 * each text field.
 */
export const emptyCustomerDetailsFormData = {
  ...Object.fromEntries(customerDetailsTextFieldKeys.map((key) => [key, ""])),
  useDeliveryAddressForBillingAddress: false,
} as CustomerDetailsFormData;

/**
 * Leaves the check box out, so a form where just that is set still counts as empty. Values aren't
 * trimmed, so a single space counts as content.
 */
export const isCustomerDetailsFormEmpty = (formData: CustomerDetailsFormData) =>
  customerDetailsTextFieldKeys.every((key) => formData[key] === "");

/**
 * One function can serve both addresses because they have the same fields: the prefix "billing"
 * reads billingAddressCity where "delivery" reads deliveryAddressCity.
 */
const toOrderCustomerAddress = (
  prefix: "delivery" | "billing",
  formData: CustomerDetailsFormData,
): CustomerAddress => ({
  name: {
    givenName: formData[`${prefix}AddressGivenName`],
    familyName: formData[`${prefix}AddressFamilyName`],
  },
  companyName: formData[`${prefix}AddressCompanyName`],
  phoneNumber: formData[`${prefix}AddressPhoneNumber`],
  line1: formData[`${prefix}AddressLine1`],
  suburb: formData[`${prefix}AddressSuburb`],
  city: formData[`${prefix}AddressCity`],
  state: formData[`${prefix}AddressState`],
  postCode: formData[`${prefix}AddressPostCode`],
  country: formData[`${prefix}AddressCountry`],
});

/**
 * The reverse of toOrderCustomerAddress. The default replaces undefined but not null, which is why
 * orderCustomerToFormData turns a null address into undefined first.
 */
const addressToFormData = <Prefix extends "delivery" | "billing">(
  prefix: Prefix,
  address: CustomerAddress = {},
) => {
  // These keys are what follows the prefix in a form key, so for "delivery" a missing city becomes
  // deliveryAddressCity with an empty string.
  const fields = {
    GivenName: address.name?.givenName,
    FamilyName: address.name?.familyName,
    CompanyName: address.companyName,
    PhoneNumber: address.phoneNumber,
    Line1: address.line1,
    Suburb: address.suburb,
    City: address.city,
    State: address.state,
    PostCode: address.postCode,
    Country: address.country,
  };
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [`${prefix}Address${name}`, value ?? ""]),
  ) as Record<`${Prefix}Address${keyof typeof fields}`, string>;
};

/**
 * The check box starts unset even if both addresses are equal, since formDataToOrderCustomer saves
 * the resulting billing address and not the choice itself.
 */
export const orderCustomerToFormData = (customer: OrderCustomer): CustomerDetailsFormData => ({
  email: customer.email,
  givenName: customer.name.givenName ?? "",
  familyName: customer.name.familyName ?? "",
  phoneNumber: customer.phoneNumber ?? "",
  taxName: customer.taxDetails?.name ?? "",
  taxNumber: customer.taxDetails?.number ?? "",
  ...addressToFormData("delivery", customer.deliveryAddress ?? undefined),
  ...addressToFormData("billing", customer.billingAddress ?? undefined),
  useDeliveryAddressForBillingAddress: false,
});

/**
 * The tax details setting is read at each call and not once at import, so a later change of the
 * configuration counts.
 */
export const memberToCustomerDetailsFormData = (member: Member) =>
  orderCustomerToFormData(
    toOrderCustomer(member, configurationSettings.data.order.autofillMemberTaxDetails),
  );

/** With the check box set, the billing address is the delivery address. */
export const fillBillingAddress = (formData: CustomerDetailsFormData): CustomerDetailsFormData =>
  formData.useDeliveryAddressForBillingAddress
    ? { ...formData, ...addressToFormData("billing", toOrderCustomerAddress("delivery", formData)) }
    : formData;

/**
 * With the check box set, the billing address is made from the delivery fields, whatever the
 * form's own billing fields contain. The language tag is the current one and doesn't come from the
 * form.
 */
export const formDataToOrderCustomer = (formData: CustomerDetailsFormData): OrderCustomer => ({
  name: { givenName: formData.givenName, familyName: formData.familyName },
  email: formData.email,
  phoneNumber: formData.phoneNumber,
  preferences: { languageTag: getLanguageTag() },
  taxDetails: { name: formData.taxName, number: formData.taxNumber },
  deliveryAddress: toOrderCustomerAddress("delivery", formData),
  billingAddress: toOrderCustomerAddress("billing", fillBillingAddress(formData)),
});
