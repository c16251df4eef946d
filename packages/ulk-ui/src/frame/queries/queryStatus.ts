import { HttpError, HttpStatusCode } from "ulk-domain/http";

export type QueryStatus =
  | "offline"
  | "initialLoadFailed"
  | "refetchFailed"
  | "loading"
  | "refetching"
  | "idle";

interface QueryState {
  /** Waits for the network. */
  isPaused: boolean;
  isLoadingError: boolean;
  isRefetchError: boolean;
  isLoading: boolean;
  isRefetching: boolean;
}

export const getQueryStatus = (query: QueryState): QueryStatus => {
  if (query.isPaused) return "offline";
  if (query.isLoadingError) return "initialLoadFailed";
  if (query.isRefetchError) return "refetchFailed";
  if (query.isLoading) return "loading";
  return query.isRefetching ? "refetching" : "idle";
};

/** The status of the failed request, or OK if there was no response. */
export const getQueryErrorStatusCode = ({ error }: { error: unknown }): number =>
  error instanceof HttpError ? error.statusCode : HttpStatusCode.OK;
