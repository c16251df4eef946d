import { people } from "../members/people.ts";
import { paymentCards } from "../payments/cards.ts";
import { giftCards } from "../payments/giftCards.ts";
import { vouchers } from "../redemptions/vouchers.ts";

const [member] = people;
const [giftCard] = giftCards;
const [voucher] = vouchers;
const [paymentCard] = paymentCards;

/** What a guest of the demo chain needs to know, printed beside its address. */
export const thingsToTry = [
  ["Member", member?.email, member?.password],
  ["Gift card", giftCard?.cardNumber, `PIN ${giftCard?.pin}`],
  ["Voucher", voucher?.barcode],
  ["Payment card", paymentCard.number],
]
  .map(([name = "", ...values]) => `  ${name.padEnd(14)}${values.join("  ")}`)
  .join("\n");
