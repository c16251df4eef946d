import type { Configuration } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import type { ItemDelivery } from "../sales-api/contract/deliveries.ts";
import type { Order } from "../sales-api/contract/orders.ts";

/** A completed order with only the fields that a test needs. */
export const completedOrder = (fields: Partial<Order> = {}) =>
  ({ id: "order", type: "Standard", status: "Completed", ...fields }) as Order;

export const itemDelivery = (
  method: ItemDelivery["method"],
  fields: Partial<ItemDelivery> = {},
): ItemDelivery => ({ id: method, method, ...fields });

/** The built-in settings with these for orders, and with the URLs that every app needs. */
export const setOrderSettings = (order: Partial<Configuration["order"]>) => {
  const url = "https://chain.example";
  configurationSettings.reset();
  configurationSettings.setConfig({
    api: { url, authTokenProvider: async () => "" },
    cdn: { wexel: { url } },
    order,
  });
};
