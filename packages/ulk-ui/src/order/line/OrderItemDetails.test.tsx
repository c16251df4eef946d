/*
 * Checks the lines that OrderItemDetails draws, by comparing the text of the li elements in a real
 * page. Each case gives the fields that differ from a plain popcorn line at 7.50 and the texts
 * expected for them; an empty list means that nothing is drawn.
 */
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { createExampleItem, exampleMoney, storeExampleOrder } from "../exampleOrder.ts";
import { OrderItemDetails } from "./OrderItemDetails.tsx";

// Comes before the cases, since names such as Sea salt are looked up in the stored order.
storeExampleOrder();

/**
 * One salt for each price, in a single group: (1, 0, 1) gives three, shown as two for 2 × $1.00
 * and one free.
 */
const withExtras = (...prices: number[]): Partial<OrderItemLine> => ({
  modifierGroups: [
    {
      itemModifierGroupId: "extras",
      modifiers: prices.map((price) => ({
        itemId: "salt",
        price: exampleMoney(price),
        amountSaved: exampleMoney(0),
      })),
    },
  ],
});
const weighing = (weight: number) =>
  ({ type: "WeightBased", weight, unitAbbreviation: "kg" }) as const;

test.each<{ what: string; fields: Partial<OrderItemLine>; lines: string[] }>([
  { what: "no extras", fields: {}, lines: [] },
  { what: "free extras", fields: withExtras(0, 0), lines: ["2x Sea salt"] },
  {
    what: "extras at two prices",
    fields: withExtras(1, 0, 1),
    lines: ["2x Sea salt ($2.00)", "1x Sea salt"],
  },
  {
    what: "an extra that the order doesn't describe",
    fields: {
      modifierGroups: [
        {
          itemModifierGroupId: "extras",
          modifiers: [{ itemId: "?", price: exampleMoney(1), amountSaved: exampleMoney(0) }],
        },
      ],
    },
    lines: ["1x ($1.00)"],
  },
  { what: "half a kilo", fields: weighing(0.5), lines: ["0.50 kg"] },
  { what: "two kilos returned", fields: weighing(-2), lines: ["2 kg"] },
  { what: "a wish", fields: { comment: "Hot, please" }, lines: ['"Hot, please"'] },
])("an item with $what", async ({ fields, lines }) => {
  await draw(<OrderItemDetails itemLine={createExampleItem("popcorn", 7.5, fields)} />);
  const shown = [...document.querySelectorAll<HTMLElement>("li")];
  // Compares number and order too, so a surplus line fails the case.
  expect(shown.map((line) => line.innerText)).toEqual(lines);
});
