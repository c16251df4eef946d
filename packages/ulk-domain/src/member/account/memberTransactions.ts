import type { MemberTransaction } from "../../sales-api/contract/member-account.ts";
import { getLastPayload, LoadingState } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";

const none: MemberTransaction[] = [];

export const getLoadedTransactions = () => {
  const entry = stores.loyaltyTemporary.data.memberTransactions;
  // A refreshed page begins the list anew. What was there would get gaps.
  return entry.loadingState === LoadingState.NotLoaded ? undefined : getLastPayload(entry);
};

/** The latest first, as far as they are loaded. */
export const getMemberTransactions = () => getLoadedTransactions()?.results ?? none;

export const hasMoreMemberTransactions = () => getLoadedTransactions()?.hasMoreResults ?? false;
