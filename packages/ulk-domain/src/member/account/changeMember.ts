import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { isBeingLoaded } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { rememberSession } from "../session/isMemberSignedIn.ts";
import { loadMember } from "../session/loadMember.ts";

/** Never fails, as the change itself has succeeded. */
export const reloadChangedMember = () =>
  loadMember(true).catch((error: unknown) =>
    logger.warn("Failed to load the member after a change.", error),
  );

/** Changes the member on the server, then in the store, so that they needn't be loaded again. */
export const changeMember = async (
  call: () => Promise<unknown>,
  getChanges: (member: Member) => Partial<Member>,
) => {
  // If the member signs out meanwhile, the store no longer uses this entry.
  const entry = stores.loyaltyTemporary.data.member;
  const isStillSignedIn = rememberSession();
  await call();
  runInAction(() => {
    const { payload } = entry;
    if (payload) entry.change({ payload: { ...payload, ...getChanges(payload) } });
  });
  // A response still on its way may have the member's old data.
  if (isBeingLoaded(entry) && isStillSignedIn()) void reloadChangedMember();
};
