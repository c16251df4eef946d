/*
 * Draws a single field of the customer form, chosen by its name. The outer component decides from
 * the settings and the data typed so far whether the field is shown, and animates it in and out.
 * The inner one connects the control to the form's shared state, which both read from the context,
 * so a field works only inside the customer form.
 */
import { AnimatePresence } from "motion/react";
import { motion as m } from "motion/react-sync";
import { observer } from "mobx-react-lite";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { CheckboxField } from "../../forms/checkbox/CheckboxField.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { FieldSkeleton } from "../../forms/field/FieldSkeleton.tsx";
import { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig, useConfig } from "../../frame/useUlkContext.ts";
import {
  CustomerDetailsFormFieldName,
  customerDetailsInputs,
  getCustomerDetailsFieldKey,
  getCustomerDetailsFieldKind,
} from "./customerDetailsFields.ts";
import { useCustomerDetailsForm } from "./CustomerDetailsFormContext.ts";
import { getCustomerDetailsFormFieldDefaults } from "./customerDetailsTexts.ts";
import { isCustomerDetailsFieldVisible } from "./isCustomerDetailsFieldVisible.ts";
import "./CustomerDetailsFormField.css";

const { object, oneOf } = validators;

const schema = object({
  name: oneOf(CustomerDetailsFormFieldName),
  displayText: textFieldDisplayTextSchema,
});

type CustomerDetailsFormFieldProps = CheckedBy<typeof schema>;

const css = cssBlock("wx-customer-details-form-field");

/**
 * Used for the start as well as the exit, so a field folds away in the same manner as it unfolds.
 */
const hidden = { height: 0, opacity: 0 };
const shown = { height: "auto", opacity: 1 };

/**
 * Kept separate from the visibility check, so that the control is mounted only while the field is
 * shown or still folding away.
 */
const FieldControl = ({ name, displayText }: CustomerDetailsFormFieldProps) => {
  const form = useCustomerDetailsForm();
  const { formData, onChange, validationResult, validationConfig, validator } = form;
  // The part that the checkbox and the text inputs have in common.
  const field = {
    id: fieldInputClassName(css, name),
    className: fieldBlockClassName(css, name),
    displayText,
    disabled: form.disabled,
  };
  // The one field with a boolean value. Since this branch returns, the code below deals only with
  // names whose values are text.
  if (name === CustomerDetailsFormFieldName.UseDeliveryAddressForBillingAddress) {
    const key = "useDeliveryAddressForBillingAddress";
    return (
      <CheckboxField
        {...field}
        name={key}
        value={formData[key]}
        onChangeValue={(isChecked) => onChange(key, isChecked)}
      />
    );
  }
  // The same key reads the value, its error and its rule, and writes the change, so these can't
  // drift apart.
  const key = getCustomerDetailsFieldKey(name);
  return (
    <InputField
      {...field}
      {...customerDetailsInputs[getCustomerDetailsFieldKind(name)]}
      name={key}
      value={formData[key]}
      error={validationResult.validationErrors[key]}
      validationConfig={validationConfig[key]}
      validate={(value) => validator.validateField(key, value)}
      onChangeValue={(value) => onChange(key, value)}
    />
  );
};

/** One field of the customer's details, if the order in progress has use for it. */
export const CustomerDetailsFormField = observer((props: CustomerDetailsFormFieldProps) => {
  const { config, formData, loading } = useCustomerDetailsForm();
  const { enableSkeletonLoadingIndicators } = useConfig();
  const { enableAnimations } = useAnimationConfig();
  // The typed data counts too, so an answer in one field can show or hide another.
  const isVisible = isCustomerDetailsFieldVisible(config, props.name, formData);
  // While the known details load, a placeholder stands in for a visible field. With skeletons
  // switched off nothing is drawn, so a guest can't type into a field that is about to be filled.
  if (loading)
    return isVisible && enableSkeletonLoadingIndicators ? (
      <FieldSkeleton showLabel={Boolean(props.displayText.label)} />
    ) : null;
  // AnimatePresence stays mounted around the condition, as it has to outlive the field to play its
  // exit. With initial set to false, fields that are visible at first, also right after loading,
  // appear without unfolding. A later change takes 0.5 seconds, or 0 if animations are off.
  return (
    <AnimatePresence initial={false}>
      {isVisible && (
        <m.div
          className={css.element("field-wrapper")}
          initial={hidden}
          animate={shown}
          exit={hidden}
          transition={{ duration: enableAnimations ? 0.5 : 0, ease: "easeInOut" }}
        >
          <FieldControl {...props} />
        </m.div>
      )}
    </AnimatePresence>
  );
});
CustomerDetailsFormField.displayName = "CustomerDetailsFormField";

/**
 * The defaults come from a function here, where the form and the summary pass a fixed object.
 */
export const WexelCustomerDetailsFormFieldComponent = publicComponent(
  CustomerDetailsFormField,
  getCustomerDetailsFormFieldDefaults,
  schema,
);
