import type { MemberTransaction } from "../../sales-api/contract/member-account.ts";
import { stores } from "../../stores/stores.ts";
import { getMemberData } from "./getMemberData.ts";

const none: MemberTransaction[] = [];

export const getLoadedTransactions = () =>
  getMemberData(stores.loyaltyTemporary.data.memberTransactions);

/** The latest first, as far as they are loaded. */
export const getMemberTransactions = () => getLoadedTransactions()?.results ?? none;

export const hasMoreMemberTransactions = () => getLoadedTransactions()?.hasMoreResults ?? false;
