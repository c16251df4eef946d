import { runInAction } from "mobx";
import type { Member } from "../../sales-api/contract/members.ts";
import { stores } from "../../stores/stores.ts";

/** Makes a change on the server, and then in the loaded member, so that they need not be loaded anew. */
export const changeMember = async (
  call: () => Promise<unknown>,
  getChanges: (member: Member) => Partial<Member>,
) => {
  // When they sign out meanwhile this entry is no longer the store's.
  const entry = stores.loyaltyTemporary.data.member;
  await call();
  runInAction(() => {
    if (entry.payload) entry.payload = { ...entry.payload, ...getChanges(entry.payload) };
  });
};
