import { isMemberSignedIn, rememberSession } from "ulk-domain/member/session";

const load = async (isSameSession: () => boolean) => {
  if (!isMemberSignedIn()) return true;
  // Without its code the stored orders stay.
  const code = await import("./fetchAndStoreMemberOrders.ts").catch(() => undefined);
  return (await code?.fetchAndStoreMemberOrders(isSameSession)) ?? false;
};

/** That of the last session may still be running when the next member has signed in. */
let running: { load: Promise<boolean>; isSameSession: () => boolean } | undefined;

/**
 * Stores the member's current orders, also those bought elsewhere. Returns whether all are known. Never fails: the
 * stored ones stay.
 */
export const loadMemberOrders = async () => {
  if (!running?.isSameSession()) {
    const isSameSession = rememberSession();
    running = { load: load(isSameSession), isSameSession };
  }
  const joined = running;
  const areAllKnown = await joined.load;
  if (running === joined) running = undefined;
  return areAllKnown;
};
