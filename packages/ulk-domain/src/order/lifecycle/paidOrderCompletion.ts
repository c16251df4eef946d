import { poll } from "../../http/poll.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

// In milliseconds
/** For a server that has the payment, but hasn't begun to complete the order. */
const beginTimeout = 10_000;
/** Longer than a single call waits for the decision. */
const decisionTimeout = 150_000;

/** To be called once the payment has succeeded. Undefined if the server doesn't even begin to complete the order. */
export const loadPaidOrderCompletion = async (orderId: string) => {
  const load = () => ulkapiClient.instance.v1.orders.completion.get(orderId);
  const limits = {
    predicate: Boolean,
    exponentialWaitTime: true,
    cumulativeRequestsTimeoutInMilliseconds: beginTimeout,
  };
  // The last attempt throws the actual error.
  return poll(load, limits, decisionTimeout).catch(load);
};
