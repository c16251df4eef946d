/*
 * Removes a payment card on the server first and then from the list in the store. The list must be
 * loaded and contain the card: otherwise an error is thrown before any request is sent.
 */
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createLoadable, mergeLoadableInAction } from "../../stores/loadable.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { confirmMemberChange } from "./changeMember.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

const task = "Cannot remove member payment card";

export const removeMemberPaymentCard = async (cardId: string) => {
  assertMemberSignedIn("Cannot remove payment card when no user is signed in.");
  // If the member signs out meanwhile, the store no longer uses this entry.
  const entry = stores.loyaltyTemporary.data.memberPaymentCards;
  const { payload: cards } = entry;
  if (!cards) throw new Error(`${task}. Member payment cards have not been loaded.`);
  if (cards.length === 0) throw new Error(`${task}. Member has no payment cards.`);
  if (!cards.some(({ id }) => id === cardId))
    throw new Error(`${task}. Card with id: '${cardId}' does not exist.`);

  const { getAll, remove } = ulkapiClient.instance.v1.loyalty.members.paymentCards;
  await confirmMemberChange({
    // The member may have removed it on another phone.
    send: () => remove(cardId).catch(ignoreNotFound),
    // Gives true if a newly fetched list lacks the card, and undefined instead of false if it is
    // still there.
    findProof: async () => !(await getAll()).cards.some(({ id }) => id === cardId) || undefined,
  });
  // Reads the payload again instead of using `cards`, as the list may have been replaced while the
  // request was running.
  const others = (entry.payload ?? []).filter(({ id }) => id !== cardId);
  mergeLoadableInAction(entry, createLoadable(others, getCacheDuration("member")));
};
