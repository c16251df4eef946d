import { QueryClient } from "@tanstack/react-query";

/**
 * For what only a ticket shows: a query waits for the network, loads again when the guest returns, and is forgotten
 * when no component uses it any more. Whatever pages or selectors share is loaded into a store, by `loadWithCache`.
 */
export const queryClient = new QueryClient();

// Lets it continue when the network is back, or the guest returns to the app.
queryClient.mount();
