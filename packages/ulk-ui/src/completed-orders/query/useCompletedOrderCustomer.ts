/*
 * Loads the customer of an order through the shared query client and logs a failure. Callers get
 * the whole query, and so handle loading and errors themselves.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { logger } from "ulk-domain/logger";
import { fetchCompletedOrderCustomer } from "ulk-domain/order/contents";
import { queryClient } from "../../frame/queries/queryClient.ts";

/** In milliseconds. */
const freshDuration = 60 * 60_000;

/** Who gets the parcels of an order. */
export const useCompletedOrderCustomer = (orderId: string, enabled: boolean) => {
  // While enabled is false nothing is requested, and data already in the cache is still returned.
  const query = useQuery(
    {
      queryKey: ["completedOrderCustomer", orderId],
      queryFn: () => fetchCompletedOrderCustomer(orderId),
      staleTime: freshDuration,
      enabled,
    },
    queryClient,
  );
  const { error } = query;
  // In an effect, so that a failure is logged once for its error object and not on each render.
  useEffect(() => {
    if (error) logger.error("Failed to load completed order customer details", error);
  }, [error]);
  return query;
};
