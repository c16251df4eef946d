/*
 * Checks the two conditions around completing an order: that its contents and payments add up, and
 * that the terms are accepted where needed. Both groups put an order into the order store first,
 * then call the functions and compare the answer with the table.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, it } from "vitest";
import type { Order } from "../../sales-api/contract/orders.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { setOrderSettings } from "../order.fixture.ts";
import {
  checkTermsAndConditionsAccepted,
  getTermsAndConditionsState,
  setTermsAndConditionsAccepted,
} from "./termsAndConditions.ts";
import { validateOrder } from "./validateOrder.ts";

// The last test accepts the terms, which would otherwise carry over into its next case.
beforeEach(resetDomainStores);

const price = { valueIncludingTax: 10, valueExcludingTax: 10, tax: 0 };
const withTicket = { showtimes: [{ showtimeId: "one", tickets: [{ price }] }] };
const withItem = { items: [{ price }] };
const paid = (value: number) => ({ payments: [{ value }] });

// The problem is a part of the expected message, and undefined means that the order is valid. One
// price of 10 with 7.5 paid leaves 2.5, and with 12.5 paid leaves -2.5, so paying too much is
// refused as well. The unpaid booking passes without any payment.
it.each([
  { type: "Standard", order: { showtimes: [{ tickets: null }] }, problem: "tickets or items" },
  { type: "Standard", order: { ...withTicket, ...paid(10) }, problem: undefined },
  { type: "Standard", order: { ...withItem, ...paid(7.5) }, problem: "unpaid balance of 2.5." },
  { type: "Standard", order: { ...withTicket, ...paid(12.5) }, problem: "balance of -2.5." },
  { type: "Standard", order: { ...withTicket, booking: { mode: "Unpaid" } }, problem: undefined },
  { type: "GiftShop", order: withTicket, problem: "doesn't contain any items" },
  { type: "GiftShop", order: withItem, problem: "unpaid balance of 10." },
  { type: "Subscription", order: withItem, problem: "doesn't contain a subscription" },
  { type: "Subscription", order: { subscription: { price }, ...paid(10) }, problem: undefined },
])("a $type order with $order: $problem", ({ type, order: own, problem }) => {
  const order = { id: "order", type, ...own } as unknown as Order;
  runInAction(() => (stores.order.data.order = order));
  const result = validateOrder(order);
  expect(result.isValid).toBe(problem === undefined);
  if (!result.isValid) expect(result.message).toContain(problem);
});

it.each([
  { mode: "Passive", type: "Standard", isAccepted: true, state: "Accepted" },
  { mode: "Explicit", type: "Standard", isAccepted: false, state: "Error" },
  { mode: "Explicit", type: "Subscription", isAccepted: true, state: "NotAccepted" },
] as const)("terms that are $mode let a $type order pass: $isAccepted", (expected) => {
  setOrderSettings({ termsAndConditionsMode: expected.mode });
  runInAction(() => (stores.order.data.order = { type: expected.type } as Order));
  // The check comes before the state is read: where it refuses the order, the state is expected to
  // be Error and not NotAccepted.
  expect(checkTermsAndConditionsAccepted()).toBe(expected.isAccepted);
  expect(getTermsAndConditionsState()).toBe(expected.state);
  setTermsAndConditionsAccepted(true);
  expect(checkTermsAndConditionsAccepted()).toBe(true);
});
