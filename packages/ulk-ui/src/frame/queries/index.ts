export { onlineManager } from "@tanstack/react-query";
export { queryClient } from "./queryClient.ts";
export { getQueryErrorStatusCode, getQueryStatus } from "./queryStatus.ts";
export type { QueryStatus } from "./queryStatus.ts";
