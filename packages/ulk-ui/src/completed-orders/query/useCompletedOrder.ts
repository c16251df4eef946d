import { useQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/completion";
import { useUnchanged } from "../../frame/hooks/useUnchanged.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery } from "./completedOrderQuery.ts";
import { isStoredCopy } from "./showStoredCompletedOrder.ts";
import { useCompletedOrderState } from "./useCompletedOrderState.ts";

/** Loads a completed order and follows it as long as it can change by itself. */
export const useCompletedOrder = (identifiers: CompletedOrderIdentifiers) => {
  const [isFollowed, setIsFollowed] = useState(true);
  const options = completedOrderQuery(identifiers, isFollowed);
  const query = useQuery(options, queryClient);
  const state = useCompletedOrderState(query.data);

  // The phone's copy may say that the order is over or unpaid, when the server knows better.
  const canChange = !state || state.orderStatus === "active" || isStoredCopy(query);
  useEffect(() => setIsFollowed(canChange), [canChange]);
  return { query, queryKey: useUnchanged(options.queryKey), state };
};
