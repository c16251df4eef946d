/*
 * Holds the default settings of the expiry countdown and the schema that its props are checked
 * against. The props type is derived from the schema, so a new setting is added there and, if it
 * has a default, in the object above it too.
 */
import type { Showtime } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

const { fn, nonEmptyString, number, object, optional } = validators;

/**
 * The placeholders such as ${minutes} stand in ordinary quotes on purpose: they stay in the text
 * and are filled in when it is shown. In a template literal they would be evaluated here. There
 * are no defaults for events.
 */
export const orderExpiryCountdownDefaults = {
  config: { orderExpiryExtensionTime: 120 },
  assets: { countdownIconName: "clock-solid" },
  displayText: {
    countdownLabelFormat: "Time remaining: ${minutes}:${seconds}",
    expiredModalAcceptButtonLabel: "Restart booking",
    expiredModalCancelButtonLabel: "Return to home",
    expiredModalHeading: "Session Expired",
    expiredModalMessage: "Your time to complete this booking has been exceeded.",
    expiringSoonModalAcceptButtonLabel: "Extend my order time",
    expiringSoonModalCancelButtonLabel: "Cancel order",
    expiringSoonModalHeading: "Still here?",
    expiringSoonModalMessageFormat:
      "The time to complete your booking will expire soon, would you like to continue? (${minutes}:${seconds})",
    paidModalHeading: "You may have paid already",
    paidModalMessage:
      "Look for your tickets in your orders, or contact cinema support, before you pay again.",
    resetExpiryFailedMessage: "Something went wrong. Your booking time has not been extended.",
  },
};

/**
 * The texts are checked against the defaults, so their keys are listed only once. Of the events,
 * only onExpiredModalAcceptButtonClicked is required.
 */
export const orderExpiryCountdownSchema = object({
  config: object({
    /** In seconds. More time is offered when less than this is left. */
    orderExpiryExtensionTime: number({ min: 1 }),
  }),
  assets: object({ countdownIconName: nonEmptyString }),
  displayText: textsSchema(orderExpiryCountdownDefaults.displayText),
  events: object({
    /** With the showtimes that were being booked. */
    onOrderExpired: optional(fn<(showtimes: readonly Showtime[]) => void>()),
    onExpiredModalAcceptButtonClicked: fn<() => unknown>(),
    /** Without it that modal has no cancel button. */
    onExpiredModalCancelButtonClicked: optional(fn<() => void>()),
    /** After the order was extended. */
    onExpiringSoonModalAcceptButtonClicked: optional(fn<() => void>()),
    /** After the order was cancelled. */
    onExpiringSoonModalCancelButtonClicked: optional(fn<() => void>()),
  }),
});

/**
 * Follows the schema by itself and shouldn't be written out by hand.
 */
export type OrderExpiryCountdownProps = CheckedBy<typeof orderExpiryCountdownSchema>;
