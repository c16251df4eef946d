import type { Showtime, TicketPrice, TicketType } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { price } from "../chain/money.ts";

/** Tax on admissions, in percent. */
const ticketTax = 7;

// id, name, price, booking fee
const ticketTypes = [
  ["adult", "Adult", 12.5, 1.25],
  ["child", "Child up to 12", 9.5, 1.25],
] as const;

export const ticketTypesOf = perChain(
  () =>
    new Map<string, TicketType>(
      ticketTypes.map(([id, text]) => [
        id,
        {
          id,
          type: "Normal",
          isRestrictedToMembers: false,
          description: { text, translations: [] },
        },
      ]),
    ),
);

/** Every way to buy a ticket for a showtime. */
export const ticketPricesOf = (_chain: Chain, _showtime: Showtime): TicketPrice[] =>
  ticketTypes.map(([ticketTypeId, , amount, fee]) => ({
    ticketTypeId,
    price: price(amount, ticketTax),
    bookingFee: { amountIncludingTax: fee },
    restrictions: [],
    voucherTypeCodes: [],
  }));
