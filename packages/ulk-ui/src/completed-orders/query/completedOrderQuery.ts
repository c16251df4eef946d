import { queryOptions } from "@tanstack/react-query";
import { HttpError } from "ulk-domain/http";
import { fetchCompletedOrder, selectCompletedOrderData } from "ulk-domain/order/completion";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/completion";

const maximumRetries = 4;

/** In milliseconds. */
const freshDuration = 5 * 60_000;

export const shouldRetryCompletedOrder = (failureCount: number, error: Error) =>
  failureCount < maximumRetries && (error instanceof HttpError ? error.isTransient : true);

/** Loads a completed order with all that belongs to it, each time a component begins to use it. */
export const completedOrderQuery = (
  { orderId, journeyReference }: CompletedOrderIdentifiers,
  enabled = true,
) =>
  queryOptions({
    queryKey: ["completedOrder", { orderId, journeyReference }],
    queryFn: () => fetchCompletedOrder({ orderId, journeyReference }),
    select: selectCompletedOrderData,
    retry: shouldRetryCompletedOrder,
    staleTime: freshDuration,
    refetchOnMount: "always",
    enabled,
    // Otherwise each drawing would get a new object.
    notifyOnChangeProps: ["data", "status", "fetchStatus"],
  });
