import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { withTimeout } from "ulk-domain/http";
import { getMemberHash } from "ulk-domain/member/account";
import { isMemberSignedIn, loadMember, rememberSession } from "ulk-domain/member/session";
import { fetchMemberOrders } from "ulk-domain/order/completion";
import { storeMemberOrders } from "./storedOrders.ts";

/** In milliseconds: without stored orders the guest sees a loading indicator meanwhile. */
const answerTimeout = 15_000;

const loadHash = async () => getMemberHash() ?? (await loadMember()).hash;

const load = async (isSameSession: () => boolean) => {
  if (!isMemberSignedIn()) return;
  const asOf = Date.now();
  try {
    const [records, memberHash] = await withTimeout(
      () => Promise.all([fetchMemberOrders(), loadHash()]),
      answerTimeout,
    );
    if (isSameSession()) await storeMemberOrders(records, asOf, memberHash);
  } catch (error) {
    mobileCoreLogger.warn("failed to load member orders, using stored data", error);
  }
};

/** That of the last session may still be running when the next member has signed in. */
let running: { load: Promise<void>; isSameSession: () => boolean } | undefined;

/** Stores the member's current orders, also those bought elsewhere. Never fails: the stored ones stay. */
export const loadMemberOrders = async () => {
  if (!running?.isSameSession()) {
    const isSameSession = rememberSession();
    running = { load: load(isSameSession), isSameSession };
  }
  const joined = running;
  await joined.load;
  if (running === joined) running = undefined;
};
