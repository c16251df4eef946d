/*
 * Lets members pay for orders with the units of their balance. A payment only reserves units: it
 * is saved in the order, and the member is remembered as its payer, while the balance itself
 * changes in spendMemberBalance. Until then the reserved units are subtracted whenever a maximum
 * is worked out for another order of the same member, so the same units can't be promised twice.
 */
import { randomUUID } from "node:crypto";
import type {
  MaximumMemberBalanceResponse,
  MemberBalancePayment,
  Order,
  OrderPayment,
} from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { price } from "../chain/money.ts";
import { operations, refuse } from "../chain/operations.ts";
import { check, number, optional, record } from "../chain/shapes.ts";
import { adjustBalance } from "../members/balance.ts";
import type { MemberEntry } from "../members/members.ts";
import { primaryBalanceType } from "../members/memberships.ts";
import { balancePaymentOf } from "../members/recordPurchase.ts";
import { requireMember } from "../members/session.ts";
import { outstandingAmount, saveOrder } from "../orders/orderResponse.ts";
import { findOrder, orderInProgress } from "../orders/orders.ts";
import { invalidAmount, nothingToPay } from "./orderToPay.ts";

/** The members whose balances pay for orders, by order id. */
const payersOf = perChain(() => new Map<string, MemberEntry>());

/** Units that the member's other orders in progress have reserved. */
const unitsElsewhere = (chain: Chain, member: MemberEntry, orderId: string) => {
  let units = 0;
  for (const [id, payer] of payersOf(chain)) {
    const order = findOrder(chain, id)?.order;
    // Orders that are no longer in progress are removed during the same loop, which a Map permits.
    // The payer of a completed order is therefore known only until the next sweep, so
    // spendMemberBalance has to run before that.
    if (order?.status !== "InProgress") payersOf(chain).delete(id);
    else if (payer === member && id !== orderId) units += balancePaymentOf(order)?.units ?? 0;
  }
  return units;
};

/** The most that the member's balance can pay for the order, ignoring its other payments. */
const maximumFor = (chain: Chain, entry: MemberEntry, order: Order): MemberBalancePayment => {
  const { id: balanceTypeId, paymentConversionRate } = primaryBalanceType;
  const balance = entry.member.balances.find((one) => one.balanceTypeId === balanceTypeId);
  // With a rate of 0.01, a balance of 500 units and 200 reserved elsewhere, 300 units remain,
  // worth 3.00. For an order of 2.50 the maximum is then 2.50, or 250 units. A member without this
  // type of balance starts from 0.
  const availableUnits = (balance?.availableUnits ?? 0) - unitsElsewhere(chain, entry, order.id);
  const worth = price(availableUnits * paymentConversionRate).valueIncludingTax;
  const maximumValue = Math.min(worth, order.totalPrice.valueIncludingTax);
  const maximumUnits = toUnits(maximumValue);
  return { balanceTypeId, availableUnits, maximumUnits, maximumValue };
};

/** Whole units; the quotient is rounded first, since 0.07 / 0.01 is a little more than 7. */
const toUnits = (value: number) =>
  Math.ceil(Number((value / primaryBalanceType.paymentConversionRate).toFixed(4)));

/** Deducts the units that pay for a completed order from the member's balance. */
export const spendMemberBalance = (chain: Chain, order: Order) => {
  const payer = payersOf(chain).get(order.id);
  // Orders without a payment from a balance, or with one of 0 units, leave the balance untouched.
  const units = balancePaymentOf(order)?.units;
  if (payer && units) adjustBalance(payer, -units);
};

export const memberBalanceOperations = operations({
  "GET orders/{orderId}/payments/maximum-member-balance": ({
    chain,
    path,
    headers,
  }): MaximumMemberBalanceResponse => {
    const { order } = orderInProgress(chain, path.orderId);
    return {
      payment: maximumFor(chain, requireMember(chain, headers), order),
      relatedData: { balanceType: primaryBalanceType },
    };
  },

  /** Replaces an earlier payment from the balance; without a value it pays as much as it can. */
  "PUT orders/{orderId}/payments/member-balance": async ({
    chain,
    path,
    headers,
    body,
    beforeWrite,
  }) => {
    const request = check(body, record<{ value?: number }>({ value: optional(number) }));
    // The checks of orderToPay are repeated below instead of calling it, since it would refuse an
    // order that an earlier balance payment covers completely, although that payment may still be
    // replaced.
    const entry = orderInProgress(chain, path.orderId);
    const { order } = entry;
    const member = requireMember(chain, headers);
    const before = balancePaymentOf(order);
    const { balanceTypeId, maximumValue } = maximumFor(chain, member, order);
    // The earlier balance payment is about to be replaced, so its value is due again: an order of
    // 20 with 5 paid from the balance has 15 outstanding, but 20 can be paid here.
    const due = price(outstandingAmount(order) + (before?.value ?? 0)).valueIncludingTax;
    if (order.booking.mode !== "Paid") throw refuse(invalidAmount);
    if (due <= 0) throw refuse(nothingToPay);
    const usable = Math.min(due, maximumValue);
    const value = price(request.value ?? usable).valueIncludingTax;
    // A value above the usable amount is refused, not lowered to it. A value of 0 is accepted
    // while something is usable, and replaces an earlier payment with one of 0 units.
    if (usable <= 0 || value < 0 || value > usable) throw refuse(invalidAmount);

    await beforeWrite();
    const payment: OrderPayment = {
      id: randomUUID(),
      type: "MemberBalance",
      value,
      units: toUnits(value),
      balanceTypeId,
    };
    // Both unitsElsewhere and spendMemberBalance find the member through this entry; without it
    // the units would be neither reserved nor deducted.
    payersOf(chain).set(order.id, member);
    // An order that already belongs to a member keeps that member, even if another one pays.
    entry.memberId ??= member.id;
    // The earlier payment is left out by identity, so balancePaymentOf has to return the very
    // object from the order's list and not a copy. Without an earlier payment, all are kept.
    saveOrder(chain, entry, {
      payments: [...order.payments.filter((one) => one !== before), payment],
    });
    return payment;
  },
});
