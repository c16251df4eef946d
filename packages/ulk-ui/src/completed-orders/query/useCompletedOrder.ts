import { useQuery } from "@tanstack/react-query";
import { use } from "react";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/completion";
import { useUnchanged } from "../../frame/hooks/useUnchanged.ts";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery } from "./completedOrderQuery.ts";
import { useCompletedOrderState } from "./useCompletedOrderState.ts";

/** Loads a completed order, and follows it as long as it can change by itself. */
export const useCompletedOrder = (identifiers: CompletedOrderIdentifiers) => {
  const options = completedOrderQuery(identifiers);
  const isPageVisible = use(PageVisibilityContext);
  const query = useQuery(
    isPageVisible
      ? options
      : { ...options, refetchOnWindowFocus: false, refetchOnReconnect: false },
    queryClient,
  );
  const state = useCompletedOrderState(query.data);
  return { query, queryKey: useUnchanged(options.queryKey), state };
};
