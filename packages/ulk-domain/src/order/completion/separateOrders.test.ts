/*
 * Checks that splitting a visit into stored records loses nothing: a ticket order and its food
 * order are separated, each record's ids are compared, and the visit is then joined again from the
 * food order alone.
 */
import { expect, it } from "vitest";
import type { CompletedOrderRelatedData } from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { joinStoredOrders } from "./joinStoredOrders.ts";
import { separateOrders } from "./separateOrders.ts";

/**
 * Neither order refers to "tomorrow", its film, rating, site and screen, or to "cake", so these
 * must be dropped. Absent lists such as ticketTypes count as empty.
 */
const relatedData = {
  showtimes: [
    { id: "tonight", filmId: "ferry", siteId: "harbour", screenId: "1" },
    { id: "tomorrow", filmId: "tower", siteId: "market", screenId: "2" },
  ],
  films: [
    { id: "ferry", censorRatingId: "12" },
    { id: "tower", censorRatingId: "16" },
  ],
  censorRatings: [{ id: "12" }, { id: "16" }],
  sites: [{ id: "harbour" }, { id: "market" }],
  screens: [{ id: "1" }, { id: "2" }],
  items: [{ id: "tea" }, { id: "sugar" }, { id: "cake" }],
} as unknown as CompletedOrderRelatedData;

const ticket = { id: "ticket", showtimes: [{ showtimeId: "tonight" }], items: [] };
/**
 * "sugar" appears only inside nested modifiers, so it is kept only if ids are collected at every
 * depth.
 */
const tea = { itemId: "tea", modifierGroups: [{ modifiers: [{ itemId: "sugar" }] }] };
const food = { id: "food", parentOrderId: "ticket", showtimes: [], items: [tea] };

it("stores each order with only its own records, and finds those of a visit again", () => {
  const stored = separateOrders([ticket, food] as unknown as Order[], relatedData);
  const idsOf = (data: CompletedOrderRelatedData) =>
    new Set(
      Object.values(data)
        .flat()
        .map(({ id }) => id),
    );
  expect(stored.map((record) => idsOf(record.relatedData))).toEqual([
    new Set(["1", "12", "ferry", "harbour", "tonight"]),
    new Set(["sugar", "tea"]),
  ]);
  const joined = joinStoredOrders(stored, "food")!;
  expect(joined.linkedOrders.map(({ order }) => order.id)).toEqual(["ticket"]);
  // Five records of the ticket and two of the food, with none in common.
  expect(idsOf(joined.relatedData).size).toBe(7);
});
