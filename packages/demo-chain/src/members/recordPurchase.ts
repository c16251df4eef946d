import type { MemberSubscription, MemberTransaction, Order } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { minus } from "../chain/money.ts";
import { toUtcText } from "../chain/time.ts";
import { ticketDiscountsOf } from "../tickets/discounts.ts";
import { adjustBalance, primaryBalanceType } from "./balance.ts";
import { membersOf } from "./members.ts";

/**
 * Writes a completed order on the account of the member who made it, if one did. It earns a point
 * for each whole unit of money, and the rewards that paid for something are used up.
 */
export const recordPurchase = (chain: Chain, memberId: string | undefined, order: Order) => {
  const entry = membersOf(chain).get(memberId ?? "");
  if (!entry) return;
  const { id: balanceTypeId } = primaryBalanceType(chain);
  const { siteId, showtimes, items, totalPrice, payments } = order;
  const fromBalance = payments.find(({ type }) => type === "MemberBalance");
  const paid = minus(totalPrice.valueIncludingTax, fromBalance?.value ?? 0);
  const earned = Math.floor(paid);
  adjustBalance(chain, entry, earned);

  for (const line of [...showtimes.flatMap(({ tickets }) => tickets), ...items]) {
    // Some rewards open a discount instead of a price of their own.
    const discount = ticketDiscountsOf(chain).get(line.discountId ?? "");
    const rewardId = line.rewardId ?? discount?.rewardIds[0];
    if (rewardId)
      entry.redeemedRewards.set(rewardId, (entry.redeemedRewards.get(rewardId) ?? 0) + 1);
  }

  if (order.subscription) {
    const current: MemberSubscription = {
      subscriptionId: order.subscription.subscriptionId,
      status: "Active",
      billingDetails: { isRecurring: true, isUsingThirdPartyPaymentProvider: false },
    };
    entry.member = {
      ...entry.member,
      subscriptions: { ...entry.member.subscriptions, current },
    };
  }

  const purchase: MemberTransaction = {
    id: order.transaction.number,
    createdAt: toUtcText(chain.now()),
    siteId,
    totalPriceIncludingTax: totalPrice.valueIncludingTax,
    showtimes: showtimes.map(({ showtimeId, tickets }) => ({
      showtimeId,
      tickets: tickets.map(({ ticketTypeId }) => ({ ticketTypeId })),
    })),
    items: items.map(({ itemId }) => ({ itemId })),
    balanceAdjustments: [earned, -(fromBalance?.units ?? 0)]
      .filter((units) => units !== 0)
      .map((units) => ({ balanceTypeId, units })),
  };
  entry.purchases = [purchase, ...entry.purchases];
};
