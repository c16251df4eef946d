/*
 * Puts the operation groups of the sales API together into one client and exports a holder for it.
 * Callers give the holder their settings with update and reach the operations through instance.v1.
 */
import { ApiClientHolder } from "../http/ApiClientHolder.ts";
import { browsing } from "./browsing.ts";
import { createTransport } from "./createTransport.ts";
import type { UlkapiClientSettings } from "./createTransport.ts";
import { giftCards } from "./giftCards.ts";
import { journeys } from "./journeys.ts";
import { loyalty } from "./loyalty.ts";
import { orders } from "./orders.ts";
import { payments } from "./payments.ts";
import { sales } from "./sales.ts";
import { seating } from "./seating.ts";
import { surveys } from "./surveys.ts";
import { trackingEvents } from "./trackingEvents.ts";
import { workstations } from "./workstations.ts";

/**
 * Handed to the holder as a function, since the settings aren't known when this module loads.
 */
const createUlkapiClient = (settings: UlkapiClientSettings) => {
  // One transport serves the groups below, so settings and any state it keeps are common to them.
  const transport = createTransport(settings);
  return {
    v1: {
      browsing: browsing(transport),
      giftCards: giftCards(transport),
      journeys: journeys(transport),
      loyalty: loyalty(transport),
      orders: orders(transport),
      payments: payments(transport),
      sales: sales(transport),
      seating: seating(transport),
      surveys: surveys(transport),
      trackingEvents: trackingEvents(transport),
      workstations: workstations(transport),
    },
  };
};

/** The sales API of the chain's server. */
export const ulkapiClient = new ApiClientHolder(createUlkapiClient);
