/*
 * Checks how a completed order record is divided into a parent and its children, whichever order
 * was requested. The cases share the orders built here and differ in which one comes first, which
 * are linked and what is expected.
 */
import { expect, it } from "vitest";
import type { CompletedOrderRecord } from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { completedOrder } from "../order.fixture.ts";
import { splitLinkedOrders } from "./splitLinkedOrders.ts";

/**
 * The cast leaves out the related data, which the split merely hands on.
 */
const recordOf = (order: Order, ...linked: Order[]) =>
  ({ order, linkedOrders: linked.map((each) => ({ order: each })) }) as CompletedOrderRecord;

const parent = completedOrder({ id: "parent", createdAt: "2026-03-01T18:00:00Z" });
const child = (id: string, createdAt: string) =>
  completedOrder({ id, createdAt, parentOrderId: "parent" });
// Compared as text, the later child would come first.
const early = child("early", "2026-03-01T20:00:00+01:00");
/**
 * Half an hour after the early one, whose 20:00+01:00 is 19:00 UTC.
 */
const late = child("late", "2026-03-01T19:30:00Z");
/**
 * The same moment as the late one: the sort is stable, so both keep the order of the record, with
 * the requested one first.
 */
const asLate = child("as late", "2026-03-01T19:30:00Z");

it.each([
  {
    record: "a parent",
    of: recordOf(parent, late, early),
    parentId: "parent",
    children: ["early", "late"],
  },
  {
    record: "a child",
    of: recordOf(late, parent, asLate),
    parentId: "parent",
    children: ["late", "as late"],
  },
  { record: "a child that comes alone", of: recordOf(late), parentId: "late", children: [] },
  {
    record: "a gift shop order",
    of: recordOf(completedOrder({ id: "gift", type: "GiftShop" }), parent),
    parentId: "gift",
    children: [],
  },
])("splits $record", ({ of, parentId, children }) => {
  const group = splitLinkedOrders(of);
  expect(group.parentOrder.id).toBe(parentId);
  expect(group.childOrders.map((order) => order.id)).toEqual(children);
});

it("fails for a group without its parent", () =>
  expect(() => splitLinkedOrders(recordOf(early, late))).toThrow(
    "Could not find the parent order.",
  ));
