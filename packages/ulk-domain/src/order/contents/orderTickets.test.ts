/*
 * Covers how tickets are counted as people, when an order counts as fully refunded, and how ticket
 * choices are compared. The first two share the ticket lines below: a single one that isn't
 * refunded and a refunded package of four.
 */
import { expect, it } from "vitest";
import type { OrderShowtime, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { completedOrder } from "../order.fixture.ts";
import { isOrderFullyRefunded } from "./completedOrders.ts";
import { countOrderTickets, isSameTicketChoice } from "./orderTickets.ts";
import { countTicketPriceAdmissions } from "./ticketTypes.ts";

const single = { type: "Normal", refundStatus: "NotRefunded" } as OrderTicketLine;
const family = {
  type: "Package",
  refundStatus: "Refunded",
  tickets: [{}, {}, {}, {}],
} as OrderTicketLine;
const showtimes = [{ tickets: [single, family] }, { tickets: [single] }] as OrderShowtime[];

it("counts people, not lines", () => {
  const order = completedOrder({ showtimes });
  // All lines admit 1 + 4 + 1 = 6 people; without the refunded package the two single tickets
  // remain.
  expect([countOrderTickets(order), countOrderTickets(order, true)]).toEqual([6, 2]);
  // The showtimes are still there, but only a standard order's are counted.
  expect(countOrderTickets({ ...order, type: "GiftShop" })).toBe(0);
  const tickets = [
    { ticketTypeId: "adult", quantity: 2 },
    { ticketTypeId: "child", quantity: 1 },
  ];
  expect(countTicketPriceAdmissions({ type: "Package", tickets })).toBe(3);
  expect(countTicketPriceAdmissions({ type: "Normal" })).toBe(1);
});

// The first two rows differ only in the order's type. In the third, the single tickets keep the
// order from being fully refunded; in the fourth, the refunded package is the only line.
it.each([
  { order: completedOrder(), refunded: true },
  { order: completedOrder({ type: "Subscription" }), refunded: false },
  { order: completedOrder({ showtimes }), refunded: false },
  {
    order: completedOrder({ showtimes: [{ tickets: [family] }] as OrderShowtime[] }),
    refunded: true,
  },
])("$order is fully refunded: $refunded", ({ order, refunded }) =>
  expect(isOrderFullyRefunded(order)).toBe(refunded),
);

it("treats null from the server as no reward when it compares tickets", () => {
  const fromServer = JSON.parse('{ "ticketTypeId": "adult", "rewardId": null }') as OrderTicketLine;
  // Both give the key `["adult",null,null,null,null]`, as JSON writes undefined array elements as
  // null.
  expect(isSameTicketChoice(fromServer, { ticketTypeId: "adult" })).toBe(true);
  expect(isSameTicketChoice(fromServer, { ticketTypeId: "adult", rewardId: "r1" })).toBe(false);
});
