import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getListedRecords } from "./getListedRecords.ts";

export const getEvent = (eventId: string) =>
  getLastPayload(stores.browsing.data.eventsById[eventId]);

/** In the order of the server; nothing until they are loaded. */
export const getAllEvents = selector(() =>
  getListedRecords(stores.browsing.data.eventIdsForAllEvents, getEvent),
);
