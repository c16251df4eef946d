import { logger } from "ulk-domain/logger";

interface PageViewSettings {
  measurementId: string;
  apiSecret: string;
  clientId: string;
}

const address = "https://www.google-analytics.com/mp/collect";

const createClient = ({ measurementId, apiSecret, clientId }: PageViewSettings) => {
  const query = new URLSearchParams({ measurement_id: measurementId, api_secret: apiSecret });
  return {
    /** Sent even if the page closes at once. The result is ignored. */
    logPageView: (params: { page_title: string }) => {
      const event = { client_id: clientId, events: [{ name: "page_view", params }] };
      navigator.sendBeacon(`${address}?${query}`, JSON.stringify(event));
    },
  };
};

let client: ReturnType<typeof createClient> | undefined;
let hasWarned = false;

/** Reports page views to the chain's Google Analytics, if it has an identifier. */
export const GoogleAnalyticsApiClient = {
  update: (settings: PageViewSettings) => {
    client = createClient(settings);
  },
  get instance() {
    if (!client && !hasWarned) {
      hasWarned = true;
      logger.warn(
        "GoogleAnalyticsApiClient client has not been initialised. Ensure the initialise() function has been called on page load.",
      );
    }
    return client;
  },
};
