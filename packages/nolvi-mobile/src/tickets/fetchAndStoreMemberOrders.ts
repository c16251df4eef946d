import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { withTimeout } from "ulk-domain/http";
import { getMemberHash } from "ulk-domain/member/account";
import { loadMember } from "ulk-domain/member/session";
import { fetchMemberOrders } from "ulk-domain/order/completion";
import { takeStamp } from "ulk-domain/records";
import { storeMemberOrders } from "./changeOrders.ts";

/** In milliseconds: without stored orders the guest sees a loading indicator meanwhile. */
const answerTimeout = 15_000;

const loadHash = async () => getMemberHash() ?? (await loadMember()).hash;

/** Returns whether the server has answered. Never fails: the stored ones stay. */
export const fetchAndStoreMemberOrders = async (isSameSession: () => boolean) => {
  const asOf = takeStamp();
  try {
    const [records, memberHash] = await withTimeout(
      () => Promise.all([fetchMemberOrders(), loadHash()]),
      answerTimeout,
    );
    if (isSameSession()) await storeMemberOrders(records, asOf, memberHash);
    return true;
  } catch (error) {
    mobileCoreLogger.warn("failed to load member orders, using stored data", error);
    return false;
  }
};
