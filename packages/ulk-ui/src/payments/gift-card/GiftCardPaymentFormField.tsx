/*
 * Draws one input of a gift card payment, the card number or the PIN, with the shared credentials
 * input. The `name` prop picks the field and, through a lookup, the name of its HTML input. The
 * texts of both fields become the defaults that go to `publicComponent` with the inner component
 * and the schema.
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
 * Keys and values are the same strings, so the type below, made from the keys, also fits the
 * values that `oneOf` gets.
 */
export const GiftCardPaymentFormFieldName = { CardNumber: "CardNumber", Pin: "Pin" } as const;
export type GiftCardPaymentFormFieldName = keyof typeof GiftCardPaymentFormFieldName;

/**
 * Typed by field name, so a field without texts doesn't compile. The `${...}` parts stand in plain
 * quotes and stay in the text as placeholders.
 */
const fieldTexts: Record<GiftCardPaymentFormFieldName, CredentialsFieldTexts> = {
  CardNumber: {
    label: "Enter a card number",
    placeholder: "Enter a card number",
    requiredMessage: "You must enter a card number.",
    lengthMessage: "Your card number must be at least ${minLength} characters long.",
    formatMessage: "Your card number contains invalid characters.",
  },
  Pin: {
    label: "PIN",
    placeholder: "PIN",
    requiredMessage: "You must enter a PIN.",
    lengthMessage:
      "A valid gift card PIN must be between ${minLength} and ${maxLength} characters.",
    formatMessage: "A gift card PIN only contains numbers.",
  },
};

const { object, oneOf } = validators;

const schema = object({
  name: oneOf(GiftCardPaymentFormFieldName),
  displayText: textFieldDisplayTextSchema,
});

const css = cssBlock("wx-gift-card-payment-form-field");

/** Browsers would fill in the guest's payment card if they recognised a card number. */
const inputNames: Partial<Record<GiftCardPaymentFormFieldName, string>> = {
  CardNumber: "giftCardNumberSearch",
};

/**
 * `Pin` has no entry in `inputNames`, so its `inputName` is undefined.
 */
export const GiftCardPaymentFormField = (props: CheckedBy<typeof schema>) => (
  <CredentialsFormField {...props} css={css} inputName={inputNames[props.name]} />
);
GiftCardPaymentFormField.displayName = "GiftCardPaymentFormField";

export const WexelGiftCardPaymentFormFieldComponent = publicComponent(
  GiftCardPaymentFormField,
  credentialsFieldDefaults("GiftCardPaymentFormField", fieldTexts),
  schema,
);
