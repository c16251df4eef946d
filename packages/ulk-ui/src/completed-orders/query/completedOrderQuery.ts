import { queryOptions } from "@tanstack/react-query";
import type { QueryKey } from "@tanstack/react-query";
import { HttpError } from "ulk-domain/http";
import {
  computeCompletedOrderState,
  isActiveOrUnpaidOrderStatus,
  selectCompletedOrderData,
} from "ulk-domain/order/completion";
import { requestCompletedOrder } from "ulk-domain/order/contents";
import type { CompletedOrderIdentifiers, OrderAnswer } from "ulk-domain/order/contents";
import { takeStamp } from "ulk-domain/records";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";

const queryName = "completedOrder";

const maximumRetries = 4;

/** In milliseconds. */
const freshDuration = 5 * 60_000;

export const shouldRetryCompletedOrder = (failureCount: number, error: Error) =>
  failureCount < maximumRetries && (error instanceof HttpError ? error.isTransient : true);

interface LoadedOrder {
  state: { data?: OrderAnswer; status: string };
}

const selectAnswer = ({ record }: OrderAnswer) => selectCompletedOrderData(record);

/** Throws for a record that can't be shown. */
export const computeRecordState = (record: CompletedOrderRecord) =>
  computeCompletedOrderState(selectCompletedOrderData(record));

/**
 * An order that is over stays so, but if the server hasn't answered, the phone's copy may not know better. A
 * reservation may be paid at the cinema.
 */
const canHaveChanged = ({ state: { data, status } }: LoadedOrder) =>
  !data ||
  status === "error" ||
  isActiveOrUnpaidOrderStatus(computeRecordState(data.record).orderStatus);

const listeners = new Set<(answer: OrderAnswer) => void>();

/**
 * Calls the listener with each answer of the server about a completed order, also after a change. Returns a function
 * that removes the listener.
 */
export const watchLoadedCompletedOrders = (listener: (answer: OrderAnswer) => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Shows an answer wherever none is newer: a late one would bring back the guest's old seats. A visit's tickets and the
 * food that was added later are orders of their own, but each is shown with the others.
 */
const showAnswer = (answer: OrderAnswer) => {
  const { order, linkedOrders, relatedData } = answer.record;
  const visit = [{ order }, ...(linkedOrders ?? [])];
  queryClient.setQueriesData<OrderAnswer>({ queryKey: [queryName] }, (known) => {
    const own = visit.find((one) => one.order.id === known?.record.order.id);
    if (!own || !known || known.asOf > answer.asOf) return undefined;
    const others = visit.filter((one) => one !== own);
    return { ...answer, record: { ...own, linkedOrders: others, relatedData } };
  });
  for (const notify of listeners) notify(answer);
};

const loadOrder = async (queryKey: readonly [string, CompletedOrderIdentifiers]) => {
  const answer = await requestCompletedOrder(queryKey[1]);
  // An answer that can't be shown counts as a failure: the ticket that is there stays.
  if (queryClient.getQueryData(queryKey)) computeRecordState(answer.record);
  showAnswer(answer);
  return queryClient.getQueryData<OrderAnswer>(queryKey) ?? answer;
};

/** Shows an order as the server has it after a change. */
export const showChangedOrder = (record: CompletedOrderRecord) =>
  showAnswer({ record, asOf: takeStamp() });

/**
 * Loads an order again that may have changed, also if the guest has left its ticket meanwhile: the phone's copy follows
 * what is loaded, and would stay as it was before a refund.
 */
export const reloadChangedOrder = (queryKey: QueryKey) =>
  void queryClient.invalidateQueries({ queryKey, refetchType: "all" });

/** Loads a completed order with all that belongs to it, each time a component begins to use it. */
export const completedOrderQuery = ({ orderId, journeyReference }: CompletedOrderIdentifiers) =>
  queryOptions({
    queryKey: [queryName, { orderId, journeyReference }] as const,
    queryFn: ({ queryKey }) => loadOrder(queryKey),
    select: selectAnswer,
    retry: shouldRetryCompletedOrder,
    staleTime: freshDuration,
    refetchOnMount: "always",
    // However fresh: the family may have changed the seats on another phone.
    refetchOnWindowFocus: (query) => canHaveChanged(query) && "always",
    refetchOnReconnect: canHaveChanged,
    // Otherwise the result would be a new object each time it is read.
    notifyOnChangeProps: ["data", "status", "fetchStatus"],
  });
