/*
 * Checks the sums of an order in progress, then whether a booking fee applies to it. Rows build an
 * order from two tickets plus their own fields and put it straight into the order store, from
 * which the getters derive their results. The orders carry no usable server total, so the
 * outstanding amount comes from the computed total less the payments.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, it } from "vitest";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { monetaryValueFromAmount } from "../../money/money.ts";
import type { ClubLevel, Member } from "../../sales-api/contract/members.ts";
import type { Order, OrderItemLine, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { createLoadable } from "../../stores/loadable.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getOrderBookingFee, isBookingFeeApplicable } from "./bookingFee.ts";
import { getOrderSubtotal, getOrderTotalSavings } from "./orderPrices.ts";
import { getOrderOutstandingAmount, getOrderTotal, isPaymentRequired } from "./orderTotal.ts";

const money = monetaryValueFromAmount;
/**
 * A fee of 0 or none becomes null. Two tickets give a subtotal of 25 and savings of 0.20.
 */
const ticket = (fee?: number) =>
  ({
    price: money(12.5),
    amountSaved: money(0.1),
    bookingFee: fee ? { amount: money(fee) } : null,
  }) as OrderTicketLine;

/** Two tickets in an order of the given kind, which the server may send with empty fields. */
const orderWith = (fee?: number, own: object = {}) => {
  const showtimes = [{ showtimeId: "one", tickets: [ticket(fee), ticket(fee)] }];
  return {
    id: "order",
    type: "Standard",
    showtimes,
    items: null,
    payments: null,
    ...own,
  } as unknown as Order;
};

/**
 * The exemption is looked up through the member's level id, 1, so the level with that id has to be
 * in the other store as well. Without it the member would count as not exempt.
 */
const signInExemptMember = () =>
  runInAction(() => {
    const { loyalty, loyaltyTemporary } = stores;
    const level = { id: 1, isExemptFromBookingFees: true } as ClubLevel;
    mergeById(loyalty.data.clubLevelsById, [level], 10);
    loyaltyTemporary.data.isMemberSignedIn = true;
    const member = { clubMembership: { clubLevelId: 1 } } as Member;
    loyaltyTemporary.data.member = createLoadable(member, 10);
  });

// Stores and settings are shared between tests, so a signed-in member or a changed setting would
// otherwise affect the next row.
beforeEach(() => {
  resetDomainStores();
  configurationSettings.reset();
});

const unpaid = { booking: { mode: "Unpaid" } };
const subscription = { type: "Subscription", subscription: { price: money(19.9) } };
const paid = (...values: number[]) => ({ payments: values.map((value) => ({ value })) });
const item = { itemId: "mug", price: money(5), amountSaved: money(1) };
/**
 * The two tickets stay in the order, yet the expected price is 5: a gift order counts its items
 * alone.
 */
const gift = { type: "GiftShop", items: [item] };
const discounted = { ...item, discountId: "happy-hour" } as OrderItemLine;
/**
 * The price is already reduced: 4 to pay and 2 saved, where the plain mug costs 5 and saves 1.
 */
const inDeal = { ...item, dealId: "pair", price: money(4), amountSaved: money(2) };
const reduced = { showtimes: [], items: [discounted, inDeal] };
/**
 * The second item has both a discount and a deal. The deal must not be taken off again, so the
 * sums stay 5 + 4 = 9 and 1 + 2 = 3.
 */
const reducedTwice = { showtimes: [], items: [discounted, { ...discounted, ...inDeal }] };
const parcel = {
  type: "GiftShop",
  items: [{ ...item, deliveryId: "parcel" }],
  itemDeliveries: [{ id: "parcel", method: "PostalDelivery" }],
  totalItemDeliveryFee: money(4.9),
};
/**
 * The subtotal leaves the tip out, so the price is 5 and the amount left 5.50.
 */
const tipped = { showtimes: [], items: [item], tip: { amount: money(0.5) } };

// Amounts that a row leaves out count as 0, except that what is left defaults to the price. The
// row with tickets therefore states 27.50, its 25 plus two fees of 1.25. In the row where a deal
// ends, the unsaved items replace the saved ones, which takes the price from 9 to 5.
it.each([
  { what: "nothing", order: undefined, price: 0, left: 0 },
  { what: "tickets", order: orderWith(1.25), price: 25, fee: 2.5, saved: 0.2, left: 27.5 },
  { what: "an empty total", order: orderWith(0, { totalPrice: {} }), price: 25, saved: 0.2 },
  { what: "a reservation", order: orderWith(1.25, unpaid), price: 25, saved: 0.2, isPaid: false },
  { what: "gifts", order: orderWith(1.25, gift), price: 5, saved: 1 },
  { what: "a parcel", order: orderWith(0, parcel), price: 5, delivery: 4.9, saved: 1, left: 9.9 },
  { what: "food and a tip", order: orderWith(0, tipped), price: 5, tip: 0.5, saved: 1, left: 5.5 },
  { what: "a discount and a deal", order: orderWith(0, reduced), price: 9, saved: 3 },
  { what: "a deal on a discount", order: orderWith(0, reducedTwice), price: 9, saved: 3 },
  {
    what: "a deal that ends",
    order: orderWith(0, reduced),
    chosen: [discounted],
    price: 5,
    saved: 1,
  },
  { what: "a subscription", order: orderWith(1.25, subscription), price: 19.9 },
  { what: "a part paid", order: orderWith(0, paid(10)), price: 25, saved: 0.2, left: 15 },
  { what: "too much paid", order: orderWith(0, paid(10, 17.5)), price: 25, saved: 0.2, left: -2.5 },
  // 25 - (8.1 + 16.8) is 0.10000000000000142 in floating point.
  { what: "odd payments", order: orderWith(0, paid(8.1, 16.8)), price: 25, saved: 0.2, left: 0.1 },
])("an order with $what costs $price", (expected) => {
  const {
    order,
    chosen,
    price,
    fee = 0,
    delivery = 0,
    tip = 0,
    saved = 0,
    left = price,
  } = expected;
  // Needs its own statement, since it builds on the default of the amount left. A reservation
  // overrides it: 25 is open, but isn't asked for now.
  const { isPaid = left > 0 } = expected;
  setOrderSettings({ tip: { isEnabled: true, includeSundryItems: false } });
  // The store is MobX state, so it is changed within an action.
  runInAction(() => (stores.order.data.order = order));
  if (chosen) updateOrderSelections({ items: chosen });
  expect(getOrderSubtotal().valueIncludingTax).toBe(price);
  expect(getOrderBookingFee().valueIncludingTax).toBe(fee);
  expect(getOrderTotal().valueIncludingTax).toBe(price + fee + delivery + tip);
  const withoutFees = getOrderTotal({ excludeBookingFee: true, excludeDeliveryFee: true });
  // Leaving out both fees still keeps the tip.
  expect(withoutFees.valueIncludingTax).toBe(price + tip);
  expect(getOrderTotalSavings().valueIncludingTax).toBe(saved);
  expect(getOrderOutstandingAmount()).toBe(left);
  expect(isPaymentRequired()).toBe(isPaid);
});

// Whether a fee applies doesn't depend on there being one: a guest's order without fees still
// gives true. Fees already saved on the order outweigh the member's exemption, and an unpaid
// booking has them only if the chain charges them everywhere.
it.each([
  { what: "of a guest without fees", fee: 0, applies: true },
  { what: "of an exempt member", fee: 0, isExempt: true, applies: false },
  { what: "of an exempt member with saved fees", fee: 1.25, isExempt: true, applies: true },
  { what: "that is paid at the cinema", fee: 1.25, own: unpaid, applies: false },
  {
    what: "of a chain that charges fees there",
    fee: 1.25,
    own: unpaid,
    everywhere: true,
    applies: true,
  },
  { what: "of gifts", fee: 1.25, own: gift, applies: false },
])("a booking fee on an order $what applies: $applies", (expected) => {
  const { fee, own, isExempt = false, everywhere = false, applies } = expected;
  setOrderSettings({ isBookingFeeApplicableToUnpaidBookings: everywhere });
  if (isExempt) signInExemptMember();
  // Without fields of its own, the row gets the standard order.
  runInAction(() => (stores.order.data.order = orderWith(fee, own)));
  expect(isBookingFeeApplicable()).toBe(applies);
});
