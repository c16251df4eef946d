import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { isBeingLoaded } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { rememberMember } from "../session/isMemberSignedIn.ts";
import { loadMember } from "../session/loadMember.ts";

/** Never fails, as the change itself has succeeded. */
export const reloadChangedMember = () =>
  loadMember(true).catch((error: unknown) =>
    logger.warn("Failed to load the member after a change.", error),
  );

/** Makes a change on the server, and then in the loaded member, so that they need not be loaded anew. */
export const changeMember = async (
  call: () => Promise<unknown>,
  getChanges: (member: Member) => Partial<Member>,
) => {
  // When they sign out meanwhile this entry is no longer the store's.
  const entry = stores.loyaltyTemporary.data.member;
  const isStillSignedIn = rememberMember();
  await call();
  runInAction(() => {
    const { payload } = entry;
    if (payload) entry.change({ payload: { ...payload, ...getChanges(payload) } });
  });
  // The answer that is on its way may still have the member as they were.
  if (isBeingLoaded(entry) && isStillSignedIn()) void reloadChangedMember();
};
