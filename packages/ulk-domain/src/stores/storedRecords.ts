/*
 * Pairs maps of the browsing state with the defaults for the records they hold, under the same
 * field names as in the state. Genres and screens share one default, so a change to it reaches
 * both maps.
 */
import {
  attribute,
  censorRating,
  event,
  film,
  filmAdvanceBookingRule,
  filmAvailability,
  showtime,
  site,
} from "../sales-api/defaults/browsing.ts";
import { named, personal } from "../sales-api/defaults/shared.ts";
import type { BrowsingState } from "./browsingStates.ts";
import type { RecordDefaults } from "./createDomainStore.ts";

export const browsingRecords: RecordDefaults<BrowsingState> = {
  sitesById: site,
  filmsById: film,
  filmAdvanceBookingRulesById: filmAdvanceBookingRule,
  castAndCrewMembersById: personal,
  genresById: named,
  censorRatingsById: censorRating,
  showtimesById: showtime,
  attributesById: attribute,
  screensById: named,
  eventsById: event,
  filmAvailabilitiesByQuery: filmAvailability,
};
