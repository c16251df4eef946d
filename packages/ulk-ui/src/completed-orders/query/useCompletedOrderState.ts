import { use, useEffect, useState } from "react";
import { computeCompletedOrderState } from "ulk-domain/order/completion";
import type { CompletedOrderData, CompletedOrderState } from "ulk-domain/order/completion";
import { isDeepEqual } from "ulk-domain/records";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";

interface ComputedState {
  data?: CompletedOrderData;
  state?: CompletedOrderState;
}

const compute = (data: CompletedOrderData | undefined): ComputedState => ({
  data,
  state: data && computeCompletedOrderState(data),
});

/**
 * What the order is worth now. It is computed every second, as a ticket passes from one status to the
 * next by itself, but stays the same object until something has changed.
 */
export const useCompletedOrderState = (data: CompletedOrderData | undefined) => {
  const isPageVisible = use(PageVisibilityContext);
  const [computed, setComputed] = useState(() => compute(data));
  const current = computed.data === data ? computed : compute(data);
  if (current !== computed) setComputed(current);

  const isTicking = isPageVisible && current.state?.orderStatus === "active";
  useEffect(() => {
    if (!isTicking) return undefined;
    const tick = () =>
      setComputed((previous) => {
        const next = compute(previous.data);
        return isDeepEqual(previous.state, next.state) ? previous : next;
      });
    // The page may have been below others for hours.
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isTicking]);
  return current.state;
};
