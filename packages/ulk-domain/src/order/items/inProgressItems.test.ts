/*
 * Follows items from being customised to the order lines they become, against a running demo
 * chain. The chain, the order settings and the food order are set up once and shared by the tests.
 * Before each test only the items in progress and the cart are emptied, so other changes, such as
 * those to menu data, are not undone by that step.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { startBookings } from "../booking.fixture.ts";
import { getItemModifierGroup, getSalesItem } from "../contents/salesItems.ts";
import { beginFoodOrder, chooseFood } from "../food.fixture.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { addInProgressItemsToOrder, clearOrderItemSelections } from "./editOrderItems.ts";
import {
  addInProgressItem,
  clearInProgressItems,
  getInProgressItem,
  getInProgressItemsTotalPrice,
  setInProgressItemComment,
  setInProgressItemQuantity,
} from "./inProgressItems.ts";
import {
  getAllowedModifierQuantity,
  getInProgressModifierGroup,
  updateInProgressModifier,
} from "./inProgressModifiers.ts";
import { getAllowedOptionQuantity, updateInProgressOption } from "./inProgressOptions.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);
vi.spyOn(console, "error").mockReturnValue();

beforeAll(async () => {
  // The last case of the table below runs into this cap: 150 are asked for and 99 are chosen.
  setOrderSettings({ maximumModifiersPerItem: 99 });
  await startAfresh();
  await beginFoodOrder();
});
beforeEach(() => {
  clearInProgressItems();
  clearOrderItemSelections();
});

const getButton = (itemId: string) => ({ itemId, prices: getSalesItem(itemId)!.prices });
const choose = (groupId: string, itemId: string, quantity: number) =>
  updateInProgressModifier(groupId, getItemModifierGroup(groupId)!.quantityLimit, quantity, itemId);

// The expected quantities default to the choices, so a case states them only where the rules
// change something. The max belongs to the first modifier of the choices and is a total, not what
// can still be added: next to one portion of napkins, butter may reach 2, whether it stands at 1
// or already at 2.
it.each([
  {
    rule: "one replaces the other",
    group: "syrup",
    choices: { "caramel-syrup": 1, "hazelnut-syrup": 1 },
    chosen: { "caramel-syrup": 0, "hazelnut-syrup": 1 },
    max: 0,
  },
  {
    rule: "others count towards the limit",
    group: "on-top",
    choices: { butter: 1, napkins: 1 },
    max: 2,
  },
  { rule: "the limit is reached", group: "on-top", choices: { butter: 2, napkins: 1 }, max: 2 },
  {
    rule: "only the chain's own limit applies",
    group: "dips",
    choices: { "sour-cream": 150 },
    chosen: { "sour-cream": 99 },
    max: 99,
  },
])("lets the guest choose modifiers: $rule", ({ group, choices, chosen = choices, max }) => {
  // Each group is tried on an item that offers it.
  const items = { syrup: "coffee", "on-top": "popcorn-large", dips: "nachos" };
  addInProgressItem(getButton(items[group as keyof typeof items]));
  for (const [itemId, quantity] of Object.entries(choices)) choose(group, itemId, quantity);
  const { modifiers } = getInProgressModifierGroup(group);
  const quantities = Object.fromEntries(modifiers.map((one) => [one.itemId, one.quantity]));
  // Modifiers that the case doesn't mention are ignored by this comparison.
  expect(quantities).toMatchObject(chosen);
  const [first = ""] = Object.keys(choices);
  expect(getAllowedModifierQuantity(getItemModifierGroup(group)!, first).max).toBe(max);
});

it("can't be ordered until the required modifiers are chosen", () => {
  addInProgressItem(getButton("ice-cream"));
  choose("scoops", "vanilla", 2);
  // Two scoops are too few, and the third one below completes the group. The failed attempt leaves
  // the cart as it was, since the lines are created before the order selections are updated.
  expect(addInProgressItemsToOrder).toThrow("is not yet ready to be added to an order");
  choose("scoops", "pistachio", 1);
  expect(addInProgressItemsToOrder()).toMatchObject([{ price: { valueIncludingTax: 6 } }]);
});

it("changes all copies together and adds each as a separate line", () => {
  addInProgressItem(getButton("pretzel-stick"));
  setInProgressItemQuantity(getButton("pretzel-stick"), 3);
  setInProgressItemComment("Without salt");
  // Three copies at 4.20 each.
  expect(getInProgressItemsTotalPrice().valueIncludingTax).toBe(12.6);
  const lines = addInProgressItemsToOrder();
  expect(lines.map(({ comment }) => comment)).toEqual(Array(3).fill("Without salt"));
  // All copies are one record in the store, so the distinct ids must come from creating the lines.
  expect(new Set(lines.map(({ id }) => id)).size).toBe(3);
  // Adding to the order doesn't clear the items in progress, so they are still there to be set to
  // 0.
  setInProgressItemQuantity(getButton("pretzel-stick"), 0);
  expect(getInProgressItem()).toBeUndefined();
});

it("offers as many options as the order has room for", () => {
  chooseFood("water", [], 2);
  addInProgressItem(getButton("cola"));
  // A parent item is not valid until an option is chosen.
  expect(getInProgressItem()?.isValid).toBe(false);
  updateInProgressOption(getButton("cola-small"), 1);
  expect(getInProgressItem()?.isValid).toBe(true);
  const allowed = (itemId: string) => getAllowedOptionQuantity(getButton(itemId), 5);
  // Of the 5 passed in, the two waters leave 3 for the small cola, including the one already
  // chosen. The large cola gets 5 - 2 - 1 = 2.
  expect(allowed("cola-small")).toEqual({ max: 3, selectedQuantity: 1 });
  expect(allowed("cola-large")).toEqual({ max: 2, selectedQuantity: 0 });
});

it("sends a comment only with the options that the kitchen prepares", () => {
  // Merged before the options are chosen, because the lines read this flag from the item held in
  // the in-progress record, not from the menu.
  const bottled = { ...getSalesItem("cola-large")!, isPreparationRequired: false };
  mergeMenuRelatedData({ items: [bottled] }, getMenuPlace(), 10);
  addInProgressItem(getButton("cola"));
  for (const option of ["cola-small", "cola-large"]) updateInProgressOption(getButton(option), 1);
  setInProgressItemComment("No ice");
  const comments = addInProgressItemsToOrder().map(({ comment }) => comment);
  expect(comments).toEqual(["No ice", undefined]);
});
