/*
 * Draws the number, type or PIN field of the form, depending on the `name` prop. Value, rules,
 * errors and callbacks come from the form's context, so a field works only inside the form and
 * keeps no value of its own. Type and PIN are mounted only while they apply, and unmounting clears
 * what they held. That ties what is on screen to what is submitted.
 */
import { useEffect, useEffectEvent } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { ClearableInputField } from "../../forms/clearable/ClearableInputField.tsx";
import { DropdownField } from "../../forms/dropdown/DropdownField.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import type { InputFieldProps } from "../../forms/input/InputField.tsx";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputMode, InputType } from "../../forms/input/InputType.ts";
import { readCode } from "../../forms/input/useTypedText.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import {
  getRedemptionCodeFieldDefaults,
  TicketRedemptionCodeFormFieldName,
} from "./redemptionCodeFieldTexts.ts";
import { TicketRedemptionCodeType } from "./redemptionCodeTypes.ts";
import { useTicketRedemptionCodeForm } from "./TicketRedemptionCodeFormContext.ts";
import type { RedemptionCodeFormData } from "./TicketRedemptionCodeFormContext.ts";

const { object, oneOf } = validators;

const schema = object({
  name: oneOf(TicketRedemptionCodeFormFieldName),
  displayText: textFieldDisplayTextSchema,
});
type FieldProps = CheckedBy<typeof schema>;

const css = cssBlock("wx-ticket-redemption-code-form-field");

/** The props that all three fields have. */
const useField = ({ name, displayText }: FieldProps, key: keyof RedemptionCodeFormData) => {
  const { formData, config, disabled, onChange, ...validation } = useTicketRedemptionCodeForm();
  const { label, placeholder } = displayText;
  // With the label shown, a placeholder with the same text would say it twice. With labels hidden
  // the placeholder is kept.
  const isRepeated = config.showFieldLabels && placeholder === label;
  return {
    id: fieldInputClassName(css, name),
    className: fieldBlockClassName(css, name),
    name: key as string,
    displayText: isRepeated ? { ...displayText, placeholder: undefined } : displayText,
    showLabel: config.showFieldLabels,
    disabled,
    value: formData[key],
    error: validation.validationResult.validationErrors[key],
    validationConfig: validation.validationConfig[key],
    validate: (value: string | undefined) => validation.validator.validateField(key, value),
    onChangeValue: (value: string) => onChange(key, value),
  };
};

/**
 * Clears the value and the validation result in the effect's cleanup, that is, on unmount. The
 * effect event sees the latest `onFieldHidden`, so the dependency list can stay empty; with the
 * callback as a dependency, the cleanup would run whenever it changed and wipe the field during
 * use. Shortening "2040" to "204", for example, removes the type field and forgets the guest's
 * choice.
 */
const useClearWhenHidden = (key: keyof RedemptionCodeFormData) => {
  const { onFieldHidden } = useTicketRedemptionCodeForm();
  const clear = useEffectEvent(() => onFieldHidden(key));
  useEffect(() => () => clear(), []);
};

/**
 * Both variants read typed text through `readCode`, so switching clearable fields on or off
 * doesn't change how a number is read.
 */
const TextField = (props: InputFieldProps) => {
  const Field = useConfig().enableClearableInputField ? ClearableInputField : InputField;
  return <Field {...props} read={readCode} />;
};
TextField.displayName = "TextField";

/**
 * The later `name` replaces only the input's name. Value, error and callbacks stay bound to the
 * `code` key.
 */
const CodeField = (props: FieldProps) => {
  const field = useField(props, "code");
  return (
    <TextField
      {...field}
      name="ticketCodeSearch"
      type={InputType.Text}
      autoCompleteType={AutoCompleteToken.Off}
    />
  );
};

/**
 * A text input with a numeric keyboard keeps the PIN a string, so leading zeros survive. Choosing
 * another type unmounts the field and drops the PIN.
 */
const VoucherPinField = (props: FieldProps) => {
  useClearWhenHidden("voucherPin");
  return (
    <TextField
      {...useField(props, "voucherPin")}
      type={InputType.Text}
      inputMode={InputMode.Numeric}
      autoCompleteType={AutoCompleteToken.Off}
    />
  );
};

/**
 * Shows the selected option instead of the stored `typeId`, which is empty while the type is
 * merely detected from the number.
 */
const TypeField = (props: FieldProps) => {
  const { options, selectedOption, config, loading } = useTicketRedemptionCodeForm();
  useClearWhenHidden("typeId");
  return (
    <DropdownField
      {...useField(props, "typeId")}
      value={selectedOption?.value ?? ""}
      options={options}
      enableSearch={config.enableSearch}
      loading={loading}
    />
  );
};

/** One field of the form for vouchers and cards. Type and PIN are shown once they are needed. */
export const TicketRedemptionCodeFormField = (props: FieldProps) => {
  const { config, isCodeLongEnough, loading, selectedOption } = useTicketRedemptionCodeForm();
  // False as well while no option is selected, for instance during the loading of schemes.
  const isVoucher = selectedOption?.category === TicketRedemptionCodeType.Voucher;
  switch (props.name) {
    case TicketRedemptionCodeFormFieldName.Code:
      return <CodeField {...props} />;
    case TicketRedemptionCodeFormFieldName.Type:
      return isCodeLongEnough && <TypeField {...props} />;
    case TicketRedemptionCodeFormFieldName.VoucherPin:
      // `loading` is checked separately because it also covers a showtime that isn't known yet,
      // when an option may already be selected.
      return (
        isCodeLongEnough &&
        isVoucher &&
        config.vouchers.showPinField &&
        !loading && <VoucherPinField {...props} />
      );
    default:
      // Reached only by a name that got past the types.
      throw new UnsupportedFieldNameError("TicketRedemptionCodeFormField", String(props.name));
  }
};
TicketRedemptionCodeFormField.displayName = "TicketRedemptionCodeFormField";

export const WexelTicketRedemptionCodeFormFieldComponent = publicComponent(
  TicketRedemptionCodeFormField,
  getRedemptionCodeFieldDefaults,
  schema,
);
