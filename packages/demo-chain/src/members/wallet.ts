/*
 * Shows and changes what a member pays with: payment cards, ticket redemption cards and the
 * billing of the current subscription. Each operation starts from requireMember, so a guest is
 * refused before anything is read. Changes replace the lists and objects on the member's entry
 * instead of altering them in place.
 */
import type {
  MemberPaymentCardsResponse,
  MemberTicketRedemptionCardsResponse,
} from "ulk-domain/sales-api/contract";
import { found, operations, Refusal } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { check, record } from "../chain/shapes.ts";
import { subscriptionsById } from "./memberships.ts";
import { redemptionCardsOf } from "./redemptionCards.ts";
import { requireMember } from "./session.ts";

export const walletOperations = operations({
  "GET members/current/payment-cards": ({ chain, headers }): MemberPaymentCardsResponse => ({
    cards: requireMember(chain, headers).paymentCards,
  }),

  "DELETE members/current/payment-cards/{cardId}": ({ chain, headers, path }) => {
    const entry = requireMember(chain, headers);
    const card = found(
      entry.paymentCards.find(({ id }) => id === path.cardId),
      "payment card",
    );
    // Billing depends on this card, so it can't be removed while it carries the flag, which the
    // billing operation below sets.
    if (card.isUsedForRecurringSubscriptionBilling)
      throw new Refusal(400, { message: "This card pays the member's subscription." });
    entry.paymentCards = entry.paymentCards.filter((one) => one !== card);
  },

  "GET members/current/ticket-redemption-cards": ({
    chain,
    headers,
  }): MemberTicketRedemptionCardsResponse => {
    const ticketRedemptionCards = redemptionCardsOf(chain, requireMember(chain, headers));
    const ids = ticketRedemptionCards.map(({ subscriptionId }) => subscriptionId);
    return {
      ticketRedemptionCards,
      relatedData: { subscriptions: pick(subscriptionsById, ids) },
    };
  },

  /** Bills the subscription through the chain from now on, with the member's first card. */
  "PUT members/current/subscriptions/current/billing/payment-provider/wexel": ({
    chain,
    headers,
    body,
  }) => {
    check(body, record({}));
    const entry = requireMember(chain, headers);
    const current = found(entry.member.subscriptions?.current, "subscription");
    // Takes the billing error out of the copy, so switching the provider also clears an earlier
    // failure.
    const { billingError: _, ...billingDetails } = current.billingDetails;
    entry.member = {
      ...entry.member,
      subscriptions: {
        ...entry.member.subscriptions,
        current: {
          ...current,
          billingDetails: { ...billingDetails, isUsingThirdPartyPaymentProvider: false },
        },
      },
    };
    // Sets the flag anew on all cards, so at most one has it. With recurring billing and three
    // cards, the first gets true and the others false; without recurring billing all get false and
    // can be deleted.
    entry.paymentCards = entry.paymentCards.map((card, index) => ({
      ...card,
      isUsedForRecurringSubscriptionBilling: billingDetails.isRecurring && index === 0,
    }));
  },
});
