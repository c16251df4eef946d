import { runInAction } from "mobx";
import { getLanguageTag } from "../../language/languageTag.ts";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import type { RedirectPayment, WebPaymentRequest } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createNotLoaded, getLastPayload } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { assertOrderUnchanged } from "./assertOrderUnchanged.ts";
import { assertPaymentArgument, redirectPaymentRequestSchema } from "./paymentSchemas.ts";

/** A payment on the web gives the guest more time. */
export const updateOrderExpiryFromPayment = ({
  updatedOrderExpiresAt,
}: Pick<RedirectPayment, "updatedOrderExpiresAt">) => {
  const order = getOrder();
  if (!order) throw new Error("Cannot handle order payment created without an in-progress order.");
  runInAction(() => (stores.order.data.order = { ...order, expiresAt: updatedOrderExpiresAt }));
};

/** The payment on a provider's page, if there is one; nothing until it is loaded. */
export const getCurrentRedirectPayment = () =>
  getLastPayload(stores.orderTemporary.data.payments.currentRedirectPayment);

/** Has the next load ask the server. */
export const clearCurrentRedirectPayment = () =>
  runInAction(() => {
    stores.orderTemporary.data.payments.currentRedirectPayment = createNotLoaded();
  });

/** Begins a payment on a provider's page. The answer tells where to send the guest. */
export const createRedirectPayment = (
  request: WebPaymentRequest & { redirectReturnUrl: string },
) => {
  const task = "Cannot create redirect payment";
  return runOrderAction({
    name: "create-order-redirect-payment",
    task,
    guard: assertOrderCreated,
    check: () =>
      assertPaymentArgument(
        request,
        redirectPaymentRequestSchema,
        "OrderRedirectPaymentCreate",
        `${task}. Details provided are invalid.`,
      ),
    call: async (order) => {
      await assertOrderUnchanged(order, task);
      return ulkapiClient.instance.v1.orders.payments.redirect.create(order.id, {
        ...request,
        languageTag: request.languageTag ?? getLanguageTag(),
      });
    },
    store: (payment) => {
      updateOrderExpiryFromPayment(payment);
      // What is known of an earlier payment says nothing about this one.
      clearCurrentRedirectPayment();
    },
  });
};

const decidedStatuses: readonly (PaymentStatus | undefined)[] = [
  PaymentStatus.Declined,
  PaymentStatus.Completed,
];

/** With `poll` it waits until the payment is decided. Undefined if there is none. */
export const loadCurrentRedirectPayment = async (poll = false) => {
  const { id } = assertOrderCreated(getOrder(), "Cannot load current redirect payment");
  return runInProgress("load-current-order-redirect-payment", () =>
    loadWithCache({
      api: () => ulkapiClient.instance.v1.orders.payments.redirect.getCurrent(id, poll),
      state: stores.orderTemporary.data.payments.currentRedirectPayment,
      cacheDuration: getCacheDuration("orders"),
      // Who waits for the end isn't told how it was before: the guest may have paid since.
      reloadCachedData: poll && !decidedStatuses.includes(getCurrentRedirectPayment()?.status),
    }),
  );
};
