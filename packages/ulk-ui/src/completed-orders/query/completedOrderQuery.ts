import { hashKey, queryOptions } from "@tanstack/react-query";
import type { QueryKey } from "@tanstack/react-query";
import { HttpError } from "ulk-domain/http";
import {
  computeCompletedOrderState,
  isActiveOrUnpaidOrderStatus,
  selectCompletedOrderData,
} from "ulk-domain/order/completion";
import { fetchCompletedOrder } from "ulk-domain/order/contents";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/contents";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";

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

/** Throws for a record that can't be shown. */
export const computeRecordState = (record: CompletedOrderRecord) =>
  computeCompletedOrderState(selectCompletedOrderData(record));

/**
 * An order that is over stays so, but the phone's copy may not know better. A reservation may be paid
 * at the cinema.
 */
const canHaveChanged = ({ state: { data, dataUpdatedAt } }: LoadedOrder) =>
  !data ||
  dataUpdatedAt === storedCopyUpdatedAt ||
  isActiveOrUnpaidOrderStatus(computeRecordState(data).orderStatus);

const getQueryKey = (identifiers: CompletedOrderIdentifiers) =>
  ["completedOrder", identifiers] as const;

/**
 * A visit's tickets and the food that was added later are orders of their own, but each is shown with the
 * others: after a change of seats none may still show the old ones.
 */
const updateVisit = ({ order, linkedOrders, relatedData }: CompletedOrderRecord) => {
  const visit = [{ order }, ...(linkedOrders ?? [])];
  for (const one of visit)
    queryClient.setQueryData<CompletedOrderRecord>(
      getQueryKey({ orderId: one.order.id }),
      (known) =>
        known && { ...one, linkedOrders: visit.filter((other) => other !== one), relatedData },
      { updatedAt: storedCopyUpdatedAt },
    );
};

const requestTimes = new Map<string, number>();

/** When the last answer was requested, in milliseconds since 1970, by the phone's clock. */
export const getRequestTime = (queryKey: QueryKey) => requestTimes.get(hashKey(queryKey)) ?? 0;

/** Counts requests and changes: the phone's clock may jump between them. */
let lastStep = 0;

/** With which step the newest record of each visit was requested, or changed. */
const newestSteps = new Map<string, number>();

/** Returns whether nothing newer is known of the visit. */
const isNewest = ({ order }: CompletedOrderRecord, step: number) => {
  const visitId = order.parentOrderId ?? order.id;
  if (step < (newestSteps.get(visitId) ?? 0)) return false;
  newestSteps.set(visitId, step);
  return true;
};

/** An answer that comes after a newer one, or after a change, would bring back the guest's old seats. */
const loadOrder = async (identifiers: CompletedOrderIdentifiers) => {
  const queryKey = getQueryKey(identifiers);
  const step = ++lastStep;
  const requestedAt = Date.now();
  const record = await fetchCompletedOrder(identifiers);
  // An answer that can't be shown counts as a failure: the ticket that is there stays.
  if (queryClient.getQueryData(queryKey)) computeRecordState(record);
  const newer = isNewest(record, step)
    ? undefined
    : queryClient.getQueryData<CompletedOrderRecord>(queryKey);
  if (newer) return newer;
  requestTimes.set(hashKey(queryKey), requestedAt);
  updateVisit(record);
  return record;
};

/** Shows an order as the server has it after a change. */
export const showChangedOrder = (queryKey: QueryKey, record: CompletedOrderRecord) => {
  isNewest(record, ++lastStep);
  updateVisit(record);
  queryClient.setQueryData(queryKey, record);
};

/**
 * Loads an order again that may have changed, also if the guest has left its ticket meanwhile: the phone's copy follows
 * what is loaded, and would stay as it was before a refund.
 */
export const reloadChangedOrder = (queryKey: QueryKey) =>
  void queryClient.invalidateQueries({ queryKey, refetchType: "all" });

/** Loads a completed order with all that belongs to it, each time a component begins to use it. */
export const completedOrderQuery = ({ orderId, journeyReference }: CompletedOrderIdentifiers) =>
  queryOptions({
    queryKey: getQueryKey({ orderId, journeyReference }),
    queryFn: () => loadOrder({ orderId, journeyReference }),
    select: selectCompletedOrderData,
    retry: shouldRetryCompletedOrder,
    staleTime: freshDuration,
    refetchOnMount: "always",
    // However fresh: the family may have changed the seats on another phone.
    refetchOnWindowFocus: (query) => canHaveChanged(query) && "always",
    refetchOnReconnect: canHaveChanged,
    // Otherwise the result would be a new object each time it is read.
    notifyOnChangeProps: ["data", "status", "fetchStatus"],
  });
