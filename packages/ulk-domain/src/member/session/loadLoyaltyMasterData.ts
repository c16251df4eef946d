import type { LoyaltyMasterData } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createLoadable, mergeLoadable } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import type { LoyaltyMasterDataIds } from "../../stores/loyaltyStates.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

const getIds = <Id>(records: readonly { id: Id }[] | null | undefined) =>
  (records ?? []).map(({ id }) => id);

const storeMasterData = (
  answer: LoyaltyMasterData,
  cacheDuration: number,
): LoyaltyMasterDataIds => {
  const { data } = stores.loyalty;
  mergeById(data.clubsById, answer.clubs, cacheDuration);
  mergeById(data.customPreferencesById, answer.customPreferences, cacheDuration);
  mergeById(data.educationLevelsById, answer.educationLevels, cacheDuration);
  mergeById(data.genresById, answer.genres, cacheDuration);
  mergeById(data.interestsById, answer.interests, cacheDuration);
  mergeById(data.interestContactMethodsById, answer.interestContactMethods, cacheDuration);
  mergeById(data.occupationsById, answer.occupations, cacheDuration);
  mergeById(data.sitesById, answer.sites, cacheDuration);

  const { friendConfiguration, photoRequirements } = answer;
  mergeLoadable(data.friendConfiguration, createLoadable(friendConfiguration, cacheDuration));
  mergeLoadable(data.memberPhotoRequirements, createLoadable(photoRequirements, cacheDuration));
  return {
    clubIds: getIds(answer.clubs),
    customPreferenceIds: getIds(answer.customPreferences),
    educationLevelIds: getIds(answer.educationLevels),
    genreIds: getIds(answer.genres),
    interestIds: getIds(answer.interests),
    interestContactMethodIds: getIds(answer.interestContactMethods),
    occupationIds: getIds(answer.occupations),
    siteIds: getIds(answer.sites),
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
