import { validators } from "ulk-domain/validation";

const { boolean, fn, optional } = validators;

export const defaultOrderTotalsConfig = {
  showBookingFee: true,
  showEstimatedTaxLabel: false,
  showChangeTipButton: true,
  showDeliveryFee: true,
};

export const orderTotalsConfigChecks = {
  /** If hidden, subtotal and total include it only as a part of the tickets' prices. */
  showBookingFee: boolean(),
  showEstimatedTaxLabel: boolean(),
  showChangeTipButton: boolean(),
  /** If hidden, the total doesn't include it. */
  showDeliveryFee: boolean(),
};

export const orderTotalsEventChecks = { onChangeTipButtonClick: optional(fn<() => unknown>()) };
