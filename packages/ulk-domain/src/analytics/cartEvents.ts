import type { OrderItemLine } from "../sales-api/contract/orders.ts";
import type { AnalyticsClient } from "./AnalyticsClient.ts";
import { analyticsClientRegistry, analyticsLogger } from "./AnalyticsClientRegistry.ts";
import { createFoodAndDrinkEventData } from "./createFoodAndDrinkEventData.ts";
import { createTicketingEventData } from "./createTicketingEventData.ts";

/** Never fails. The event is only created when a client is registered. */
const notifyClients = <Event>(
  createEvent: () => Event,
  track: (client: AnalyticsClient, event: Event) => void,
) => {
  const clients = analyticsClientRegistry.getClients();
  if (clients.length === 0) return;
  try {
    const event = createEvent();
    for (const client of clients) track(client, event);
  } catch (error) {
    analyticsLogger.error("Error occurred while using analytics client:", error);
  }
};

interface ChangedItems {
  items: readonly OrderItemLine[];
}

/** To be called after tickets were saved. */
export const trackAddTicketsToCart = () =>
  notifyClients(
    () => ({ ticketingEventData: createTicketingEventData() }),
    (client, event) => client.trackAddTicketsToCartEvent(event),
  );

/** To be called with the lines that were added to the order. */
export const trackAddItemsToCart = ({ items }: ChangedItems) => {
  if (items.length > 0)
    notifyClients(
      () => ({ foodAndDrinkEventData: createFoodAndDrinkEventData(items) }),
      (client, event) => client.trackAddItemsToCartEvent(event),
    );
};

/** To be called with the lines that were removed from the order. */
export const trackRemoveItemsFromCart = ({ items }: ChangedItems) => {
  if (items.length > 0)
    notifyClients(
      () => ({ foodAndDrinkEventData: createFoodAndDrinkEventData(items) }),
      (client, event) => client.trackRemoveItemsFromCartEvent(event),
    );
};
