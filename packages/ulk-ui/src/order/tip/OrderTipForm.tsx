/*
 * Lets the guest choose a tip and shows the order's total with it before anything is saved. The
 * form data starts from the order's current tip and reaches the fields through a context. A field
 * reports just its own change, and changeTip derives the other value, so percentage and amount
 * stay in step. On submit the data is written to the order's state and, if an order exists, sent
 * to the server; a failure shows a notification and then informs the caller's event.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Ref } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import {
  getOrderTip,
  getOrderTipAmount,
  getTipAmountForPercentage,
  getTipBaseAmount,
  OrderTipType,
  saveOrderTip,
  setOrderTipAmount,
  setOrderTipPercentage,
} from "ulk-domain/order/deliveries";
import { hasOrder } from "ulk-domain/order/lifecycle";
import { getOrderTotalWithTip } from "ulk-domain/order/totals";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { Form } from "../../forms/form/Form.tsx";
import {
  formButtonIconsSchema,
  formConfigDefaults,
  formConfigSchema,
  formDisplayTextSchema,
  formEventsSchema,
} from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { validFormResult } from "../../forms/validation/createFormValidator.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { childrenSchema, refSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { Size } from "../../frame/vocabulary.ts";
import { OrderLine } from "../line/OrderLine.tsx";
import { TotalsStub } from "../totals/TotalsStub.tsx";
import { OrderTipFormContext } from "./OrderTipFormContext.ts";
import type { OrderTipFormData } from "./OrderTipFormContext.ts";
import "./OrderTipForm.css";

/**
 * Spread into the default texts and also given to the schema, so a message added here reaches
 * both.
 */
const messages = {
  errorFailedToSaveTitle: "Failed to update tip.",
  errorFailedToSaveMessage: "Refresh your browser to try again.",
};

/**
 * The const assertion keeps literal types such as "Number" and true, which the schema's isEqualTo
 * checks ask for.
 */
const defaults = {
  assets: {},
  config: {
    submitButton: { ...formConfigDefaults.submitButton, size: Size.Large },
    cancelButton: { ...formConfigDefaults.cancelButton, show: false },
    validation: {
      percentage: { type: "Number", required: false },
      amount: { type: "Currency", required: true },
    },
  },
  displayText: { submitButtonLabel: "Done", cancelButtonLabel: "Cancel", ...messages },
  events: {},
  children: undefined,
} as const;

export type OrderTipFormHandle = FormHandle<OrderTipFormData>;

const { isEqualTo, nonEmptyString, object, optional } = validators;

const schema = object({
  formId: optional(nonEmptyString),
  assets: object(formButtonIconsSchema),
  config: object({
    ...formConfigSchema,
    /** A tip always has an amount, but no percentage if the guest chose the amount. */
    validation: object({
      percentage: object({ type: isEqualTo("Number"), required: isEqualTo(false) }),
      amount: object({ type: isEqualTo("Currency"), required: isEqualTo(true) }),
    }),
  }),
  displayText: textsSchema(messages, formDisplayTextSchema),
  events: object(formEventsSchema),
  /** The fields. */
  children: childrenSchema,
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<OrderTipFormHandle>>),
});

const css = cssBlock("wx-order-tip-form");

/**
 * The amount is 0 and not "", so clearing the percentage means "no tip" and not a missing amount.
 */
const noTip: OrderTipFormData = { percentage: "", amount: 0 };

/**
 * The percentage is filled only if the tip was chosen as one. For a tip of the amount 3 the result
 * is an empty percentage and 3, so saving again keeps its type.
 */
const getCurrentTip = (): OrderTipFormData => {
  const tip = getOrderTip();
  if (!tip) return noTip;
  return {
    percentage: tip.type === OrderTipType.Percentage ? String(tip.percentage) : "",
    amount: getOrderTipAmount()?.valueIncludingTax ?? 0,
  };
};

/** Changes one field, and the other one accordingly. */
const changeTip = (current: OrderTipFormData, change: Partial<OrderTipFormData>) => {
  // The default applies to undefined only. An emptied amount field sends "", which stays "" so
  // that validation can report it.
  const { percentage, amount = 0 } = change;
  // An amount was typed, so the percentage no longer holds and is cleared. This also makes saveTip
  // store an amount.
  if (percentage === undefined) return { percentage: "", amount };
  if (percentage === "") return noTip;
  // The field says what is wrong, and nothing else changes.
  if (!/^\d+$/.test(percentage)) return { ...current, percentage };
  // Only digits get this far, so Number gives a whole number. With a base of 11.60, "15" gives
  // 1.74.
  const tip = getTipAmountForPercentage(getTipBaseAmount(), Number(percentage));
  return { percentage, amount: tip.valueIncludingTax };
};

/**
 * The percentage wins if there is one, so the server gets the guest's choice and not the amount
 * derived from it. "0" is a non-empty string and counts as a percentage; "" leads to the amount,
 * where an empty field becomes 0.
 */
const saveTip = async ({ percentage, amount }: OrderTipFormData) => {
  if (percentage) setOrderTipPercentage(Number(percentage));
  else setOrderTipAmount(amount || 0);
  // Without an order the tip is set locally and nothing is sent.
  if (hasOrder()) await saveOrderTip();
};

/** A tip for the food, as a percentage or an amount, with the order's total as it would be. */
export const OrderTipForm = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText, events } = props;
  // Passed as a function, so it runs on the first render only. Later changes to the stored tip do
  // not overwrite what the guest is typing.
  const [formData, setFormData] = useState(getCurrentTip);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const validation = useFormValidator(config.validation);
  const { validator, validationResult, setValidationResult } = validation;
  const { order } = useDisplayText();
  const i18n = useI18n();

  // Takes the place of the caller's failure event in the form, and therefore has to call it itself
  // at the end.
  const fail = (error: unknown) => {
    showErrorNotification(
      {
        id: "order-tip-form-error-api-failure",
        title: displayText.errorFailedToSaveTitle,
        messages: [displayText.errorFailedToSaveMessage],
      },
      error,
    );
    events.onAfterFailedSubmit?.(error);
  };
  return (
    <Form
      ref={props.ref}
      id={props.formId}
      className={css.block()}
      config={config}
      assets={props.assets}
      displayText={displayText}
      validator={() => validator.validateForm(formData)}
      setFormData={setFormData}
      setIsSubmitting={setIsSubmitting}
      events={{
        ...events,
        // Stands after the spread, as do the failure handler's lines, so that the caller's events
        // cannot replace them.
        onSubmit: () => saveTip(formData),
        onAfterFailedSubmit: fail,
      }}
    >
      <OrderTipFormContext
        value={{
          formData,
          onChange: (change) => {
            // Clears the errors of both fields, since a change to one also changes the other and
            // may settle its error.
            setValidationResult(validFormResult);
            // The updater form works on the latest data, which matters for an invalid percentage:
            // it keeps the current amount.
            setFormData((current) => changeTip(current, change));
          },
          validationResult,
          validationConfig: config.validation,
          validator,
          disabled: isSubmitting,
        }}
      >
        <div className={css.element("wrapper")}>
          {props.children}
          <TotalsStub className={css.element("total")}>
            <OrderLine
              label={order.totalCostLabel}
              price={i18n.currency(getOrderTotalWithTip(formData.amount || 0))}
            />
          </TotalsStub>
        </div>
      </OrderTipFormContext>
    </Form>
  );
});
OrderTipForm.displayName = "OrderTipForm";

export const WexelOrderTipFormComponent = publicComponent(OrderTipForm, defaults, schema);
