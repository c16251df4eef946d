/*
 * Answers the requests for all events, for one event and for the showtimes of one event. Which
 * cinemas take part is not stored with an event but gathered from the showings to come, in an
 * index that the first two answers share through relatedSites. The showtimes answer starts from
 * the query's showings instead and narrows them to the event.
 */
import type {
  CinemaEvent,
  EventResponse,
  EventsResponse,
  EventShowtimesResponse,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { getOrCreate } from "../chain/getOrCreate.ts";
import { found, operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { eventsOf, sitesOf } from "./catalogue.ts";
import { perMinute } from "./perMinute.ts";
import { requestedShowings } from "./query.ts";
import { findShowtime, relatedToShowtimes, showingsToCome } from "./schedule.ts";

/** The cinemas that take part in each event. */
const siteIdsByEvent = perMinute((chain) => {
  // Showings without an event are collected under the key undefined. They do no harm there,
  // because lookups use the id of an actual event.
  const siteIds = new Map<string | undefined, Set<string>>();
  // Goes through the upcoming showings of each cinema once and turns them round into event to
  // cinemas. The Set keeps a cinema with many showings of one event from being entered repeatedly.
  for (const siteId of sitesOf(chain).keys())
    for (const { eventId } of showingsToCome(chain, siteId))
      getOrCreate(siteIds, eventId, () => new Set()).add(siteId);
  return siteIds;
});

/**
 * An event without showings to come is missing from the index and adds no cinemas. With several
 * events the id list can name the same cinema more than once, as each event contributes its own
 * set.
 */
const relatedSites = (chain: Chain, events: CinemaEvent[]) => ({
  sites: pick(
    sitesOf(chain),
    events.flatMap(({ id }) => [...(siteIdsByEvent(chain).get(id) ?? [])]),
  ),
});

export const eventOperations = operations({
  "GET events": ({ chain }): EventsResponse => {
    const events = [...eventsOf(chain).values()];
    return { events, relatedData: relatedSites(chain, events) };
  },

  "GET events/{eventId}": ({ chain, path }): EventResponse => {
    // Events come from the catalogue and not from the index, so one with nothing scheduled is
    // still found and is answered with an empty list of cinemas.
    const event = found(eventsOf(chain).get(path.eventId), "event");
    return { event, relatedData: relatedSites(chain, [event]) };
  },

  "GET events/{eventId}/showtimes": ({ chain, path, query }): EventShowtimesResponse => {
    const event = found(eventsOf(chain).get(path.eventId), "event");
    // The query narrows the showings first, then the event does. A showing for which findShowtime
    // returns nothing becomes an empty list and drops out, so showtimes holds no gaps.
    const showtimes = requestedShowings(chain, query)
      .filter(({ eventId }) => eventId === event.id)
      .flatMap(({ id }) => findShowtime(chain, id) ?? []);
    // This answer carries a single event instead of a list, so the list is taken out of the
    // related data. Using the event found above also keeps it in the answer when no showtime
    // matches.
    const { events: _, ...related } = relatedToShowtimes(chain, showtimes);
    return { showtimes, relatedData: { ...related, event } };
  },
});
