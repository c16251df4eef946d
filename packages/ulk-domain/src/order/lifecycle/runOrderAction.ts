import { runInAction } from "mobx";
import { OrderError } from "../../errors/OrderError.ts";
import type { OrderErrorCode } from "../../errors/OrderError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { confirmChange, isResponseLost } from "../../sales-api/confirmChange.ts";
import type { Order, OrderResponse } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import type { OrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { startInProgressAction } from "./inProgressActions.ts";
import type { InProgressActionName } from "./inProgressActions.ts";
import { assertOrderCreated } from "./orderGuards.ts";
import { refetchOrder } from "./refetchOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

interface OrderAction<Guarded, Result> {
  name: InProgressActionName;
  /** Begins every message of the action: "Cannot save showtime". */
  task: string;
  guard: (order: Readonly<Order> | undefined, task: string) => Guarded;
  /** Throws for arguments that can't be sent. */
  check?: () => void;
  /** Fails if the order isn't ready for the request. */
  prepare?: (order: Guarded) => Promise<unknown>;
  call: (order: Guarded, captchaResponse?: string) => Promise<Result>;
  /**
   * For a request sent with `countsOnce`: takes the result from the server's order, or returns undefined if that
   * lacks it. Then no change that was made is reported as failed because its response was lost.
   */
  findResult?: (
    response: OrderResponse,
    before: Readonly<Order>,
  ) => Result | undefined | Promise<Result | undefined>;
  /** It counts once, so the request isn't sent again. */
  captchaResponse?: string;
  /** The app's code for each code of the sales API. Any other becomes the unknown error. */
  errorCodes?: Readonly<Record<number, OrderErrorCode | undefined>>;
  /** Updates what else a refusal has shown to be outdated, or throws an error that says more. */
  repair?: (refusal: unknown) => unknown;
  /** Stores the response, in one change with the selections below. */
  store: (result: Result) => void;
  /** The selections that the response replaces, unless the guest has changed them meanwhile. */
  saved?: readonly Exclude<keyof OrderSelections, "bookingMode" | "termsAndConditionsState">[];
  /** Undoes on the server what was done too late. */
  discard?: (result: Result) => void;
}

/**
 * Runs an action on the order in progress. While it runs, the order's controls are disabled. If the
 * order is no longer the current one afterwards, the action fails, whatever the response, and
 * stores nothing.
 */
export const runOrderAction = async <Guarded, Result>(action: OrderAction<Guarded, Result>) => {
  const { name, task, guard, call, errorCodes = {}, saved = [] } = action;
  const { data } = stores.order;
  const current = data.order;
  const order = guard(current, task);
  action.check?.();

  const sent = data.selections;
  const { isRunning, release } = startInProgressAction(name);
  const isCurrent = () => isRunning() && data.order?.id === current?.id;
  const assertCurrent = () => {
    if (!isCurrent()) assertOrderCreated(undefined, task);
  };
  /** The server's order in which a change was found whose response was lost. */
  let proof: OrderResponse | undefined;
  const send = async () => {
    const before = data.order;
    const { findResult, captchaResponse } = action;
    if (!findResult || !before) return call(order, captchaResponse);
    return confirmChange({
      send: (captcha) => call(order, captcha),
      findProof: async () => {
        const response = await ulkapiClient.instance.v1.orders.getById(before.id);
        const found = await findResult(response, before);
        if (found !== undefined) proof = response;
        return found;
      },
      captchaResponse,
      isResponseLost: (failure) => isCurrent() && isResponseLost(failure),
    });
  };
  try {
    await action.prepare?.(order);
    const result = await send();
    if (!isCurrent()) action.discard?.(result);
    assertCurrent();
    const hasOtherResponse = data.order !== current;
    runInAction(() => {
      action.store(result);
      // The order may have changed in other ways, too.
      if (proof && !hasOtherResponse) storeOrderAnswer(proof);
      const replaced = saved.filter((field) => data.selections[field] === sent[field]);
      const cleared = Object.fromEntries(replaced.map((field) => [field, undefined]));
      if (replaced.length > 0) data.selections = { ...data.selections, ...cleared };
    });
    // Responses may arrive in another order than they were sent: the last one may be outdated, and
    // the guest's next change must not build on it.
    if (current && hasOtherResponse) {
      await refetchOrder(current);
      assertCurrent();
    }
    return result;
  } catch (failure) {
    assertCurrent();
    // The server refuses to add a voucher twice, for instance, which the app doesn't know of if it was closed meanwhile.
    const reloaded = current && refetchOrder(current);
    if (!isResponseLost(failure)) {
      await reloaded;
      assertCurrent();
      await action.repair?.(failure);
    }
    throw translateApiError(failure, OrderError, errorCodes);
  } finally {
    release();
  }
};
