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
import { getWebPaymentStatuses, setWebPaymentStatuses } from "../lifecycle/webPayments.ts";
import { assertOrderReady } from "./assertOrderReady.ts";
import { assertPaymentArgument, redirectPaymentRequestSchema } from "./paymentSchemas.ts";

/** A payment on the web extends the order's time. */
export const updateOrderExpiryFromPayment = ({
  updatedOrderExpiresAt,
}: Pick<RedirectPayment, "updatedOrderExpiresAt">) => {
  const order = getOrder();
  if (!order) throw new Error("Cannot handle order payment created without an in-progress order.");
  runInAction(() => (stores.order.data.order = { ...order, expiresAt: updatedOrderExpiresAt }));
};

/** The payment on a provider's page, if there is one; undefined until loaded. */
export const getCurrentRedirectPayment = () =>
  getLastPayload(stores.orderTemporary.data.payments.currentRedirectPayment);

/** Makes the next load send a request. */
export const clearCurrentRedirectPayment = () =>
  runInAction(() => {
    stores.orderTemporary.data.payments.currentRedirectPayment = createNotLoaded();
  });

/** Starts a payment on a provider's page. The response has the URL to send the guest to. */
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
      await assertOrderReady(order, task);
      return ulkapiClient.instance.v1.orders.payments.redirect.create(order.id, {
        ...request,
        languageTag: request.languageTag ?? getLanguageTag(),
      });
    },
    store: (payment) => {
      updateOrderExpiryFromPayment(payment);
      // An earlier one may still succeed.
      setWebPaymentStatuses({ Redirect: getWebPaymentStatuses().Redirect ?? payment.status });
      // The status of an earlier payment doesn't apply to this one.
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
  if (!getWebPaymentStatuses().Redirect) return undefined;
  return runInProgress("load-current-order-redirect-payment", () =>
    loadWithCache({
      api: () => ulkapiClient.instance.v1.orders.payments.redirect.getCurrent(id, poll),
      state: stores.orderTemporary.data.payments.currentRedirectPayment,
      cacheDuration: getCacheDuration("orders"),
      // Polling ignores a cached payment that wasn't decided: the guest may have paid since.
      reloadCachedData: poll && !decidedStatuses.includes(getCurrentRedirectPayment()?.status),
    }),
  );
};
