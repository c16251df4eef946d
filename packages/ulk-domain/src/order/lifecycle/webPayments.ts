import { runInAction } from "mobx";
import { PaymentStatus } from "../../sales-api/contract/payments.ts";
import type { WebPaymentStatuses } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";

export const getWebPaymentStatuses = () => stores.order.data.webPaymentStatuses;

/** Keeps the statuses of types that aren't given. */
export const setWebPaymentStatuses = (changes: WebPaymentStatuses) =>
  runInAction(() => {
    stores.order.data.webPaymentStatuses = { ...getWebPaymentStatuses(), ...changes };
  });

/** Whether a payment may still succeed: until it is decided, the order is neither cancelled nor paid again. */
export const isPaymentUndecided = () =>
  Object.values(getWebPaymentStatuses()).includes(PaymentStatus.Pending);
