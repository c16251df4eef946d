import { runInAction } from "mobx";
import { createUuid } from "../../records/createUuid.ts";
import { stores } from "../../stores/stores.ts";

/**
 * Everything that can run on an order; each name belongs to one action. What neither changes the order nor
 * its payments, nor finds out about a payment, has no name: the guest needn't wait for it.
 */
export type InProgressActionName =
  | "create-standard-order"
  | "create-subscription-order"
  | "create-child-order"
  | "reload-in-progress-order"
  | "set-order-customer"
  | "save-order-showtime-selections"
  | "save-order-items"
  | "save-order-tip"
  | "remove-order-tip"
  | "add-order-voucher"
  | "remove-order-voucher"
  | "add-member-ticket-redemption-card-for-order-showtime"
  | "add-third-party-member-card-for-order-showtime"
  | "add-order-gift-card-payment"
  | "set-order-member-balance-payment"
  | "remove-order-payment"
  | "prepare-order-payment"
  | "create-order-redirect-payment"
  | "load-current-order-redirect-payment"
  | "load-current-order-embedded-payment"
  | "complete-order"
  | "expire-order"
  | "handle-order-completion"
  | "load-order-completion"
  | "navigate-to-redirect-url"
  | "embedded-payment-processing"
  | "initialise-payment-connector";

/** Registers an action as running, until it is released or its order is abandoned. */
export const startInProgressAction = (name: InProgressActionName) => {
  const id = createUuid();
  const { inProgressActions } = stores.orderTemporary.data;
  runInAction(() => inProgressActions.set(id, name));
  return {
    isRunning: () => stores.orderTemporary.data.inProgressActions.has(id),
    release: () => {
      runInAction(() => stores.orderTemporary.data.inProgressActions.delete(id));
    },
  };
};

/** Returns the function that ends the action. */
export const registerInProgressAction = (name: InProgressActionName) =>
  startInProgressAction(name).release;

/** Registers an action that consists of several, until all are done or one has failed. */
export const runInProgress = async <Result>(
  name: InProgressActionName,
  run: () => Promise<Result>,
) => {
  const { release } = startInProgressAction(name);
  try {
    return await run();
  } finally {
    release();
  }
};

export const isActionRunning = (...names: readonly InProgressActionName[]) =>
  [...stores.orderTemporary.data.inProgressActions.values()].some((name) =>
    names.includes(name as InProgressActionName),
  );

/** While it is true, the controls of the order are disabled; those of an action itself ignore it. */
export const isOrderActionInProgress = (...ignored: readonly InProgressActionName[]) =>
  [...stores.orderTemporary.data.inProgressActions.values()].some(
    (name) => !ignored.includes(name as InProgressActionName),
  );
