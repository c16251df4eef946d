import { queryOptions, useQuery } from "@tanstack/react-query";
import { loadShowtime } from "ulk-domain/browsing";
import { useIsPainted } from "../../frame/hooks/useIsPainted.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { shouldRetryCompletedOrder } from "../query/completedOrderQuery.ts";

/** In milliseconds. */
const freshDuration = 30 * 60_000;

export const showtimeDetailsQuery = (showtimeId: string) =>
  queryOptions({
    queryKey: ["showtime", showtimeId],
    queryFn: () => loadShowtime(showtimeId),
    staleTime: freshDuration,
    retry: shouldRetryCompletedOrder,
  });

/**
 * What the ticket's copy of a showtime may not know: whether there are free seats left. It is loaded once
 * the guest sees the ticket.
 */
export const useShowtimeDetails = (showtimeId: string) =>
  useQuery({ ...showtimeDetailsQuery(showtimeId), subscribed: useIsPainted() }, queryClient);
