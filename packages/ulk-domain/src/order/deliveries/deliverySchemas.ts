/*
 * Validates delivery methods and schedules. A schedule may take one of three shapes, told apart by
 * type, and the window id is checked only for a showtime window. The two simpler shapes are also
 * exported for use alone.
 */
import {
  ItemDeliveryMethod,
  ItemDeliveryScheduleType,
} from "../../sales-api/contract/deliveries.ts";
import { validators } from "../../validation/validators.ts";

const { any, isEqualTo, object, oneOf, string } = validators;

export const itemDeliveryMethodSchema = oneOf(ItemDeliveryMethod);

export const immediateScheduleSchema = object({
  type: isEqualTo(ItemDeliveryScheduleType.Immediate),
});

export const onRequestScheduleSchema = object({
  type: isEqualTo(ItemDeliveryScheduleType.OnRequest),
});

export const deliveryScheduleSchema = any([
  immediateScheduleSchema,
  onRequestScheduleSchema,
  object({
    type: isEqualTo(ItemDeliveryScheduleType.ShowtimeDeliveryWindow),
    showtimeDeliveryWindowId: string(),
  }),
]);
