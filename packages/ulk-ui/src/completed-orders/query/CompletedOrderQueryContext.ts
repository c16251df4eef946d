import type { QueryKey } from "@tanstack/react-query";
import { use } from "react";
import type { CompletedOrderData, CompletedOrderState } from "ulk-domain/order/completion";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { QueryStatus } from "../../frame/queries/queryStatus.ts";

export interface CompletedOrderQueryContextValue extends CompletedOrderData {
  state: CompletedOrderState;
  query: {
    /** For loading the order again after a change: see `reloadChangedOrder`. */
    queryKey: QueryKey;
    status: QueryStatus;
    refetch: () => Promise<unknown>;
    /** For a guest whose order can't be loaded. */
    failedText: { title: string; message: string };
  };
}

export const CompletedOrderQueryContext = createComponentContext<CompletedOrderQueryContextValue>();

/** The loaded order; an empty record outside of `CompletedOrderContext`. */
export const useCompletedOrderQueryContext = () => use(CompletedOrderQueryContext);
