/*
 * Puts the records that come with a member into the loyalty store's maps by id, partly the same
 * maps that the master data fills. It all happens in one action, so that observers react once to
 * the whole set.
 */
import { runInAction } from "mobx";
import { toList } from "../../records/lists.ts";
import type { MemberResponse } from "../../sales-api/contract/members.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";

export const mergeMemberRelatedData = (
  related: MemberResponse["relatedData"],
  cacheDuration: number,
) =>
  runInAction(() => {
    const { data } = stores.loyalty;
    mergeById(data.balanceTypesById, related.balanceTypes, cacheDuration);
    // Club, club level, education level and occupation are single values in the response, while
    // `mergeById` takes lists.
    mergeById(data.clubsById, toList(related.club), cacheDuration);
    mergeById(data.clubLevelsById, toList(related.clubLevel), cacheDuration);
    mergeById(data.educationLevelsById, toList(related.educationLevel), cacheDuration);
    mergeById(data.genresById, related.genres, cacheDuration);
    mergeById(data.interestsById, related.interests, cacheDuration);
    mergeById(data.interestContactMethodsById, related.interestContactMethods, cacheDuration);
    mergeById(data.occupationsById, toList(related.occupation), cacheDuration);
    mergeById(data.sitesById, related.sites, cacheDuration);
    mergeById(data.subscriptionsById, related.subscriptions, cacheDuration);
  });
