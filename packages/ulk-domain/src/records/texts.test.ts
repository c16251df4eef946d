/*
 * Pins down how names change case, how numbers take their decimals from a step, and the form of a
 * UUID. The tables run the pure functions of `texts.ts` row by row, so each row stands alone.
 */
import { expect, it } from "vitest";
import { createUuid } from "./createUuid.ts";
import { toCamelCase, toFixedByStep, toKebabCase, toPascalCase } from "./texts.ts";

it.each([
  { text: "", camel: "", pascal: "", kebab: "" },
  {
    text: "in seat delivery",
    camel: "inSeatDelivery",
    pascal: "InSeatDelivery",
    kebab: "in seat delivery",
  },
  { text: "Seat-Type 2", camel: "seatType2", pascal: "SeatType2", kebab: "seat-type 2" },
  { text: "ItemID", camel: "itemID", pascal: "ItemID", kebab: "item-id" },
  { text: "ABC", camel: "aBC", pascal: "ABC", kebab: "abc" },
  {
    text: "counterPickup",
    camel: "counterPickup",
    pascal: "CounterPickup",
    kebab: "counter-pickup",
  },
])("writes '$text' in other cases", ({ text, camel, pascal, kebab }) => {
  expect(toCamelCase(text)).toBe(camel);
  expect(toPascalCase(text)).toBe(pascal);
  expect(toKebabCase(text)).toBe(kebab);
});

// The step sets the decimals but doesn't round to its multiples: 0.1 has one, so 1.25 becomes
// "1.3".
it.each([
  { value: 3, step: 0.5, text: "3.0" },
  { value: 1.25, step: 0.1, text: "1.3" },
  { value: 7, step: 1, text: "7" },
])("formats $value with steps of $step as $text", ({ value, step, text }) =>
  expect(toFixedByStep(value, step)).toBe(text),
);

it("creates random UUIDs of version 4", () => {
  expect(createUuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(createUuid()).not.toBe(createUuid());
});
