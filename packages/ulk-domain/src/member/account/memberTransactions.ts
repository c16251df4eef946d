/*
 * Pages through the member's transactions and keeps what is loaded so far as one growing list. The
 * length of that list is the offset of the next request, so there is no page counter that could
 * get out of step with it. `loadFirstMemberTransactions` begins the list,
 * `loadMoreMemberTransactions` extends it, and a `hasMoreResults` of false ends it. The sites,
 * films and other records that a page refers to are merged by id into the loyalty store.
 */
import { runInAction } from "mobx";
import type {
  MemberTransaction,
  MemberTransactionsResponse,
} from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createNotLoaded } from "../../stores/loadable.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { loadMemberData } from "./loadMemberData.ts";
import { getMemberData } from "./memberDetails.ts";
import { assertMemberLoaded } from "./memberGuards.ts";

/**
 * One shared array, so that the getter returns the same reference on each call while nothing is
 * loaded.
 */
const none: MemberTransaction[] = [];

const getLoadedTransactions = () => getMemberData(stores.loyaltyTemporary.data.memberTransactions);

/** Those loaded so far, the latest first. */
export const getMemberTransactions = () => getLoadedTransactions()?.results ?? none;

/**
 * Tells an empty list from one that isn't loaded, for both of which `getMemberTransactions`
 * returns an empty array.
 */
export const areMemberTransactionsLoaded = () => getLoadedTransactions() !== undefined;

/**
 * Also false before the first page is loaded, so it doesn't tell on its own that the end is
 * reached.
 */
export const hasMoreMemberTransactions = () => getLoadedTransactions()?.hasMoreResults ?? false;

/** What a purchase earned and what it spent, both positive, in units of its first balance. */
export const getTransactionBalance = ({ balanceAdjustments }: MemberTransaction) => {
  // Adjustments of 50, -20 and -5 units give 50 earned and 25 spent. Without adjustments the sums
  // are zero and the balance type is undefined.
  const units = balanceAdjustments.map((adjustment) => adjustment.units);
  const addUp = (amounts: readonly number[]) => amounts.reduce((sum, one) => sum + one, 0);
  return {
    balanceTypeId: balanceAdjustments[0]?.balanceTypeId,
    earned: addUp(units.filter((one) => one > 0)),
    spent: -addUp(units.filter((one) => one < 0)),
  };
};

const storeRelatedData = ({ relatedData }: MemberTransactionsResponse, cacheDuration: number) => {
  const { data } = stores.loyalty;
  mergeById(data.sitesById, relatedData.sites, cacheDuration);
  mergeById(data.filmsById, relatedData.films, cacheDuration);
  mergeById(data.itemsById, relatedData.items, cacheDuration);
  mergeById(data.showtimesById, relatedData.showtimes, cacheDuration);
  mergeById(data.ticketTypesById, relatedData.ticketTypes, cacheDuration);
  mergeById(data.balanceTypesById, relatedData.balanceTypes, cacheDuration);
};

/** Adds a page to the list, unless all are loaded. The first page begins it anew. */
const loadMemberTransactions = async (query: { limit: number; offset: number }) => {
  assertMemberLoaded("Cannot load member transactions");
  // An offset of 0 leaves `loaded` undefined, so the page replaces the list. With 20 transactions
  // loaded and an offset of 20, the page is put after those 20.
  const loaded = query.offset > 0 ? getLoadedTransactions() : undefined;
  // Compares with `false` because undefined, when there is no list to extend, must still lead to a
  // request.
  if (loaded?.hasMoreResults === false) return;
  await loadMemberData({
    api: () => ulkapiClient.instance.v1.loyalty.members.transactions.get(query),
    state: stores.loyaltyTemporary.data.memberTransactions,
    toPayload: ({ results, hasMoreResults }) => ({
      // Not the current list: a page that is requested twice at once must not be added twice.
      results: [...(loaded?.results ?? []), ...results],
      hasMoreResults,
    }),
    storeRelatedData,
    reload: true,
  });
};

export const loadFirstMemberTransactions = (limit: number) =>
  loadMemberTransactions({ limit, offset: 0 });

/**
 * With nothing loaded the offset is 0, which makes this the same as loading the first page.
 */
export const loadMoreMemberTransactions = (limit: number) =>
  loadMemberTransactions({ limit, offset: getMemberTransactions().length });

export const clearMemberTransactions = () => {
  assertMemberLoaded("Cannot clear member transactions");
  runInAction(() => {
    stores.loyaltyTemporary.data.memberTransactions = createNotLoaded();
  });
};
