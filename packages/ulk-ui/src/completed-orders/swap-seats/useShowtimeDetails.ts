import { queryOptions, useQuery } from "@tanstack/react-query";
import { loadShowtime } from "ulk-domain/browsing";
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

/** What the ticket's copy of a showtime may not know: whether there are free seats left. */
export const useShowtimeDetails = (showtimeId: string) =>
  useQuery(showtimeDetailsQuery(showtimeId), queryClient);
