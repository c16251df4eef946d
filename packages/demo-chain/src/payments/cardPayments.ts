import type { Chain } from "../chain/chain.ts";
import type { PaymentCard } from "./cards.ts";
import { settlePayment, startPayment } from "./webPayments.ts";
import type { WebPayment } from "./webPayments.ts";

/** Charges the card, or leaves the payment pending until the guest has confirmed it with the bank. */
export const payByCard = (chain: Chain, payment: WebPayment, { does }: PaymentCard) => {
  startPayment(payment);
  if (does !== "asks") settlePayment(chain, payment, does === "pays" ? "Completed" : "Declined");
};
