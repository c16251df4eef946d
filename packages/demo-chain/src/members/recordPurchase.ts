import type { MemberSubscription, MemberTransaction, Order } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { minus } from "../chain/money.ts";
import { toUtcText } from "../chain/time.ts";
import { refundedAmountOf } from "../orders/refundedAmount.ts";
import { ticketDiscountsOf } from "../tickets/discounts.ts";
import { adjustBalance } from "./balance.ts";
import { membersOf } from "./members.ts";
import { primaryBalanceType } from "./memberships.ts";

/** What the member's balance pays of an order. */
export const balancePaymentOf = ({ payments }: Order) =>
  payments.find(({ type }) => type === "MemberBalance");

/** How much of the payment in points was refunded, as money. */
const refundedToBalance = (order: Order) =>
  refundedAmountOf(order, balancePaymentOf(order)?.id ?? "");

/** One point for each euro that was not refunded, without what was paid in points. */
const pointsEarnedBy = (order: Order) => {
  const inPoints = minus(balancePaymentOf(order)?.value ?? 0, refundedToBalance(order));
  return Math.floor(minus(order.totalPrice.valueIncludingTax, inPoints));
};

/**
 * Records a completed order on the account of its member, if it has one: it earns points, and its
 * rewards are used up.
 */
export const recordPurchase = (chain: Chain, memberId: string | undefined, order: Order) => {
  const entry = membersOf(chain).get(memberId ?? "");
  if (!entry) return;
  const { id: balanceTypeId } = primaryBalanceType;
  const { siteId, showtimes, items, totalPrice } = order;
  const earned = pointsEarnedBy(order);
  adjustBalance(entry, earned);

  for (const line of [...showtimes.flatMap(({ tickets }) => tickets), ...items]) {
    // Some rewards give a discount instead of their own price.
    const discount = ticketDiscountsOf(chain).get(line.discountId ?? "");
    const rewardId = line.rewardId ?? discount?.rewardIds[0];
    if (rewardId)
      entry.redeemedRewards.set(rewardId, (entry.redeemedRewards.get(rewardId) ?? 0) + 1);
  }

  if (order.subscription) {
    const before = entry.member.subscriptions?.current?.billingDetails;
    const current: MemberSubscription = {
      subscriptionId: order.subscription.subscriptionId,
      status: "Active",
      billingDetails: {
        isRecurring: true,
        // The payment provider stays the same until the app requests a change.
        isUsingThirdPartyPaymentProvider: before?.isUsingThirdPartyPaymentProvider ?? false,
      },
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
    balanceAdjustments: [earned, -(balancePaymentOf(order)?.units ?? 0)]
      .filter((units) => units !== 0)
      .map((units) => ({ balanceTypeId, units })),
  };
  entry.purchases = [purchase, ...entry.purchases];
};

/** Returns the points that paid for a refunded order, and deducts those that it earned. */
export const recordRefund = (
  chain: Chain,
  memberId: string | undefined,
  before: Order,
  order: Order,
) => {
  const entry = membersOf(chain).get(memberId ?? "");
  const { units = 0, value = 0 } = balancePaymentOf(order) ?? {};
  const givenBack = value > 0 ? Math.floor((units * refundedToBalance(order)) / value) : 0;
  if (entry) adjustBalance(entry, givenBack + pointsEarnedBy(order) - pointsEarnedBy(before));
};
