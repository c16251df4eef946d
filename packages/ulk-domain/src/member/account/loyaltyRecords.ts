import { mapDefined } from "../../records/lists.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import type { LoyaltyMasterDataIds } from "../../stores/loyaltyStates.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";

/** What the forms of the member programme offer, in the server's order; nothing until it is loaded. */
const offeredRecords = <Id, Entity>(
  getIds: (masterData: LoyaltyMasterDataIds) => readonly Id[],
  getRecord: (id: Id) => Entity | undefined,
) =>
  selector(() => {
    const masterData = getLastPayload(stores.loyalty.data.masterData);
    return masterData && mapDefined(getIds(masterData), getRecord);
  });

export const getClub = (clubId: number) => getLastPayload(stores.loyalty.data.clubsById[clubId]);

export const getClubLevel = (clubLevelId: number) =>
  getLastPayload(stores.loyalty.data.clubLevelsById[clubLevelId]);

/** What members can subscribe to; shown with the card that comes with it. */
export const getSubscription = (subscriptionId: string) =>
  getLastPayload(stores.loyalty.data.subscriptionsById[subscriptionId]);

export const getCustomPreference = (customPreferenceId: number) =>
  getLastPayload(stores.loyalty.data.customPreferencesById[customPreferenceId]);

export const getCustomPreferences = offeredRecords(
  ({ customPreferenceIds }) => customPreferenceIds,
  getCustomPreference,
);

export const getLoyaltyGenre = (genreId: string) =>
  getLastPayload(stores.loyalty.data.genresById[genreId]);

export const getLoyaltyGenres = offeredRecords(({ genreIds }) => genreIds, getLoyaltyGenre);

export const getLoyaltySite = (siteId: string) =>
  getLastPayload(stores.loyalty.data.sitesById[siteId]);

export const getLoyaltySites = offeredRecords(({ siteIds }) => siteIds, getLoyaltySite);

/** What members saw and bought, also when it has left the programme. */
export const getLoyaltyFilm = (filmId: string) =>
  getLastPayload(stores.loyalty.data.filmsById[filmId]);

export const getLoyaltyShowtime = (showtimeId: string) =>
  getLastPayload(stores.loyalty.data.showtimesById[showtimeId]);

export const getLoyaltyTicketType = (ticketTypeId: string) =>
  getLastPayload(stores.loyalty.data.ticketTypesById[ticketTypeId]);

export const getLoyaltyItem = (itemId: string) =>
  getLastPayload(stores.loyalty.data.itemsById[itemId]);

export const getLoyaltyItemClassGroup = (itemId: string) =>
  getLoyaltyItem(itemId)?.itemClass?.group;
