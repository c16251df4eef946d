/*
 * Keeps the default texts of the form's fields in a private table and hands them out through a
 * lookup. The lookup takes an object, turns its name into a string and accepts it only if the
 * table has that key. Any other name ends in an UnsupportedFieldNameError.
 */
import type { CheckedBy } from "ulk-domain/validation";
import type { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";

export const TicketRedemptionCodeFormFieldName = {
  Code: "Code",
  Type: "Type",
  VoucherPin: "VoucherPin",
} as const;
export type TicketRedemptionCodeFormFieldName = keyof typeof TicketRedemptionCodeFormFieldName;

type FieldTexts = CheckedBy<typeof textFieldDisplayTextSchema>;

/**
 * The texts are spread last, so an entry can bring a placeholder of its own; otherwise the label
 * serves as both.
 */
const textsOf = (label: string, texts: Omit<FieldTexts, "label">) => ({
  label,
  placeholder: label,
  ...texts,
});

const fieldTexts: Record<TicketRedemptionCodeFormFieldName, FieldTexts> = {
  Code: textsOf("Enter a voucher or card number", {
    requiredMessage: "You must enter a voucher or card number.",
    lengthMessage: "Your voucher or card number must be at least ${minLength} characters long.",
    formatMessage: "Your barcode contains invalid characters.",
  }),
  Type: textsOf("Select voucher/card", {
    requiredMessage: "You must select a voucher or card type.",
  }),
  VoucherPin: textsOf("PIN", {
    requiredMessage: "You must enter a PIN.",
    lengthMessage: "A valid PIN must be between ${minLength} and ${maxLength} characters.",
    formatMessage: "A voucher PIN only contains numbers.",
  }),
};

/** The default texts of the field with the given name. */
export const getRedemptionCodeFieldDefaults = (given: object) => {
  const name = String((given as { name?: unknown }).name) as TicketRedemptionCodeFormFieldName;
  // Checks own keys only, so that "toString" isn't found on the prototype. A missing name has
  // become "undefined" by now and is refused as well.
  if (!Object.hasOwn(fieldTexts, name))
    throw new UnsupportedFieldNameError("TicketRedemptionCodeFormFieldProps", name);
  return { displayText: fieldTexts[name] };
};
