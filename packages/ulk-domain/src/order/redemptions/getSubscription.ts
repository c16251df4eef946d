import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

/** What a member subscribes to; shown with the card that comes with it. */
export const getSubscription = (subscriptionId: string) =>
  getLastPayload(stores.loyalty.data.subscriptionsById[subscriptionId]);
