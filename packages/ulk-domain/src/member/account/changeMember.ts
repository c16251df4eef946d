import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import { isDeepEqual } from "../../records/isDeepEqual.ts";
import { removeNullish } from "../../records/objects.ts";
import { confirmChange, isResponseLost } from "../../sales-api/confirmChange.ts";
import type { Change } from "../../sales-api/confirmChange.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isBeingLoaded } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { rememberSession } from "../session/isMemberSignedIn.ts";
import { loadMember } from "../session/loadMember.ts";
import { announceMemberChange } from "../session/sessionEvents.ts";

/** Never fails, as the change itself has succeeded. */
export const reloadChangedMember = () =>
  loadMember(true).catch((error: unknown) =>
    logger.warn("Failed to load the member after a change.", error),
  );

/** As `confirmChange`, for what only the signed-in member can change. */
export const confirmMemberChange = <Result, Proof>(change: Change<Result, Proof>) => {
  const isStillSignedIn = rememberSession();
  return confirmChange({
    ...change,
    // Otherwise the change failed because the session has ended, and was never made.
    isResponseLost: (failure) => isStillSignedIn() && isResponseLost(failure),
  });
};

/** Changes the member on the server, then in the store, so that they needn't be loaded again. */
export const changeMember = async (
  send: (captchaResponse?: string) => Promise<unknown>,
  getChanges: (member: Member) => Partial<Member>,
  captchaResponse?: string,
) => {
  // If the member signs out meanwhile, the store no longer uses this entry.
  const entry = stores.loyaltyTemporary.data.member;
  const isStillSignedIn = rememberSession();
  const change = (member: Member): Member => ({ ...member, ...getChanges(member) });
  await confirmMemberChange({
    send,
    captchaResponse,
    findProof: async () => {
      const { member } = await ulkapiClient.instance.v1.loyalty.members.getCurrent();
      return isDeepEqual(removeNullish(member), removeNullish(change(member))) || undefined;
    },
  });
  const { payload: former } = entry;
  const member = former && change(former);
  if (member) runInAction(() => entry.change({ payload: member }));
  if (!isStillSignedIn()) return;
  // A response still on its way may have the member's old data.
  if (isBeingLoaded(entry)) void reloadChangedMember();
  if (member) await announceMemberChange(former, member);
};
