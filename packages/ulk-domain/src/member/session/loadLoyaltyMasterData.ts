/*
 * Fetches the options of the loyalty programme and spreads them over the loyalty store. Records go
 * into maps by id, two settings go into loadables of their own, and `masterData` itself keeps only
 * lists of ids. A reader takes an id from there and looks the record up in its map. Loading from
 * the server and storing given data share one function, so both leave the store in the same shape.
 */
import type { LoyaltyMasterData } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { runInAction } from "mobx";
import { createLoadable, mergeLoadable } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import type { LoyaltyMasterDataIds } from "../../stores/loyaltyStates.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

/**
 * A list that is null or missing gives an empty one, so `masterData` has an array for each kind of
 * record.
 */
const getIds = <Id>(records: readonly { id: Id }[] | null | undefined) =>
  (records ?? []).map(({ id }) => id);

const storeMasterData = (
  response: LoyaltyMasterData,
  cacheDuration: number,
): LoyaltyMasterDataIds => {
  const { data } = stores.loyalty;
  // `mergeMemberRelatedData` fills several of these maps too, such as `clubsById`, so an entry may
  // come from either source.
  mergeById(data.clubsById, response.clubs, cacheDuration);
  mergeById(data.customPreferencesById, response.customPreferences, cacheDuration);
  mergeById(data.educationLevelsById, response.educationLevels, cacheDuration);
  mergeById(data.genresById, response.genres, cacheDuration);
  mergeById(data.interestsById, response.interests, cacheDuration);
  mergeById(data.interestContactMethodsById, response.interestContactMethods, cacheDuration);
  mergeById(data.occupationsById, response.occupations, cacheDuration);
  mergeById(data.sitesById, response.sites, cacheDuration);

  const { friendConfiguration, photoRequirements } = response;
  mergeLoadable(data.friendConfiguration, createLoadable(friendConfiguration, cacheDuration));
  mergeLoadable(data.memberPhotoRequirements, createLoadable(photoRequirements, cacheDuration));
  return {
    clubIds: getIds(response.clubs),
    customPreferenceIds: getIds(response.customPreferences),
    educationLevelIds: getIds(response.educationLevels),
    genreIds: getIds(response.genres),
    interestIds: getIds(response.interests),
    interestContactMethodIds: getIds(response.interestContactMethods),
    occupationIds: getIds(response.occupations),
    siteIds: getIds(response.sites),
  };
};

/** The options in the forms of the member programme. */
export const loadLoyaltyMasterData = async () => {
  await loadWithCache({
    api: () => ulkapiClient.instance.v1.loyalty.masterData.get(),
    state: stores.loyalty.data.masterData,
    cacheDuration: getCacheDuration("loyaltyMasterData"),
    onSuccess: storeMasterData,
  });
};

/** For pages without a server, which show components or measure them. */
export const storeLoyaltyMasterData = (masterData: LoyaltyMasterData) =>
  runInAction(() => {
    // One action covers the records and their ids, so that observers react only when both are in
    // place.
    const cacheDuration = getCacheDuration("loyaltyMasterData");
    const ids = storeMasterData(masterData, cacheDuration);
    mergeLoadable(stores.loyalty.data.masterData, createLoadable(ids, cacheDuration));
  });
