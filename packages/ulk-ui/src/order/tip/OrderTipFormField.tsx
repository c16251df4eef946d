/*
 * Draws one field of the tip form, chosen by name: suggested percentages as buttons, a typed
 * percentage or an amount. It keeps no state of its own; value, errors and validator come from the
 * form's context, and a change goes back there as just the field's own part. The suggestions and
 * the typed percentage share one value, so typing "15" also selects the 15% button. The name
 * settles the default texts too, before the schema checks the props.
 */
import { observer } from "mobx-react-lite";
import { getOrderTipOptions } from "ulk-domain/order/deliveries";
import { getOrderSiteId, getOrderSiteOrderLocationId } from "ulk-domain/order/lifecycle";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { InputMode } from "../../forms/input/InputType.ts";
import { CurrencyField } from "../../forms/number/CurrencyField.tsx";
import { RadioGroupField } from "../../forms/radio/RadioGroupField.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { RadioInputStyle } from "../../frame/vocabulary.ts";
import { useOrderTipForm } from "./OrderTipFormContext.ts";

/** In the order in which a guest sees them. */
export const OrderTipFormFieldName = {
  PreDefinedOptions: "PreDefinedOptions",
  Percentage: "Percentage",
  Amount: "Amount",
} as const;
/**
 * Has the same name as the constant, so one import serves as value and as type.
 */
export type OrderTipFormFieldName = keyof typeof OrderTipFormFieldName;

/**
 * Shared by both typed fields, because filling in either of them is enough.
 */
const requiredMessage = "Please enter the amount or the percentage.";

const fieldTexts = {
  PreDefinedOptions: {
    label: "Standard percentages",
    requiredMessage: "Please choose a percentage.",
  },
  Percentage: {
    label: "Percentage (%)",
    requiredMessage,
    formatMessage: "The percentage you entered is invalid.",
    placeholder: "-",
  },
  Amount: { label: "Tip amount ($)", requiredMessage, placeholder: "-" },
};

/**
 * Gets the raw props before they are checked, hence the loose type. The texts depend on the name,
 * so the defaults are a function here and not a fixed object.
 */
const getDefaults = (given: object) => {
  const name = String((given as { name?: unknown }).name) as OrderTipFormFieldName;
  // A missing name has become the string "undefined" and fails here too. hasOwn also refuses
  // inherited keys such as "toString".
  if (!Object.hasOwn(fieldTexts, name))
    throw new UnsupportedFieldNameError("OrderTipFormField", name);
  return { displayText: fieldTexts[name] };
};

const { any, isEqualTo, object, oneOf } = validators;
const { PreDefinedOptions, Percentage, Amount } = OrderTipFormFieldName;

/**
 * The name decides which texts are allowed: the buttons take a label and a required message, the
 * typed fields the full set for text fields.
 */
const schema = any([
  object({
    name: isEqualTo(PreDefinedOptions),
    displayText: object({ label: displayTextValueSchema, requiredMessage: displayTextValueSchema }),
  }),
  object({ name: oneOf([Percentage, Amount]), displayText: textFieldDisplayTextSchema }),
]);

const css = cssBlock("wx-order-tip-form-field");

/** What the cinema suggests. */
const useTipOptions = () => {
  const { zeroTipLabel, tipPercentageFormat } = useDisplayText().order;
  const i18n = useI18n();
  const siteId = getOrderSiteId();
  // Suggestions belong to a site, so there are none before the order has one.
  if (!siteId) return [];
  const place = { siteId, siteOrderLocationId: getOrderSiteOrderLocationId() };
  // Values are strings because the form keeps the percentage as typed text, and the two must match
  // for a button to be selected. 10 becomes "10" with the formatted label; 0 becomes "0" with the
  // label for no tip. Options not yet known give an empty list.
  return (getOrderTipOptions(place) ?? []).map(({ percentage }) => ({
    value: String(percentage),
    text:
      percentage === 0
        ? zeroTipLabel
        : i18n.displayTextLabel(tipPercentageFormat, { tipPercentage: percentage }),
  }));
};

export const OrderTipFormField = observer(({ name, displayText }: CheckedBy<typeof schema>) => {
  const { formData, onChange, validationResult, validationConfig, validator, disabled } =
    useOrderTipForm();
  const { percentage, amount } = formData;
  // Called for the other fields as well, because hooks must run in the same order on each render
  // and so cannot stand inside the branch below.
  const options = useTipOptions();
  const field = {
    id: fieldInputClassName(css, name),
    className: fieldBlockClassName(css, name),
    displayText,
    disabled,
    enableValidatingIndicator: true,
  };
  // Gets no error or validator: it sets the same percentage as the typed field, which shows what
  // is wrong.
  if (name === PreDefinedOptions)
    return (
      <RadioGroupField
        {...field}
        name="preDefinedOptions"
        radioStyle={RadioInputStyle.Button}
        options={options}
        value={percentage}
        onChangeValue={(value) => onChange({ percentage: value })}
      />
    );
  if (name === Percentage)
    return (
      <InputField
        {...field}
        name="percentage"
        // A number input has no value for "12,", which would then count as no tip.
        inputMode={InputMode.Numeric}
        autoCompleteType={AutoCompleteToken.Off}
        hideOptionalSuffixLabel
        value={percentage}
        error={validationResult.validationErrors["percentage"]}
        validationConfig={validationConfig["percentage"]}
        validate={(value) => validator.validateField("percentage", value)}
        onChangeValue={(value) => onChange({ percentage: value })}
      />
    );
  // Only Amount is left, as the schema admits no fourth name. The value may be "" while the field
  // is empty.
  return (
    <CurrencyField
      {...field}
      name="amount"
      min={0}
      value={amount}
      error={validationResult.validationErrors["amount"]}
      validationConfig={validationConfig["amount"]}
      validate={(value) => validator.validateField("amount", value)}
      onChangeValue={(value) => onChange({ amount: value })}
    />
  );
});
OrderTipFormField.displayName = "OrderTipFormField";

export const WexelOrderTipFormFieldComponent = publicComponent(
  OrderTipFormField,
  getDefaults,
  schema,
);
