/*
 * Sends a small menu with broken entries through dropInvalidMenuEntries and checks each place that
 * lists entries: page buttons, options, modifier groups and modifiers. The same dishes are used in
 * three of these places, and only the cola may remain of them.
 */
import { expect, it } from "vitest";
import type { ItemProfileResponse } from "../../sales-api/contract/items.ts";
import { dropInvalidMenuEntries } from "./dropInvalidMenuEntries.ts";

/**
 * An amount of 0 is still a price, whereas the empty price object of unpriced has no amount.
 */
const priced = (itemId: string, ...others: object[]) => ({
  itemId,
  prices: [{ isDefault: true, price: { valueIncludingTax: 0 } }, ...others],
});
const unpriced = (itemId: string) => ({ itemId, prices: [{ isDefault: true, price: {} }] });
const withoutPrices = (itemId: string) => ({ itemId, prices: [] });

it("sells the rest of a menu whose editor has left items without a name, a price or their extras", () => {
  // The second price has no amount and must go, while the cola itself stays with its default
  // price.
  const cola = priced("cola", { rewardId: "free", price: {} });
  const dishes = [priced("nameless"), cola, withoutPrices("popcorn"), unpriced("nachos")];
  const extras = [{ itemModifierGroupId: "gone" }, { itemModifierGroupId: "toppings" }];
  const response = {
    itemProfile: {
      pages: [{ number: 1, buttons: [...dishes, withoutPrices("menu")] }],
      orderTipOptions: [],
    },
    relatedData: {
      items: [
        { id: "cola", type: "Normal", modifierGroups: extras },
        { id: "popcorn", type: "Normal", modifierGroups: [] },
        { id: "nachos", type: "Normal", modifierGroups: [] },
        { id: "menu", type: "ParentSales", modifierGroups: [], options: dishes },
      ],
      itemModifierGroups: [{ id: "toppings", modifiers: dishes }],
    },
  };
  const { itemProfile, relatedData } = dropInvalidMenuEntries(
    response as unknown as ItemProfileResponse,
  );
  expect(itemProfile.pages[0]?.buttons).toEqual([priced("cola"), withoutPrices("menu")]);
  expect(relatedData.items[0]?.modifierGroups).toEqual([{ itemModifierGroupId: "toppings" }]);
  // The menu is still at index 3, because the items themselves are kept and only entries that
  // refer to them are dropped.
  expect(relatedData.items[3]?.options).toEqual([priced("cola")]);
  expect(relatedData.itemModifierGroups[0]?.modifiers).toEqual([priced("cola")]);
});
