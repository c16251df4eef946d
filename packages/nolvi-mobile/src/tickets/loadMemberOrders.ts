import { isMemberSignedIn, rememberSession } from "ulk-domain/member/session";

const load = async (isSameSession: () => boolean) => {
  if (!isMemberSignedIn()) return;
  // Without its code the stored orders stay.
  const code = await import("./fetchAndStoreMemberOrders.ts").catch(() => undefined);
  await code?.fetchAndStoreMemberOrders(isSameSession);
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
