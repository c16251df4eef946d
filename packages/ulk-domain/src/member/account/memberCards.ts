/*
 * Loads the member's two kinds of cards into the temporary loyalty store and reads them back. Each
 * loader rejects before any request when nobody is signed in. The getters go through
 * `getMemberData`, so they return undefined after the session has ended, even if the entries still
 * hold cards.
 */
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { loadMemberData } from "./loadMemberData.ts";
import { getMemberData } from "./memberDetails.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

/** The cards that the member has saved for later payments. */
export const getMemberPaymentCards = () =>
  getMemberData(stores.loyaltyTemporary.data.memberPaymentCards);

/** Cards that pay for tickets, such as those of a subscription. */
export const getMemberTicketRedemptionCards = () =>
  getMemberData(stores.loyaltyTemporary.data.memberTicketRedemptionCards);

/**
 * Undefined can mean that the cards aren't loaded, or that none has this id.
 */
export const getMemberTicketRedemptionCard = (cardId: string) =>
  getMemberTicketRedemptionCards()?.find(({ id }) => id === cardId);

export const loadMemberPaymentCards = async (reload = false) => {
  assertMemberSignedIn("No user is signed in");
  return loadMemberData({
    api: () => ulkapiClient.instance.v1.loyalty.members.paymentCards.getAll(),
    state: stores.loyaltyTemporary.data.memberPaymentCards,
    toPayload: ({ cards }) => cards,
    reload,
  });
};

export const loadMemberTicketRedemptionCards = async () => {
  assertMemberSignedIn("Cannot load ticket redemption cards when user is not signed in.");
  return loadMemberData({
    api: () => ulkapiClient.instance.v1.loyalty.members.ticketRedemptionCards.getAll(),
    state: stores.loyaltyTemporary.data.memberTicketRedemptionCards,
    toPayload: ({ ticketRedemptionCards }) => ticketRedemptionCards,
    // `loadMemberData` calls this before `toPayload`, so the subscriptions that come with the
    // cards are merged into the store before the cards become the payload.
    storeRelatedData: ({ relatedData }, cacheDuration) =>
      mergeById(stores.loyalty.data.subscriptionsById, relatedData.subscriptions, cacheDuration),
  });
};
