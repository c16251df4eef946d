/*
 * Creates an order with which a signed-in member pays for a new subscription or for reactivating
 * the current one. Requests with nothing to pay are refused before `createOrder` runs, so they
 * leave no order behind.
 */
import type { SubscriptionAction } from "ulk-domain/sales-api/contract";
import { operations, Refusal } from "../chain/operations.ts";
import { check, oneOf, record } from "../chain/shapes.ts";
import { billingOptionOf, monthlyPrice } from "../members/memberships.ts";
import { requireMember } from "../members/session.ts";
import { saveOrder } from "./orderResponse.ts";
import { createOrder } from "./orders.ts";

const subscriptionRequest = record<{ action: SubscriptionAction }>({
  action: oneOf("Purchase", "Reactivate"),
});

export const subscriptionOperations = operations({
  /** Buys a subscription, or reactivates one by paying what is overdue. */
  "POST orders/subscription": ({ chain, body, headers }) => {
    const { action } = check(body, subscriptionRequest);
    const { id: memberId, member } = requireMember(chain, headers);
    const current = member.subscriptions?.current;
    const due = action === "Purchase" ? monthlyPrice : current?.billingDetails.reactivationPrice;
    // Refuses a purchase by a member who already has a subscription, and a reactivation without a
    // subscription or a price for it.
    if (!due || (action === "Purchase" && current))
      throw new Refusal(400, { message: `This member has nothing to ${action.toLowerCase()}.` });
    // The fallback is reached only by purchases, since a reactivation without a current
    // subscription was refused above.
    const subscriptionId = current?.subscriptionId ?? "monthly";
    const siteId = member.personalDetails.preferences.sites?.primarySiteId ?? "hafenspeicher";
    return saveOrder(chain, createOrder(chain, { type: "Subscription", siteId }, memberId), {
      subscription: {
        action,
        subscriptionId,
        subscriptionBillingOptionId: billingOptionOf(subscriptionId).id,
        price: due,
      },
    });
  },
});
