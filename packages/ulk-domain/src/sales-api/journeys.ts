/*
 * Reads journeys and their wallet passes. Everything goes through the transport's `getOrder`, here
 * called `get`, and the three lookups share the same defaults.
 */
import type { Journey } from "./contract/completed-orders.ts";
import { journey } from "./defaults/orders.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";
import { untilJourneyReady } from "./pollingConfigurations.ts";

/** All orders of one visit. The server links them some time after the first was completed. */
export const journeys = ({ getOrder: get }: Transport) => ({
  // Asks without polling, as whoever has a journey's id got it from a journey that exists.
  getById: (journeyId: string) => get<Journey>(path`journeys/${journeyId}`, { defaults: journey }),
  // Polls, because a reference may be known before the server has linked the orders.
  getByReference: (journeyReference: string) =>
    get<Journey>(path`journeys/by-reference/${journeyReference}`, {
      defaults: journey,
      pollingConfiguration: untilJourneyReady(404),
    }),
  getForCompletedOrder: (orderId: string) =>
    get<Journey>(path`journeys/by-order-id/${orderId}`, {
      defaults: journey,
      pollingConfiguration: untilJourneyReady(),
    }),
  thirdPartyPasses: {
    // Expects a file, unlike the Google Pay pass below, which is read as an ordinary response.
    getAppleWalletPass: (journeyId: string) =>
      get<unknown>(path`journeys/${journeyId}/third-party-passes/apple-wallet`, {
        expects: "file",
      }),
    getGooglePayPass: (journeyId: string) =>
      get<unknown>(path`journeys/${journeyId}/third-party-passes/google-pay`),
  },
});
