import { queryOptions } from "@tanstack/react-query";
import { HttpError } from "ulk-domain/http";
import {
  computeCompletedOrderState,
  fetchCompletedOrder,
  isActiveOrUnpaidOrderStatus,
  selectCompletedOrderData,
} from "ulk-domain/order/completion";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";

const maximumRetries = 4;

/** In milliseconds. */
const freshDuration = 5 * 60_000;

/** Older than any response, so that the server's one is loaded as soon as there is a network. */
export const storedCopyUpdatedAt = 1;

export const shouldRetryCompletedOrder = (failureCount: number, error: Error) =>
  failureCount < maximumRetries && (error instanceof HttpError ? error.isTransient : true);

interface LoadedOrder {
  state: { data?: CompletedOrderRecord; dataUpdatedAt: number };
}

/**
 * An order that is over stays so, but the phone's copy may not know better. A reservation may be paid
 * at the cinema.
 */
const canHaveChanged = ({ state: { data, dataUpdatedAt } }: LoadedOrder) =>
  !data ||
  dataUpdatedAt === storedCopyUpdatedAt ||
  isActiveOrUnpaidOrderStatus(
    computeCompletedOrderState(selectCompletedOrderData(data)).orderStatus,
  );

/** Loads a completed order with all that belongs to it, each time a component begins to use it. */
export const completedOrderQuery = ({ orderId, journeyReference }: CompletedOrderIdentifiers) =>
  queryOptions({
    queryKey: ["completedOrder", { orderId, journeyReference }],
    queryFn: () => fetchCompletedOrder({ orderId, journeyReference }),
    select: selectCompletedOrderData,
    retry: shouldRetryCompletedOrder,
    staleTime: freshDuration,
    refetchOnMount: "always",
    refetchOnWindowFocus: canHaveChanged,
    refetchOnReconnect: canHaveChanged,
    // Otherwise the result would be a new object each time it is read.
    notifyOnChangeProps: ["data", "status", "fetchStatus"],
  });
