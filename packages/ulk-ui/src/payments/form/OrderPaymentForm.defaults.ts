/*
 * Holds the settings of the payment form: their defaults, the schema that checks them and the
 * props type derived from it. It also sets the props that the two replaceable payment method
 * components receive. Texts flow from the defaults into the schema, but assets, config and events
 * are spelled out in both, so a new one has to be added in each place.
 */
import type { ComponentType } from "react";
import type { OrderCompletion, WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import {
  componentSlotSchema,
  headingLevelSchema,
  imageSizeSchema,
} from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import type { PaymentClientError } from "../embedded/PaymentClientError.ts";
import { orderPaymentTexts } from "./orderPaymentTexts.ts";

const { boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * Shared by the five failures of paying or loading. Each has a key of its own, so an app can still
 * replace one icon without the others. A failed removal of a payment has a different icon.
 */
const errorIconName = "payment-error-message";

/** Without the two subcomponents, which import this file. */
export const orderPaymentFormDefaults = {
  displayText: {
    ...orderPaymentTexts,
    errorTermsAndConditionsNotAcceptedMessage:
      "Please agree to the terms and conditions to continue.",
  },
  assets: {
    orderCompletionFailedIconName: errorIconName,
    paymentFailedIconName: errorIconName,
    paymentDeclinedIconName: errorIconName,
    failedToInitialiseConnectorIconName: errorIconName,
    failedToLoadDataIconName: errorIconName,
    removePaymentButtonIconName: "trash",
    removePaymentLoadingIconName: "spinner",
    failedToRemovePaymentIconName: "warning-circle",
    connectorLoadingIconName: "spinner",
    processingPaymentIconName: "spinner",
  },
  config: {
    redirectPaymentMethods: { show: true, showIcons: true, showNames: false },
    paymentFormMethodsHeadingLevel: "h2" as HeadingLevel,
    showPaymentMethodRemoveButton: true,
  },
  events: {},
  cdnOptions: { paymentMethodIcon: { width: 130 } },
};

/**
 * Keys equal values, so the type taken from the keys also describes the values.
 */
export const RedirectPaymentMethodStatus = {
  Active: "Active",
  Loading: "Loading",
  Disabled: "Disabled",
} as const;
export type RedirectPaymentMethodStatus = keyof typeof RedirectPaymentMethodStatus;

/**
 * The component for methods paid within the page. It is given the id alone, unlike its redirect
 * counterpart.
 */
export interface EmbeddedPaymentMethodProps {
  paymentMethodId: number;
  /** How many methods the guest can choose from. */
  totalPaymentMethods: number;
}

/**
 * The whole method is passed in, so the component can hand the same object back through `onClick`.
 */
export interface RedirectPaymentMethodProps {
  paymentMethod: WebPaymentMethod;
  totalPaymentMethods: number;
  status: RedirectPaymentMethodStatus;
  /** Starts the payment. */
  onClick: (paymentMethod: WebPaymentMethod) => unknown;
}

/**
 * Members marked optional, such as redirectReturnUrl and the three events, have no default and may
 * be undefined. The subcomponents are required here, though the defaults lack them, so they have
 * to be supplied from elsewhere. Their double cast goes through the plain SchemaCheck to give each
 * slot the type of its props. It changes nothing at run time: the check is still that of
 * componentSlotSchema, which isn't told about those props.
 */
export const orderPaymentFormSchema = object({
  displayText: textsSchema(orderPaymentFormDefaults.displayText),
  assets: object({
    orderCompletionFailedIconName: nonEmptyString,
    paymentFailedIconName: nonEmptyString,
    paymentDeclinedIconName: nonEmptyString,
    failedToInitialiseConnectorIconName: nonEmptyString,
    failedToLoadDataIconName: nonEmptyString,
    removePaymentButtonIconName: nonEmptyString,
    removePaymentLoadingIconName: nonEmptyString,
    failedToRemovePaymentIconName: nonEmptyString,
    connectorLoadingIconName: nonEmptyString,
    processingPaymentIconName: nonEmptyString,
  }),
  config: object({
    /** Those on a page of their provider. */
    redirectPaymentMethods: object({
      show: boolean(),
      showIcons: boolean(),
      showNames: boolean(),
      /** Opens the provider's page, by default in place of this one. */
      navigateToRedirectUrlFn:
        optional(fn<(redirectUrl: string, name: WebPaymentMethod["name"]) => unknown>()),
    }),
    paymentFormMethodsHeadingLevel: headingLevelSchema,
    /** Of gift cards and member balances. */
    showPaymentMethodRemoveButton: boolean(),
    /** Where providers send the guest back to, by default this page. */
    redirectReturnUrl: optional(nonEmptyString),
  }),
  events: object({
    /** A payment on a page of its provider isn't created if it resolves to false. */
    onPaymentStarted: optional(fn<() => unknown>()),
    /** While the order can still be read. */
    onPaymentSuccessful: optional(fn<(completion: OrderCompletion) => unknown>()),
    onPaymentFailed: optional(fn<(error: PaymentClientError) => void>()),
  }),
  cdnOptions: object({ paymentMethodIcon: imageSizeSchema }),
  subcomponents: object({
    OrderPaymentFormEmbeddedPaymentMethod: componentSlotSchema as SchemaCheck as SchemaCheck<
      ComponentType<EmbeddedPaymentMethodProps>
    >,
    OrderPaymentFormRedirectPaymentMethod: componentSlotSchema as SchemaCheck as SchemaCheck<
      ComponentType<RedirectPaymentMethodProps>
    >,
  }),
});

/**
 * Follows the schema, so a setting changed there changes the type with it.
 */
export type OrderPaymentFormProps = CheckedBy<typeof orderPaymentFormSchema>;
