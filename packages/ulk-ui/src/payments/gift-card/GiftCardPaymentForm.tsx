/*
 * Sets up the gift card form: its texts, defaults and schema, and the component that hands them to
 * the shared credentials form. A submitted card goes to addGiftCardPayment, and an error goes to
 * showRefusal, which finds the text for it in the table of refusals. The exported component joins
 * the form with its defaults and schema.
 */
import { observer } from "mobx-react-lite";
import { OrderErrorCode } from "ulk-domain/errors";
import { hasOrder, isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { addGiftCardPayment } from "ulk-domain/order/payments";
import { getOrderOutstandingAmount, isUnpaidStandardBooking } from "ulk-domain/order/totals";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { FieldValidationType } from "../../frame/settings/fieldValidation.ts";
import { numberFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { CredentialsForm } from "../credentials/CredentialsForm.tsx";
import {
  credentialsFormAssetsSchema,
  credentialsFormConfig,
  credentialsFormConfigSchema,
  credentialsFormSchema,
} from "../credentials/credentialsFormProps.ts";
import { showRefusal } from "../credentials/showRefusal.ts";
import type { Refusals } from "../credentials/showRefusal.ts";
import "./GiftCardPaymentForm.css";

/**
 * The keys are also the names of the display texts. They enter the defaults and the schema from
 * here, and the type of the refusals accepts no other key.
 */
const messages = {
  errorGiftCardExpiredMessage: "Sorry, this gift card has expired. Please try another.",
  errorGiftCardCredentialsInvalidMessage: "Sorry, the gift card number or PIN is invalid.",
  errorFailedAddingGiftCardMessage: "Sorry, something went wrong. Try adding the gift card again.",
  errorInsufficientGiftCardBalanceMessage: "Sorry, this gift card has no balance remaining.",
  errorGiftCardAlreadyAddedMessage: "Sorry, this gift card has already been added to the order.",
};

/**
 * Pairs the end of a notification's id with the key of its message. GiftCardExpired, for example,
 * gives "gift-card-expired" and the text that the card has expired. Codes without an entry use the
 * last pair.
 */
const refusals: Refusals<keyof typeof messages> = {
  byCode: {
    [OrderErrorCode.GiftCardCredentialsInvalid]: [
      "gift-card-credentials-invalid",
      "errorGiftCardCredentialsInvalidMessage",
    ],
    [OrderErrorCode.InsufficientGiftCardBalance]: [
      "insufficient-gift-card-balance",
      "errorInsufficientGiftCardBalanceMessage",
    ],
    [OrderErrorCode.GiftCardExpired]: ["gift-card-expired", "errorGiftCardExpiredMessage"],
    [OrderErrorCode.GiftCardAlreadyAdded]: [
      "gift-card-already-added",
      "errorGiftCardAlreadyAddedMessage",
    ],
  },
  other: ["failed-to-add", "errorFailedAddingGiftCardMessage"],
};

/**
 * The constant assertion keeps the literal types of the values, such as the field type and the
 * required flag.
 */
const defaults = {
  assets: {},
  config: {
    ...credentialsFormConfig,
    validation: {
      cardNumber: {
        type: FieldValidationType.Number,
        minLength: 1,
        maxLength: 50,
        required: true,
      },
      pin: { type: FieldValidationType.Number, minLength: 1, maxLength: 20, required: true },
    },
  },
  displayText: { submitButtonLabel: "Apply", cancelButtonLabel: "Cancel", ...messages },
  events: {},
  children: undefined,
} as const;

/**
 * The empty form. Its type also tells the schema which values the form has, so a new field has to
 * be added here too.
 */
const noCard = { cardNumber: "", pin: "" };

const { isEqualTo, number, object, optional } = validators;

/**
 * The entries after the spread replace those of the same name in it. The card number has to stay
 * numeric and required, so only its lengths can be configured. The PIN may become optional, which
 * one of the tests uses.
 */
const schema = object({
  ...credentialsFormSchema<typeof noCard>(),
  assets: object(credentialsFormAssetsSchema),
  config: object({
    ...credentialsFormConfigSchema,
    validation: object({
      cardNumber: object({
        type: isEqualTo(FieldValidationType.Number),
        required: isEqualTo(true),
        minLength: optional(number({ min: 0 })),
        maxLength: optional(number({ min: 1 })),
      }),
      pin: numberFieldValidationSchema,
    }),
  }),
  displayText: textsSchema(messages, formDisplayTextSchema),
});

/**
 * Goes into the CSS class and the ids of notifications, so a new value changes both, and the tests
 * expect the present ids.
 */
const source = "gift-card-payment-form";
const css = cssBlock(`wx-${source}`);

/** Pays for all or part of the order with a gift card. */
export const GiftCardPaymentForm = observer((props: CheckedBy<typeof schema>) => {
  const { displayText } = props;
  // There is nothing to pay without an order, and an unpaid standard booking takes no card here.
  if (!hasOrder() || isUnpaidStandardBooking()) return null;
  // The form is disabled at an outstanding amount of zero or below, thus also when too much is
  // paid, and while any order action runs. An empty PIN becomes undefined, so the request carries
  // no PIN instead of an empty one.
  return (
    <CredentialsForm
      ref={props.ref}
      id={props.formId}
      className={css.block()}
      config={props.config}
      assets={props.assets}
      displayText={displayText}
      events={props.events}
      empty={noCard}
      disabled={getOrderOutstandingAmount() <= 0 || isOrderActionInProgress()}
      onSubmit={({ cardNumber, pin }) => addGiftCardPayment({ cardNumber, pin: pin || undefined })}
      onError={(error) => showRefusal(source, refusals, displayText, error)}
    >
      <div className={css.element("fields")}>{props.children}</div>
    </CredentialsForm>
  );
});
GiftCardPaymentForm.displayName = "GiftCardPaymentForm";

export const WexelGiftCardPaymentFormComponent = publicComponent(
  GiftCardPaymentForm,
  defaults,
  schema,
);
