/*
 * Takes gift card payments for orders in progress. No balance is stored: what a card has left is
 * its fixed money minus what its payments in the orders still amount to, so the map of uses holds
 * only references to orders and payments. A request passes all checks first, then records the use
 * and saves the payment in the order.
 */
import { randomUUID } from "node:crypto";
import type { GiftCardCredentials, OrderPayment } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { minus, price, total } from "../chain/money.ts";
import { operations, refuse } from "../chain/operations.ts";
import { check, optional, record, text } from "../chain/shapes.ts";
import { afterOpening } from "../chain/time.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { refundedAmountOf } from "../orders/refundedAmount.ts";
import { findOrder } from "../orders/orders.ts";
import { orderToPay } from "./orderToPay.ts";

const invalidCardOrPin = 11050;
const expired = 11051;
const insufficientBalance = 11052;
const alreadyAdded = 11053;

/** The cards that guests can try: number, PIN, money, and days until they expire. */
export const giftCards = [
  { cardNumber: "60000500", pin: "5050", money: 500, validDays: 700 },
  { cardNumber: "60000010", pin: "1010", money: 10, validDays: 700 },
  { cardNumber: "60000066", pin: "6060", money: 40, validDays: -1 },
  { cardNumber: "60000000", pin: "1234", money: 0, validDays: 700 },
];

/** By card number: the payments made with it. */
const usesOf = perChain(() => new Map<string, { orderId: string; paymentId: string }[]>());

/**
 * What the card has paid, summed up from the orders: the money of removed payments, and of cancelled,
 * refunded and expired orders, is available again.
 */
const spentOn = (chain: Chain, cardNumber: string) => {
  // A payment counts with what hasn't been refunded: 30 paid with 10 given back counts as 20. If
  // the order or the payment can't be found any more, it counts as 0.
  const values = (usesOf(chain).get(cardNumber) ?? []).map(({ orderId, paymentId }) => {
    const order = findOrder(chain, orderId)?.order;
    const payment = order?.payments.find(({ id }) => id === paymentId);
    return order && payment ? minus(payment.value, refundedAmountOf(order, paymentId)) : 0;
  });
  return total(...values.map((value) => price(value))).valueIncludingTax;
};

const findCard = ({ cardNumber, pin }: GiftCardCredentials) => {
  // The PIN may be absent from the request, but every card has one, so a missing PIN gets the same
  // refusal as a wrong PIN or an unknown number.
  const card = giftCards.find((one) => one.cardNumber === cardNumber && one.pin === pin);
  if (!card) throw refuse(invalidCardOrPin);
  return card;
};

const credentialsShape = record<GiftCardCredentials>({ cardNumber: text, pin: optional(text) });

export const giftCardOperations = operations({
  "POST orders/{orderId}/payments/gift-cards": async ({ chain, path, body, beforeWrite }) => {
    const credentials = check(body, credentialsShape);
    const { entry, due } = orderToPay(chain, path.orderId);
    const card = findCard(credentials);
    if (afterOpening(chain, card.validDays) < chain.now()) throw refuse(expired);
    // The order keeps only the masked number, so a second use of the card is recognised by
    // comparing masks. Two cards with the same mask would count as one here.
    const maskedCardNumber = mask(card.cardNumber);
    // Also one that pays nothing any more, as after the order had no tickets for a moment.
    if (entry.order.payments.some((payment) => payment.maskedCardNumber === maskedCardNumber))
      throw refuse(alreadyAdded);
    // A card with 10 left pays 10 of an order of 25, and the other 15 stay due; a card with 500
    // pays the 25 and keeps 475.
    const left = minus(card.money, spentOn(chain, card.cardNumber));
    if (left <= 0) throw refuse(insufficientBalance);

    // All refusals come before this point, so a refused request changes neither the order nor the
    // uses of the card.
    await beforeWrite();
    const payment: OrderPayment = {
      id: randomUUID(),
      type: "GiftCard",
      value: Math.min(left, due),
      maskedCardNumber,
    };
    const uses = usesOf(chain).get(card.cardNumber) ?? [];
    // Uses whose order can't be found are dropped on this occasion. They already counted as 0 in
    // spentOn, so the balance stays the same and the list doesn't keep growing.
    const current = uses.filter(({ orderId }) => findOrder(chain, orderId));
    const use = { orderId: entry.order.id, paymentId: payment.id };
    usesOf(chain).set(card.cardNumber, [...current, use]);
    saveOrder(chain, entry, { payments: [...entry.order.payments, payment] });
    return payment;
  },
});
