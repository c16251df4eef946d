import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { NumberInputType } from "../../forms/number/NumberInput.tsx";
import { captchaOverrideSchema } from "../../frame/settings/captchaConfig.ts";

export const ticketPickerConfig = {
  quantityInputType: NumberInputType.Spinner,
  showBookingFees: true,
  displayErrorsInline: true,
  showTicketsInUnselectedAreaCategories: false,
  showCounter: true,
};

const { boolean, object, oneOf, optional } = validators;

export const ticketPickerConfigSchema = object({
  quantityInputType: oneOf(NumberInputType),
  /** Under the price of each ticket. */
  showBookingFees: boolean(),
  /** Below the tickets instead of in the app's list of notifications. */
  displayErrorsInline: boolean(),
  /** With seats chosen first, also offers tickets for areas without a chosen seat. */
  showTicketsInUnselectedAreaCategories: boolean(),
  /** With seats chosen first, shows how many of them have a ticket. */
  showCounter: boolean(),
  /** Protects saving. Only for a chain with a captcha. */
  captcha: optional(captchaOverrideSchema),
});
export type TicketPickerConfig = CheckedBy<typeof ticketPickerConfigSchema>;
