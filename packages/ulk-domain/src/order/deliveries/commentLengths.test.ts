/*
 * Pins how the configured maximum, the fixed caps and the prefix combine: the smallest limit wins,
 * and a long prefix takes it down to 0 at most.
 */
import { expect, it } from "vitest";
import { getDeliveryCommentMaxLength, getItemCommentMaxLength } from "./commentLengths.ts";

it.each([
  { maxLength: 25, item: 25, delivery: 25 },
  { maxLength: 500, item: 200, delivery: 100 },
  { maxLength: undefined, item: 200, delivery: 100 },
  { maxLength: 35, prefix: "Foyer: ", delivery: 35 },
  { maxLength: undefined, prefix: "Foyer: ", delivery: 93 },
  { maxLength: 35, prefix: "x".repeat(80), delivery: 20 },
  { maxLength: 35, prefix: "x".repeat(120), delivery: 0 },
])("of $maxLength characters, $delivery are left after '$prefix'", (given) => {
  // Rows with a prefix name no item limit, as a prefix shortens only the delivery comment.
  if (given.item) expect(getItemCommentMaxLength(given)).toBe(given.item);
  expect(getDeliveryCommentMaxLength(given, given.prefix)).toBe(given.delivery);
});
