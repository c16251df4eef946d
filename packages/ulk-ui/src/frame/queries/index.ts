export { onlineManager } from "@tanstack/react-query";
export { queryClient } from "./queryClient.ts";
