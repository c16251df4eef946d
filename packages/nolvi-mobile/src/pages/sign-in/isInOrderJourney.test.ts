/*
 * Checks which sign-in paths count as part of an order: a showtime path even with an empty cart, a
 * food path with something in it, a membership path not even then.
 */
import { expect, it, vi } from "vitest";
import { isInOrderJourney } from "./isInOrderJourney.ts";

/**
 * Hoisted because vi.mock moves above the imports; each row sets the count before it asks.
 */
const cart = vi.hoisted(() => ({ count: 0 }));
vi.mock("ulk-domain/order/contents", () => ({ getOrderCartCount: () => cart.count }));

it.each([
  { pathname: "/showtime/sign-in", count: 0, isOrdering: true },
  { pathname: "/food-and-drink/sign-in", count: 1, isOrdering: true },
  { pathname: "/food-and-drink/sign-in", count: 0, isOrdering: false },
  { pathname: "/membership/sign-in", count: 1, isOrdering: false },
])("with $count in the cart, $pathname is in an order: $isOrdering", (row) => {
  cart.count = row.count;
  expect(isInOrderJourney(row.pathname)).toBe(row.isOrdering);
});
