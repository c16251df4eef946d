/*
 * Reads the web payment methods for a type of order, with the query sent as parameters.
 */
import type { OrderType } from "./contract/orders.ts";
import type { WebPaymentMethodsResponse } from "./contract/payments.ts";
import { webPaymentMethodsResponse } from "./defaults/menu.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/**
 * For a gift shop order without a site, the request is web-payment-methods?orderType=GiftShop.
 */
export const payments = ({ get }: Transport) => ({
  masterData: {
    webPaymentMethods: {
      /** Only a standard order names its site. */
      get: (query: { orderType: OrderType; siteId?: string }) =>
        get<WebPaymentMethodsResponse>(path`web-payment-methods`, {
          defaults: webPaymentMethodsResponse,
          queryParams: query,
        }),
    },
  },
});
