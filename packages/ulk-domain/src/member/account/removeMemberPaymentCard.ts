import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createLoadable, mergeLoadableInAction } from "../../stores/loadable.ts";
import { getCacheDuration } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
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

  // On a bad network, an earlier attempt may have removed it and only its response was lost.
  await ulkapiClient.instance.v1.loyalty.members.paymentCards.remove(cardId).catch(ignoreNotFound);
  const others = (entry.payload ?? []).filter(({ id }) => id !== cardId);
  mergeLoadableInAction(entry, createLoadable(others, getCacheDuration("member")));
};
