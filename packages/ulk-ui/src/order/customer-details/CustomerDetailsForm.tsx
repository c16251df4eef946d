/*
 * Connects the general form with the details of the order's customer. The data comes from a hook
 * and is handed to the fields through a context, together with the validation and the loading
 * state, so that the fields can be nested in any sections. On submit the general form validates,
 * saves through saveCustomerDetails and reports the outcome to the page's events. Editing is
 * blocked during a submit and while another action on the order is in progress.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { Form } from "../../forms/form/Form.tsx";
import { validFormResult } from "../../forms/validation/createFormValidator.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  customerDetailsFormDefaults,
  customerDetailsFormSchema,
} from "./CustomerDetailsForm.defaults.ts";
import type { CustomerDetailsFormProps } from "./CustomerDetailsForm.defaults.ts";
import { CustomerDetailsFormContext } from "./CustomerDetailsFormContext.ts";
import { fillBillingAddress } from "./customerDetailsFormData.ts";
import { getShownFieldsValidation } from "./customerDetailsValidation.ts";
import { saveCustomerDetails, useCustomerDetailsData } from "./useCustomerDetailsData.ts";

const css = cssBlock("wx-customer-details-form");

/** Asks who the order is for, and saves it. The fields in it decide what is asked. */
export const CustomerDetailsForm = observer((props: CustomerDetailsFormProps) => {
  const { config, displayText, events } = props;
  const { formData, setFormData, isLoading, knownFrom } = useCustomerDetailsData();
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Worked out on each render, so that the rules follow the fields that are shown at that moment.
  const validation = getShownFieldsValidation(config);
  const { validator, validationResult, setValidationResult } = useFormValidator(validation);
  const [filledFrom, setFilledFrom] = useState(knownFrom);
  // When the source of the known details changes, for example because a member signs in, old
  // errors are cleared. Setting state during render makes React render again at once, before the
  // outdated errors are painted. The comparison ends this after one round, and nothing is reset on
  // the first render, where both values are equal.
  if (filledFrom !== knownFrom) {
    setFilledFrom(knownFrom);
    // Fields that were left empty are filled now.
    setValidationResult(validFormResult);
  }

  // The notification has a fixed id and the form's own texts. The page's handler is optional and
  // gets the same error afterwards.
  const fail = (error: unknown) => {
    showErrorNotification(
      {
        id: "customer-details-form-error-failed-to-save",
        title: displayText.errorFailedToSaveTitle,
        messages: [displayText.errorFailedToSaveMessage],
      },
      error,
    );
    events.onAfterFailedSubmit?.(error);
  };
  return (
    <CustomerDetailsFormContext
      value={{
        formData,
        setFormData,
        // Starts from the data it is handed and not from formData of this render, which may be
        // outdated when the change is applied.
        onChange: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        validationResult,
        validationConfig: validation,
        validator,
        disabled: isSubmitting || isOrderActionInProgress(),
        loading: isLoading,
        config,
      }}
    >
      <Form
        ref={props.ref}
        id={props.formId}
        className={css.block()}
        config={config}
        assets={props.assets}
        displayText={displayText}
        isLoading={isLoading}
        disabled={isSubmitting || isOrderActionInProgress()}
        validator={() => validator.validateForm(fillBillingAddress(formData))}
        setFormData={setFormData}
        setIsSubmitting={setIsSubmitting}
        events={{
          ...events,
          // These handlers stand after the spread and so replace those of the same name. The two
          // outcome handlers therefore call the page's own ones themselves.
          onSubmit: () => saveCustomerDetails(formData),
          // The page gets the form's data as it was in this render, including fields that aren't
          // shown.
          onAfterSuccessfulSubmit: () => events.onAfterSuccessfulSubmit?.(formData),
          onAfterFailedSubmit: fail,
        }}
      >
        {props.children}
      </Form>
    </CustomerDetailsFormContext>
  );
});
CustomerDetailsForm.displayName = "CustomerDetailsForm";

/**
 * Pages may pass partial settings, such as only the submit button's visibility. The rest comes
 * from the defaults.
 */
export const WexelCustomerDetailsFormComponent = publicComponent(
  CustomerDetailsForm,
  customerDetailsFormDefaults,
  customerDetailsFormSchema,
);
