import { HttpError } from "../../http/HttpError.ts";
import { poll } from "../../http/poll.ts";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import { UlkapiError } from "../../sales-api/contract/errors/apiErrorFamily.ts";
import { fetchCompletedOrder } from "./completedOrders.ts";

/** Nobody knows whether a completed order was changed. */
export class UnknownChangeError extends Error {
  override readonly name = "UnknownChangeError";
}

const isRefusal = (failure: unknown) =>
  failure instanceof UlkapiError || (failure instanceof HttpError && failure.isRefusal);

/** In milliseconds, for a short gap in the network. */
const retryTimeout = 3000;

/** In milliseconds, of two attempts: the guest waits for the outcome. */
const answerTimeout = 7500;

/**
 * Runs a change of a completed order. If its response gets lost, the order itself shows whether the change was made,
 * and is returned instead.
 */
export const changeCompletedOrder = async <Result>(
  orderId: string,
  change: () => Promise<Result>,
  isMade: (record: CompletedOrderRecord) => boolean,
): Promise<Result | CompletedOrderRecord> => {
  try {
    return await change();
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const record = await poll(
      () => fetchCompletedOrder({ orderId }),
      {
        predicate: () => true,
        exponentialWaitTime: true,
        cumulativeRequestsTimeoutInMilliseconds: retryTimeout,
      },
      answerTimeout,
      new UnknownChangeError("The responses to a change and to loading its order were lost."),
    );
    if (!isMade(record)) throw failure;
    return record;
  }
};
