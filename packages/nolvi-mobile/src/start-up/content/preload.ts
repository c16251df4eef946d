import { when } from "mobx";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  getSelectedSiteIds,
  loadAllEvents,
  loadFilmAvailabilities,
  loadFilms,
  loadSites,
} from "ulk-domain/browsing";
import { getMemberPreferredSiteIds } from "ulk-domain/member/account";
import {
  FilmFilterKey,
  FilterType,
  getFilmListFilms,
  getFilter,
  getSelectedFilterValues,
  loadFilmList,
  setFilterSectionClearable,
  setFilterValue,
} from "ulk-domain/filters";
import { isMemberSignedIn, loadLoyaltyMasterData, loadMember } from "ulk-domain/member/session";
import { loadSiteItemProfile } from "ulk-domain/order/items";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import { getFilmList, homeFilmList } from "../../browsing/films/filmLists.ts";

const preloadMemberData = async () => {
  mobileCoreLogger.info("Preloading member data");
  try {
    await (isMemberSignedIn() ? loadMember() : loadLoyaltyMasterData());
  } catch (error) {
    mobileCoreLogger.error("Failed to preload member data", error);
  }
};

/** The cinemas whose films the guest sees first. */
export const getSiteIdsToPreload = () => [
  ...new Set([...getSelectedSiteIds(), ...(getMemberPreferredSiteIds() ?? [])]),
];

/** Never rejects: pages load what is missing. */
export const preloadSiteData = async () => {
  const siteIds = getSiteIdsToPreload();
  mobileCoreLogger.info("Preloading data for sites", siteIds);
  await Promise.allSettled([
    ...(siteIds.length === 0
      ? [loadFilms(), loadFilmAvailabilities()]
      : siteIds.flatMap((siteId) => [
          loadFilms([siteId]),
          loadFilmAvailabilities([siteId]),
          loadSiteItemProfile({ siteId }),
        ])),
    loadSites(),
  ]);
};

/** Home's tabs select the first category by themselves, but only after they have been drawn with all films. */
const chooseHomeCategory = () => {
  const filter = getFilter(homeFilmList.filterId, FilterType.Film);
  if (!filter || getSelectedFilterValues(filter).category.length > 0) return;
  const key = FilmFilterKey.Category;
  setFilterSectionClearable(filter, key, false);
  setFilterValue({ ...filter, key, value: FilmCategory.NowShowing, selected: true });
};

const preloadHomeFilms = () => {
  // Home makes the filter itself where its films come late, and draws them at once.
  when(() => getFilter(homeFilmList.filterId, FilterType.Film) !== undefined, chooseHomeCategory);
  return loadFilmList(getFilmList(homeFilmList));
};

let preloading: Promise<void> | undefined;
let firstData: Promise<unknown> | undefined;

/** A page that opens earlier loads them itself. */
const preloadForLaterPages = async () => {
  await whenFirstPageIsShown();
  await Promise.allSettled([isMemberSignedIn() || preloadMemberData(), loadAllEvents()]);
};

const preloadAll = async () => {
  mobileCoreLogger.info("Preloading initial ULK data");
  // Members see the films of their own cinemas first.
  if (isMemberSignedIn()) await preloadMemberData();
  firstData = Promise.allSettled([preloadSiteData(), preloadHomeFilms()]);
  void preloadForLaterPages();
  await firstData;
};

/** Loads the data of the first pages as soon as it is known whether a member is signed in. */
export const preloadInitialData = () => {
  preloading = preloadAll();
  return preloading;
};

/** Also if they are those of an earlier start, and being loaded again. */
export const hasHomeFilms = () => getFilmListFilms(getFilmList(homeFilmList)) !== undefined;

/** Resolves when Home has its films, or has failed to get them. */
export const whenHomeHasFilms = async () => {
  if (!firstData) await preloading;
  await Promise.race([when(hasHomeFilms), firstData]);
};

/** Resolves when the first pages have what they show. */
export const whenPreloaded = async () => preloading;
