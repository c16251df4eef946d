/*
 * Keeps what the guest has chosen for an order that doesn't exist yet. Each setter built by
 * chooseBeforeOrder refuses if there is an order, then checks the value, and only then merges its
 * one field into the selections, so a rejected call changes nothing.
 */
import { runInAction } from "mobx";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import type { OrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { assertArguments } from "../../validation/assertIds.ts";
import type { SchemaCheck } from "../../validation/checkFor.ts";
import { validators } from "../../validation/validators.ts";
import { getOrder, getOrderSelections } from "./currentOrder.ts";
import { assertOrderNotCreated } from "./orderGuards.ts";

export const bookingModeSchema = validators.oneOf(BookingMode);

/**
 * Checks neither the order nor the values. Fields left out keep what getOrderSelections returns,
 * while one passed as undefined overwrites it.
 */
export const updateOrderSelections = (choices: Partial<OrderSelections>) =>
  runInAction(() => {
    stores.order.data.selections = { ...getOrderSelections(), ...choices };
  });

/** For what can't be changed any more once there is an order. */
const chooseBeforeOrder =
  <Field extends keyof OrderSelections>(task: string, field: Field, check: SchemaCheck) =>
  (value: OrderSelections[Field]) => {
    assertOrderNotCreated(getOrder(), task);
    // The field name is a computed key, so the check is filed under "siteId", for instance, rather
    // than "field".
    assertArguments(task, { [field]: [value, check] });
    updateOrderSelections({ [field]: value });
  };

export const setOrderBookingMode: (bookingMode: BookingMode) => void = chooseBeforeOrder(
  "Cannot set booking mode",
  "bookingMode",
  bookingModeSchema,
);

export const setOrderSiteId = chooseBeforeOrder(
  "Cannot set site ID",
  "siteId",
  validators.nonEmptyString,
);

export const setOrderSiteOrderLocationId = chooseBeforeOrder(
  "Cannot set site order location ID",
  "siteOrderLocationId",
  validators.nonEmptyString,
);
