/*
 * Reads loyalty records from the store, one by id or a whole list of form options. The lists take
 * their ids from the master data and look up each one with the same getters that serve single
 * records. Nothing here starts a request, so a record that hasn't been loaded comes back as
 * undefined.
 */
import { mapDefined } from "../../records/lists.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import type { LoyaltyMasterDataIds } from "../../stores/loyaltyStates.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";

/** Options in the forms of the member programme, in the server's order; undefined until loaded. */
const createOptionsSelector = <Id, Entity>(
  getIds: (masterData: LoyaltyMasterDataIds) => readonly Id[],
  getRecord: (id: Id) => Entity | undefined,
) =>
  selector(() => {
    // Until the master data has a payload the result is undefined rather than an empty list, so
    // callers can tell "not loaded" from "no options".
    const masterData = getLastPayload(stores.loyalty.data.masterData);
    return masterData && mapDefined(getIds(masterData), getRecord);
  });

/**
 * The map has string keys while this id is a number: without the conversion, 7 would never find
 * the entry under "7".
 */
export const getClub = (clubId: number) =>
  getLastPayload(stores.loyalty.data.clubsById.get(String(clubId)));

export const getClubLevel = (clubLevelId: number) =>
  getLastPayload(stores.loyalty.data.clubLevelsById.get(String(clubLevelId)));

/** What members can subscribe to. */
export const getSubscription = (subscriptionId: string) =>
  getLastPayload(stores.loyalty.data.subscriptionsById.get(subscriptionId));

export const getCustomPreference = (customPreferenceId: number) =>
  getLastPayload(stores.loyalty.data.customPreferencesById.get(String(customPreferenceId)));

/**
 * The getter is passed while the module loads, so it must be declared above this call.
 */
export const getCustomPreferences = createOptionsSelector(
  ({ customPreferenceIds }) => customPreferenceIds,
  getCustomPreference,
);

const getLoyaltyGenre = (genreId: string) =>
  getLastPayload(stores.loyalty.data.genresById.get(genreId));

export const getLoyaltyGenres = createOptionsSelector(({ genreIds }) => genreIds, getLoyaltyGenre);

export const getLoyaltySite = (siteId: string) =>
  getLastPayload(stores.loyalty.data.sitesById.get(siteId));

export const getLoyaltySites = createOptionsSelector(({ siteIds }) => siteIds, getLoyaltySite);

/** What members saw and bought, even if it has left the programme. */
export const getLoyaltyFilm = (filmId: string) =>
  getLastPayload(stores.loyalty.data.filmsById.get(filmId));

export const getLoyaltyShowtime = (showtimeId: string) =>
  getLastPayload(stores.loyalty.data.showtimesById.get(showtimeId));

export const getLoyaltyTicketType = (ticketTypeId: string) =>
  getLastPayload(stores.loyalty.data.ticketTypesById.get(ticketTypeId));

export const getLoyaltyItem = (itemId: string) =>
  getLastPayload(stores.loyalty.data.itemsById.get(itemId));

/**
 * Undefined both for an item that isn't stored and for one without a class.
 */
export const getLoyaltyItemClassGroup = (itemId: string) =>
  getLoyaltyItem(itemId)?.itemClass?.group;
