import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";
import { untilLinkOpened } from "./pollingConfigurations.ts";

export const trackingEvents = ({ get, put }: Transport) => ({
  /** Waits until the guest has opened the link of a completed order; a minute by default. */
  getCompletedOrderLinkOpened: (
    orderId: string,
    waitTimeInMilliseconds: number,
    timeoutInMilliseconds?: number,
  ) =>
    get<void>(path`tracking-events/completed-order-link-opened/${orderId}`, {
      pollingConfiguration: untilLinkOpened(waitTimeInMilliseconds, timeoutInMilliseconds),
      ...(timeoutInMilliseconds && { requestTimeoutInMilliseconds: timeoutInMilliseconds }),
    }),
  setCompletedOrderLinkOpened: (orderId: string) =>
    put(path`tracking-events/completed-order-link-opened/${orderId}`),
});
