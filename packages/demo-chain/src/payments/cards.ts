import { randomUUID } from "node:crypto";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { found } from "../chain/operations.ts";

/** The payment cards that guests can try. No real card has such a number. */
export const paymentCards = [
  { number: "9000000000000001", does: "pays", type: "Maestro" },
  { number: "9000000000000002", does: "declines", type: "MasterCard" },
  { number: "9000000000000003", does: "asks", type: "Visa" },
] as const;

export type PaymentCard = (typeof paymentCards)[number];

export const findCard = (cardNumber: string): PaymentCard =>
  found(
    paymentCards.find(({ number }) => number === cardNumber.replaceAll(" ", "")),
    "card among those to try",
  );

const cardsByToken = perChain(() => new Map<string, PaymentCard>());

/** Stands for the card number in a payment, and can be used once. */
export const createCardToken = (chain: Chain, card: PaymentCard) => {
  const token = randomUUID();
  cardsByToken(chain).set(token, card);
  return token;
};

export const takeCardToken = (chain: Chain, token: string) => {
  const card = cardsByToken(chain).get(token);
  cardsByToken(chain).delete(token);
  return card;
};
