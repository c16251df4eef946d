/*
 * Schemas for the credentials of vouchers and third-party cards; only the PIN is optional.
 */
import { validators } from "../../validation/validators.ts";

const { nonEmptyString, object, optional } = validators;

export const barcodeCredentialsSchema = object({
  barcode: nonEmptyString,
  pin: optional(nonEmptyString),
});

export const thirdPartyMemberCardSchema = object({
  thirdPartyMemberSchemeId: nonEmptyString,
  cardNumber: nonEmptyString,
});
