/*
 * Checks which price an item, an option and a modifier get as rewards and discounts are used up,
 * expire or disappear. The tests share one set of prices and an order fixture, and fill the order
 * with lines that use the promotions. They then read the results through the pricing, menu and
 * option code, so they cover how these work together.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import type { Item, ItemPrice } from "../../sales-api/contract/items.ts";
import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getModifierPriceForButton } from "../items/buttonPrices.ts";
import { addInProgressItem } from "../items/inProgressItems.ts";
import { getAllowedOptionQuantity, updateInProgressOption } from "../items/inProgressOptions.ts";
import { getSellableItemProfilePages } from "../items/sellableItems.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { storeTickets } from "../tickets.fixture.ts";
import { getLowestPrice } from "./itemPrices.ts";
import { getItemPromotionCap } from "./itemPromotions.ts";

// Prices that can't be sold and items left without a price are expected here, and the pricing code
// logs both.
vi.spyOn(console, "warn").mockReturnValue();
vi.spyOn(console, "error").mockReturnValue();
// The house discount has no restrictions, so this maximum is what limits it to 3 lines.
beforeEach(() => setOrderSettings({ maximumItemsPerOrder: 3 }));

/**
 * A price without extra fields is the default one; any extra field makes it a promotion that isn't
 * the default.
 */
const price = (amount: number, more: Partial<ItemPrice> = {}): ItemPrice => ({
  price: { valueIncludingTax: amount, valueExcludingTax: amount, tax: 0 },
  isDefault: Object.keys(more).length === 0,
  restrictions: [],
  ...more,
});
const calculation = { type: "PercentageOff", percentageOff: 20 } as const;
const discount = { amountSaved: price(1).price, calculation };
const discounted = price(4, { restrictions: ["Discount"], discountId: "house", discount });
const rewarded = price(3, { restrictions: ["MemberReward"], rewardId: "treat" });
/**
 * The cheapest comes last, so the tests can't pass by taking the first price.
 */
const prices = [price(5), discounted, rewarded];

const cake = (fields: Partial<OrderItemLine>) => ({ itemId: "cake", ...fields }) as OrderItemLine;
const withReward = cake({ rewardId: "treat" });
const withDiscount = cake({ discountId: "house" });
/** Uses the reward too. */
const asMember = cake({ discountId: "members" });

/**
 * The member's reward pays for 2 items. It stays in the member's list even when a test passes no
 * `rewards`, which is how a deleted reward is set up.
 */
const order = (
  items: OrderItemLine[],
  expiresAt = "2999-01-01T00:00:00Z",
  rewards = [{ id: "treat" }],
) =>
  storeTickets({
    order: { items },
    discounts: [
      { id: "house" },
      { id: "members", restrictions: ["MemberReward"], rewardIds: ["treat"] },
    ],
    rewards,
    memberRewards: [
      { rewardId: "treat", expiresAt, availableQuantity: { isUnlimited: false, value: 2 } },
    ],
  });

describe("an item is sold for", () => {
  // One line uses the reward directly and one through the members' discount, so 2 - 2 leaves none.
  const usedUp = [withReward, asMember];
  // A single member line leaves 2 - 1 = 1 use of the reward, so the price of 3 still applies.
  // Without the reward the house discount gives 4, and three lines with that discount use up its
  // 3, which leaves the normal price of 5.
  it.each([
    { when: "a reward pays for some of it", items: [asMember], lowest: 3 },
    { when: "the reward is used up", items: usedUp, lowest: 4 },
    { when: "the reward has expired", items: [], expiresAt: "2020-01-01T00:00:00Z", lowest: 4 },
    { when: "the chain has deleted the reward", items: [], rewards: [], lowest: 4 },
    {
      when: "the discount is used up too",
      items: [...usedUp, withDiscount, withDiscount, withDiscount],
      lowest: 5,
    },
  ])("$lowest when $when", ({ items, expiresAt, rewards, lowest }) => {
    order(items, expiresAt, rewards);
    expect(getLowestPrice(prices)?.price.valueIncludingTax).toBe(lowest);
  });

  it("no price with two restrictions or an inherited one, and for the first of equal prices", () => {
    order([]);
    // These two are the cheapest but can't be sold: one has two restrictions, and inherited prices
    // are for modifiers only.
    const both = price(1, { restrictions: ["Discount", "MemberReward"], discountId: "house" });
    const inherited = price(2, { restrictions: ["InheritedDiscount"], discountId: "house" });
    expect(getLowestPrice([both, inherited])).toBeUndefined();
    const [first, second] = [price(5), price(5)];
    // The two prices have equal contents, so only a comparison by identity shows that the first
    // was taken.
    expect(getLowestPrice([both, first, inherited, second])).toBe(first);
  });
});

it("is no longer on the menu when the reward for it has ended meanwhile", () => {
  // The reward ends in a minute, and the item's only price depends on it.
  order([], new Date(Date.now() + 60_000).toISOString());
  const item = { id: "cake", type: "Normal" } as Item;
  mergeMenuRelatedData({ items: [item] }, {}, 10);
  const treat = { itemId: "cake", prices: [{ ...rewarded, isDefault: true }], displayPriority: 1 };
  const pages = [{ number: 1, title: { text: "Sweets", translations: [] }, buttons: [treat] }];
  const getMenu = () => getSellableItemProfilePages(pages, [], undefined, true);
  const menu = getMenu();
  expect(menu).toEqual(pages);
  // The same object comes back as long as nothing changes, so the next step also shows that
  // passing time alone renews a remembered menu.
  expect(getMenu()).toBe(menu);
  // Moves the clock two minutes on, past the end of the reward.
  vi.useFakeTimers({ now: Date.now() + 120_000 });
  expect(getMenu()).toEqual([]);
  vi.useRealTimers();
});

it("includes the selected lines in what a discount allows", () => {
  order([withDiscount, { ...withDiscount, itemId: "pie" }, withReward]);
  // Two of the 3 discounted lines are taken, by a cake and a pie, which leaves 1. Counting the
  // selected lines adds the discounted cake but neither the pie nor the cake paid by the reward,
  // which gives 2.
  expect(getItemPromotionCap(discounted, "cake")).toBe(1);
  expect(getItemPromotionCap(discounted, "cake", true)).toBe(2);
  // A normal price has no promotion, so its cap is 0 whatever is selected.
  expect(getItemPromotionCap(price(5), "cake", true)).toBe(0);
});

it("is offered as an option as often as a reward pays, whichever option the guest takes", () => {
  order([]);
  // This discount needs the same reward as the small option's price, so both options draw on the
  // same 2 uses.
  const asMembers = price(3, { restrictions: ["Discount"], discountId: "members" });
  const small = { itemId: "small", prices: [price(5), rewarded], displayPriority: 1 };
  const large = { itemId: "large", prices: [price(6), asMembers], displayPriority: 2 };
  const items = [
    { id: "cola", type: "ParentSales", options: [small, large] },
    { id: "small", type: "Normal" },
    { id: "large", type: "Normal" },
  ] as Item[];
  mergeMenuRelatedData({ items }, {}, 10);
  addInProgressItem({ itemId: "cola", prices: [] });
  updateInProgressOption(small, 1);
  // The small option already takes one use, so it can go up to 2 while the large one can only have
  // the use that is left. The 9 passed in is too high to matter.
  expect([small, large].map((one) => getAllowedOptionQuantity(one, 9).max)).toEqual([2, 1]);
});

describe("a modifier costs", () => {
  // The normal price of 2 with 20 percent off.
  const inherited = price(1.6, { restrictions: ["InheritedDiscount"], discountId: "house" });
  const paidBy = (rewardId: string, amount: number) =>
    price(amount, { restrictions: ["InheritedMemberReward"], rewardId });
  const modifier = {
    itemId: "cream",
    prices: [price(2), inherited, paidBy("other", 0.5), paidBy("treat", 1)],
  };
  const specialPrice = { type: "SpecialPrice", specialPrice: 4 } as const;
  // In both cases the discounted price of 4 is the item's lowest. Only a percentage carries over
  // to the modifier; at a special price it costs its normal 2. The reward prices of 0.5 and 1
  // don't apply, as no reward pays for the item.
  it.each([
    { cost: 1.6, item: "with a percentage off", calculation },
    { cost: 2, item: "at a special price", calculation: specialPrice },
  ])("$cost on an item $item", ({ cost, ...one }) => {
    order([]);
    const reduced = { ...discounted, discount: { ...discount, calculation: one.calculation } };
    const button = { itemId: "cake", prices: [price(5), reduced] };
    expect(getModifierPriceForButton(button, modifier).price.valueIncludingTax).toBe(cost);
  });

  // The item is sold at 3 through the reward "treat", so the modifier's price for that reward
  // applies. The cheaper 0.5 belongs to another reward and must be ignored.
  it("1 on an item that the same reward pays for", () => {
    order([]);
    const button = { itemId: "cake", prices: [price(5), rewarded] };
    expect(getModifierPriceForButton(button, modifier).price.valueIncludingTax).toBe(1);
  });
});
