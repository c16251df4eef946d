import { ItemRefundUnavailableReason } from "../../sales-api/contract/refunds.ts";
import { validators } from "../../validation/validators.ts";

const { boolean, object, oneOf } = validators;

/** Whether a line of an order can be refunded. */
export const refundAvailabilitySchema = object({
  isAvailable: boolean(),
  unavailableReason: oneOf(ItemRefundUnavailableReason),
});
