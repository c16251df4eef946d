/*
 * Keeps the status of the embedded payment in the order store, where it can be read, changed and
 * tested for being in progress.
 */
import { runInAction } from "mobx";
import { OrderEmbeddedPaymentStatus } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";

export const getOrderEmbeddedPaymentStatus = () => stores.order.data.orderEmbeddedPaymentStatus;

/**
 * Any status that isn't listed here counts as not in progress.
 */
const statusesInProgress: readonly OrderEmbeddedPaymentStatus[] = [
  OrderEmbeddedPaymentStatus.Created,
  OrderEmbeddedPaymentStatus.Started,
];

export const isEmbeddedPaymentInProgress = () =>
  statusesInProgress.includes(getOrderEmbeddedPaymentStatus());

export const setEmbeddedPaymentStatus = (status: OrderEmbeddedPaymentStatus) =>
  runInAction(() => {
    stores.order.data.orderEmbeddedPaymentStatus = status;
  });
