import { QueryClient } from "@tanstack/react-query";

/** Caches what components load by themselves; everything that several pages need lies in the stores. */
export const queryClient = new QueryClient();

// Lets it continue when the network is back, or the guest returns to the app.
queryClient.mount();
