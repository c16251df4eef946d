/*
 * Creates the three kinds of order through one helper, which passes the request to runOrderAction
 * together with what to do with its response: store it, or cancel the order if it is no longer
 * wanted. Standard and child orders then get their customer, and their action stays registered
 * until that is done as well.
 */
import type { Order, OrderResponse } from "../../sales-api/contract/orders.ts";
import { followTimeOfResponse, now } from "../../records/now.ts";
import type { BookingMode } from "../../sales-api/contract/shared.ts";
import type { SubscriptionAction } from "../../sales-api/contract/subscriptions.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createTemporaryOrderState } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";
import { assertArguments } from "../../validation/assertIds.ts";
import { validators } from "../../validation/validators.ts";
import { cancelOrderById } from "./cancelOrderById.ts";
import { getOrder, getOrderSelections } from "./currentOrder.ts";
import { runInProgress } from "./inProgressActions.ts";
import type { InProgressActionName } from "./inProgressActions.ts";
import { bookingModeSchema } from "./orderChoices.ts";
import { setCustomerOfNewOrder } from "./orderCustomer.ts";
import { assertOrderNotCreated } from "./orderGuards.ts";
import { runOrderAction } from "./runOrderAction.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

const { nonEmptyString, optional } = validators;

/**
 * What differs between the kinds is passed in: the guard, which gets the current order and throws
 * to refuse, and the request itself.
 */
const createOrder = async (
  name: InProgressActionName,
  task: string,
  guard: (order: Readonly<Order> | undefined, task: string) => void,
  call: () => Promise<OrderResponse>,
) => {
  const { order } = await runOrderAction({
    name,
    task,
    guard,
    call: async () => {
      // Read before the request, because the server's createdAt is compared with the moments on
      // both sides of it. Read later, the waiting time would be lost.
      const sentAt = now();
      const response = await call();
      followTimeOfResponse(Date.parse(response.order.createdAt), sentAt, now());
      return response;
    },
    store: (response) => {
      storeOrderAnswer(response);
      // A payment of the previous order must not count for this one.
      stores.orderTemporary.data.payments = createTemporaryOrderState().payments;
    },
    // The guest left before the order was created: nobody else would free its seats.
    discard: (response) => void cancelOrderById(response.order.id),
  });
  return order;
};

interface StandardOrderOptions {
  siteId: string;
  siteOrderLocationId?: string;
  bookingMode?: BookingMode;
}

/** To be called when the guest first continues from seats, tickets or food. */
export const createStandardOrder = async (options: StandardOrderOptions) => {
  const task = "Cannot create standard order";
  const { siteId, siteOrderLocationId, bookingMode } = options;
  // Comes before the arguments and the registration, so a second call fails at once. The same
  // guard is passed on to createOrder, since two quick calls can both get past this one.
  assertOrderNotCreated(getOrder(), task);
  // The location and the booking mode may be left out, but what is given has to be valid.
  assertArguments(
    task,
    {
      siteId: [siteId, nonEmptyString],
      siteOrderLocationId: [siteOrderLocationId, optional(nonEmptyString)],
      bookingMode: [bookingMode, optional(bookingModeSchema)],
    },
    "createStandardOrder ",
  );
  const name = "create-standard-order";
  // Spans both steps, so the controls aren't enabled between the order and its customer. It is
  // released on failure too.
  return runInProgress(name, async () => {
    // Without a bookingMode, the one in the guest's selections is sent.
    const order = await createOrder(name, task, assertOrderNotCreated, () =>
      ulkapiClient.instance.v1.orders.create.standard({
        siteId,
        siteOrderLocationId,
        bookingMode: bookingMode ?? getOrderSelections().bookingMode,
      }),
    );
    await setCustomerOfNewOrder();
    return order;
  });
};

/**
 * Sets no customer, so it is a single step and needs no action around it.
 */
export const createSubscriptionOrder = (action: SubscriptionAction) =>
  createOrder(
    "create-subscription-order",
    "Cannot create subscription order",
    assertOrderNotCreated,
    () => ulkapiClient.instance.v1.orders.create.subscription({ action }),
  );

/** Creates an order that adds food to a completed one. */
export const createChildOrder = (parentOrderId: string) => {
  const name = "create-child-order";
  return runInProgress(name, async () => {
    // This guard lets everything pass: an order in the store doesn't stop a child order from being
    // created.
    const order = await createOrder(
      name,
      "Cannot create child order",
      () => undefined,
      () => ulkapiClient.instance.v1.orders.create.child(parentOrderId),
    );
    await setCustomerOfNewOrder();
    return order;
  });
};
