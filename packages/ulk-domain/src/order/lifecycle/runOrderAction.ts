import { runInAction } from "mobx";
import { OrderError } from "../../errors/OrderError.ts";
import type { OrderErrorCode } from "../../errors/OrderError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";
import { HttpError } from "../../http/HttpError.ts";
import { HttpStatusCode } from "../../http/HttpStatusCode.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { OrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { startInProgressAction } from "./inProgressActions.ts";
import type { InProgressActionName } from "./inProgressActions.ts";
import { assertOrderCreated } from "./orderGuards.ts";
import { refetchOrder } from "./refetchOrder.ts";

interface OrderAction<Guarded, Answer> {
  name: InProgressActionName;
  /** Begins every message of the action: "Cannot save showtime". */
  task: string;
  guard: (order: Readonly<Order> | undefined, task: string) => Guarded;
  /** Fails for what can't be sent. */
  check?: () => void;
  call: (order: Guarded) => Promise<Answer>;
  /** What the codes of the call mean to the app. Any other becomes the unknown error. */
  errorCodes?: Readonly<Record<number, OrderErrorCode | undefined>>;
  /**
   * Puts right what a refusal has shown to be out of date, before the action fails: with this error,
   * or with another one that it gives.
   */
  repair?: (error: unknown) => Promise<unknown> | void;
  /** Puts the answer into the stores, in one change with the choices below. */
  store: (answer: Answer) => void;
  /** The choices that the answer replaces, unless the guest has made them anew meanwhile. */
  saved?: readonly Exclude<keyof OrderSelections, "bookingMode" | "termsAndConditionsState">[];
  /** Undoes on the server what came too late. */
  discard?: (answer: Answer) => void;
}

/** Whether the server may have done all the same what has failed here. */
const isAnswerLost = (failure: unknown) =>
  !(failure instanceof HttpError) ||
  failure.statusCode >= 500 ||
  // This is also what a second try to remove something is told.
  failure.statusCode === HttpStatusCode.NotFound;

/**
 * Runs an action on the order in progress. While it runs the order's controls are disabled. When the
 * order is no longer the current one afterwards, the action fails, whatever the server answers, and
 * stores nothing.
 */
export const runOrderAction = async <Guarded, Answer>(action: OrderAction<Guarded, Answer>) => {
  const { name, task, guard, call, errorCodes = {}, repair, saved = [] } = action;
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
  try {
    const answer = await call(order);
    if (!isCurrent()) action.discard?.(answer);
    assertCurrent();
    const hasOtherAnswer = data.order !== current;
    runInAction(() => {
      action.store(answer);
      const replaced = saved.filter((field) => data.selections[field] === sent[field]);
      const cleared = Object.fromEntries(replaced.map((field) => [field, undefined]));
      if (replaced.length > 0) data.selections = { ...data.selections, ...cleared };
    });
    // Two answers may come in another order than the server gave them: the last one may be the older,
    // and what the guest chooses next must not build on it.
    if (current && hasOtherAnswer) {
      await refetchOrder(current);
      assertCurrent();
    }
    return answer;
  } catch (failure) {
    assertCurrent();
    const error = translateApiError(failure, OrderError, errorCodes);
    if (current && error === failure && isAnswerLost(failure)) void refetchOrder(current);
    throw (await repair?.(error)) ?? error;
  } finally {
    release();
  }
};
