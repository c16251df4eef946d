/*
 * Loads events from the sales API into the browsing store and reads them back. The events
 * themselves live in eventsById, while the list of all events holds ids only. Loading the list
 * therefore fills both, and a reader looks each id up again.
 */
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { getListedRecords } from "./getListedRecords.ts";

export const getEvent = (eventId: string) =>
  getLastPayload(stores.browsing.data.eventsById.get(eventId));

/** In the server's order; undefined until loaded. */
export const getAllEvents = selector(() =>
  getListedRecords(stores.browsing.data.eventIdsForAllEvents, getEvent),
);

export const loadAllEvents = async () =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.events.getAll(),
    state: stores.browsing.data.eventIdsForAllEvents,
    cacheDuration: getCacheDuration("events"),
    onSuccess: ({ events, relatedData }, cacheDuration) => {
      // The events are merged along with their related records, since the payload returned below
      // is only their ids. Without this, getAllEvents would have ids that lead to no event.
      mergeBrowsingRelatedData({ ...relatedData, events }, cacheDuration);
      return events.map(({ id }) => id);
    },
  });

export const loadEvent = async (eventId: string, reload = false) => {
  assertIds("Cannot load event", { eventId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.events.getById(eventId),
    state: ensureLoadable(stores.browsing.data.eventsById, eventId),
    cacheDuration: getCacheDuration("events"),
    onSuccess: ({ event, relatedData }, cacheDuration) => {
      // The event itself isn't merged: it is returned as the payload of its own entry in
      // eventsById.
      mergeBrowsingRelatedData(relatedData, cacheDuration);
      return event;
    },
    reloadCachedData: reload,
  });
};
