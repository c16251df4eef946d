/*
 * Compares pairs of values with the three equality functions, whose treatment of order differs:
 * isDeepEqual and haveSameElements ignore it in the outermost lists, areListsEqual does not. The
 * last test covers removeNullish, which prepares content for such a comparison.
 */
import { expect, it } from "vitest";
import { areListsEqual, haveSameElements, isDeepEqual } from "./isDeepEqual.ts";
import { removeNullish } from "./objects.ts";

it.each([
  { a: { x: { y: 1 } }, b: { x: { y: 1 } }, equal: true },
  { a: { x: 1 }, b: { x: 1, y: 2 }, equal: false },
  { a: { x: undefined }, b: { y: undefined }, equal: false },
  { a: { x: [1, 2] }, b: { x: [2, 1] }, equal: true },
  { a: 1, b: "1", equal: false },
  { a: new Date(0), b: new Date(0), equal: false },
])("$a and $b are equal: $equal", ({ a, b, equal }) => expect(isDeepEqual(a, b)).toBe(equal));

// In the second row the first "A1" uses up its only partner, so the second finds none although the
// lengths match.
it.each([
  { a: ["A1", "A2"], b: ["A2", "A1"], sameOrder: false, sameElements: true },
  { a: ["A1", "A1", "A2"], b: ["A1", "A2", "A2"], sameOrder: false, sameElements: false },
  { a: [{ id: 1 }, { id: 2 }], b: [{ id: 2 }, { id: 1 }], sameOrder: false, sameElements: true },
  { a: [[1, 2], { id: 1 }], b: [[1, 2], { id: 1 }], sameOrder: true, sameElements: true },
  { a: [], b: [undefined], sameOrder: false, sameElements: false },
])("compares the lists $a and $b", ({ a, b, sameOrder, sameElements }) => {
  expect(areListsEqual(a, b)).toBe(sameOrder);
  expect(haveSameElements(a, b)).toBe(sameElements);
});

it("compares content without empty fields, but with the order of lists", () => {
  const content = { tabs: ["films", "food"], title: null, card: { text: undefined, size: 0 } };
  // Lists become records keyed by index, so a changed order counts as a difference even for
  // isDeepEqual.
  expect(removeNullish(content)).toEqual({ tabs: { 0: "films", 1: "food" }, card: { size: 0 } });
});
