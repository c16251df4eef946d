/*
 * Builds the context value of a completed order from an example record, so that a ticket can be
 * drawn without a request. The showtimes go into the shared query cache, the state is computed
 * from the selected data, and the children read the result from the context.
 */
import { useState } from "react";
import type { ReactNode } from "react";
import { computeCompletedOrderState, selectCompletedOrderData } from "ulk-domain/order/completion";
import { queryClient } from "../frame/queries/queryClient.ts";
import { createExampleRecord } from "./exampleRecord.ts";
import type { ExampleRecordFields } from "./exampleRecord.ts";
import { CompletedOrderQueryContext } from "./query/CompletedOrderQueryContext.ts";
import type { CompletedOrderQueryContextValue } from "./query/CompletedOrderQueryContext.ts";
import { WexelCompletedOrderComponent } from "./root/CompletedOrder.tsx";
import { showtimeDetailsQuery } from "./swap-seats/useShowtimeDetails.ts";

interface ExampleTicketProps extends ExampleRecordFields {
  /**
   * Replaces single fields of the query below, such as its status; the others keep their defaults.
   */
  query?: Partial<CompletedOrderQueryContextValue["query"]>;
  /** By default the ticket with its usual settings. */
  children?: ReactNode;
}

/** A ticket for the component page and for tests, without a server. */
export const ExampleTicket = ({ query, children, ...fields }: ExampleTicketProps) => {
  // Built on mount only, so fields or a query that change later don't reach the ticket. Give it a
  // new key for that.
  const [value] = useState((): CompletedOrderQueryContextValue => {
    const record = createExampleRecord(fields);
    // Stored under the key of the showtime query before the children are drawn, so they find the
    // details in the cache.
    for (const showtime of record.relatedData.showtimes)
      queryClient.setQueryData(showtimeDetailsQuery(showtime.id).queryKey, showtime);
    const data = selectCompletedOrderData(record);
    return {
      ...data,
      state: computeCompletedOrderState(data),
      query: {
        queryKey: [],
        status: "idle",
        // Reloading does nothing unless the query prop brings its own function.
        refetch: async () => {},
        failedText: { title: "Not loaded", message: "Try again" },
        ...query,
      },
    };
  });
  return (
    <CompletedOrderQueryContext value={value}>
      {children ?? <WexelCompletedOrderComponent />}
    </CompletedOrderQueryContext>
  );
};
