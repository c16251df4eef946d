import { runInAction } from "mobx";
import type { WebPaymentMethodType } from "../../sales-api/contract/payments.ts";
import { stores } from "../../stores/stores.ts";

/** Of the order in progress: the server may have a payment of these types, even if its response was lost. */
export const getStartedPaymentTypes = () => stores.order.data.startedPaymentTypes ?? [];

/** To be called before the payment is created. */
export const addStartedPaymentType = (type: WebPaymentMethodType) =>
  runInAction(() => {
    stores.order.data.startedPaymentTypes = [...new Set([...getStartedPaymentTypes(), type])];
  });
