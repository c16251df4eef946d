/*
 * Draws one text field of the voucher form, for the code or for the PIN, by handing its props and
 * a CSS block of its own to the shared credentials field. The `name` prop says which of the two it
 * is, and the texts of both go into the defaults of the public component.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  credentialsFieldDefaults,
  CredentialsFormField,
} from "../credentials/CredentialsFormField.tsx";
import type { CredentialsFieldTexts } from "../credentials/CredentialsFormField.tsx";

/**
 * Keys and values are the same words, so the type below, taken from the keys, also fits the values
 * that the schema checks.
 */
const DealVoucherFormFieldName = { Barcode: "Barcode", Pin: "Pin" } as const;
type DealVoucherFormFieldName = keyof typeof DealVoucherFormFieldName;

/**
 * The record type demands texts for both names, so a new name without texts doesn't compile.
 * Placeholders such as ${minLength} stand in plain quotes and stay in the text as written, to be
 * filled in later.
 */
const fieldTexts: Record<DealVoucherFormFieldName, CredentialsFieldTexts> = {
  Barcode: {
    label: "Promo code",
    placeholder: "Enter voucher or promo code",
    requiredMessage: "You must enter a voucher or promo code.",
    lengthMessage: "Your code must be at least ${minLength} characters long.",
    formatMessage: "Your code contains invalid characters.",
  },
  Pin: {
    label: "PIN",
    placeholder: "PIN",
    requiredMessage: "You must enter a PIN.",
    lengthMessage: "A valid voucher PIN must be between ${minLength} and ${maxLength} characters.",
    formatMessage: "A voucher PIN only contains numbers.",
  },
};

const { object, oneOf } = validators;

const schema = object({
  name: oneOf(DealVoucherFormFieldName),
  displayText: textFieldDisplayTextSchema,
});

const css = cssBlock("wx-deal-voucher-form-field");

/**
 * `css` follows the spread, so a prop of that name can't replace this block.
 */
export const DealVoucherFormField = (props: CheckedBy<typeof schema>) => (
  <CredentialsFormField {...props} css={css} />
);
DealVoucherFormField.displayName = "DealVoucherFormField";

export const WexelDealVoucherFormFieldComponent = publicComponent(
  DealVoucherFormField,
  credentialsFieldDefaults("DealVoucherFormField", fieldTexts),
  schema,
);
