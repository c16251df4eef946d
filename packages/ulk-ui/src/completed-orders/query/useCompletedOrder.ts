/*
 * Joins the query of a completed order with its ticking state. The cache's copy, if any, is drawn
 * first and the server is asked after that; each new result goes through useCompletedOrderState.
 */
import { useQuery } from "@tanstack/react-query";
import { use, useState } from "react";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/contents";
import { useIsPainted } from "../../frame/hooks/useIsPainted.ts";
import { useUnchanged } from "../../frame/hooks/useUnchanged.ts";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery } from "./completedOrderQuery.ts";
import { isCompletedOrderKnown } from "./showStoredCompletedOrder.ts";
import { useCompletedOrderState } from "./useCompletedOrderState.ts";

/** Loads a completed order, and follows it as long as it can change by itself. */
export const useCompletedOrder = (identifiers: CompletedOrderIdentifiers) => {
  const options = completedOrderQuery(identifiers);
  const isPageVisible = use(PageVisibilityContext);
  // Asked only at the first render, as the query itself soon fills the cache. An unknown order has
  // nothing to draw first, so it subscribes at once.
  const [wasUnknown] = useState(() => !isCompletedOrderKnown(identifiers));
  // The guest first sees what the phone has.
  const subscribed = useIsPainted() || wasUnknown;
  // A page that isn't visible leaves out the reloads on focus and reconnect.
  const query = useQuery(
    isPageVisible
      ? { ...options, subscribed }
      : { ...options, subscribed, refetchOnWindowFocus: false, refetchOnReconnect: false },
    queryClient,
  );
  const state = useCompletedOrderState(query.data);
  // completedOrderQuery builds a new key array on each render, hence useUnchanged before it is
  // handed out.
  return { query, queryKey: useUnchanged(options.queryKey), state };
};
