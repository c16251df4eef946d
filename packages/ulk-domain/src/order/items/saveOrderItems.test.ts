/*
 * Runs saving of food against a demo server, from choosing items to what the order contains
 * afterwards. Each test starts with a fresh food order on a Wednesday afternoon, fills the
 * selection with `chooseFood` and usually sets a delivery with `pickUpFood` before saving.
 * Refusals come from the server's own stock and clock, or from `chain.interfere`, which has to be
 * set up before the request it answers. After a refusal the tests check both the error and the
 * repaired selection, and often that a second save succeeds.
 */
import { mira, startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { loadMemberRewards } from "../../member/account/memberRewards.ts";
import type { ShowtimesResponse } from "../../sales-api/contract/showtimes.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { startBookings } from "../booking.fixture.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getOrderRelatedItem } from "../contents/salesItems.ts";
import { setItemDeliveriesComment } from "../deliveries/chooseDeliveries.ts";
import { beginFoodOrder, chooseFood, pickUpFood } from "../food.fixture.ts";
import { abandonOrder } from "../lifecycle/abandonOrder.ts";
import { createStandardOrder } from "../lifecycle/createOrder.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isOrderActionInProgress } from "../lifecycle/inProgressActions.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { reloadOrder } from "../lifecycle/reloadOrder.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { createItemsRequest } from "./createItemsRequest.ts";
import { removeOrderItem } from "./editOrderItems.ts";
import { loadSiteItemProfile } from "./loadSiteItemProfile.ts";
import { saveOrderItems } from "./saveOrderItems.ts";
import { getSiteMenu, loadSiteMenu } from "./siteMenu.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { signIn, startAfresh } = startBookings(chain);
// Many tests provoke failures, so `console.error` prints nothing in the whole file.
vi.spyOn(console, "error").mockReturnValue();

const saving = "PUT orders/{orderId}/items";
/**
 * Counts requests, not successes: a save that was refused is included.
 */
const countSaves = async () =>
  (await chain.requests()).filter(({ operation }) => operation === saving).length;

/** Some discounts are for working days after lunch. */
const moveToAfternoon = async () => {
  const now = Date.parse((await chain.clock()).now);
  const afternoon = new Date(now);
  // Finds the next Wednesday, never today: on a Sunday (10 - 0) % 7 gives 3 days, on a Thursday 6,
  // and on a Wednesday the remainder is 0, so `|| 7` makes it a week. The clock therefore always
  // moves forwards.
  afternoon.setUTCDate(afternoon.getUTCDate() + ((10 - afternoon.getUTCDay()) % 7 || 7));
  // `setUTCHours` returns the new time in milliseconds. Seconds are left as they were, so the
  // difference is a whole number of minutes: from Tuesday 18:00 to Wednesday 13:00 it is 1140.
  await chain.moveClock({ minutes: (afternoon.setUTCHours(13, 0) - now) / 60_000 });
};

beforeEach(async () => {
  // `saveOrderItems` also saves the tip of a standard order, so tips are switched off to leave
  // only the items to look at.
  setOrderSettings({ tip: { isEnabled: false, includeSundryItems: false } });
  await startAfresh();
  await moveToAfternoon();
  await beginFoodOrder();
});

const getItemIds = () => getOrderItems().map(({ itemId }) => itemId);

it.each([
  {
    item: "popcorn-large",
    extras: ["rosemary", "tin-bucket", "butter", "napkins", "napkins"],
    price: 12,
  },
  { item: "hot-dog", extras: ["cheese-dip", "mustard", "jalapenos", "fried-onions"], price: 7.3 },
  { item: "hot-dog", extras: ["pickles", "pickles", "pickles"], price: 6.3 },
  { item: "popcorn-and-drink", extras: [], price: 9.9 },
  { item: "nachos", extras: ["cheese-dip", "cheese-dip", "sour-cream"], price: 8.88 },
  { item: "cola", extras: ["cola-large", "cola-large", "cola-small"], price: 5.5 },
])("calculates the price of $item with $extras like the till", async ({ item, extras, price }) => {
  // Two of the item are chosen, but the expected price is that of a single line.
  const chosen = chooseFood(item, extras, 2);
  expect(chosen[0]?.price.valueIncludingTax).toBe(price);
  pickUpFood();
  await saveOrderItems();
  expect(getOrder()?.items).toHaveLength(chosen.length);
  // The lines got their delivery only after they were chosen. `toEqual` treats an undefined
  // property like a missing one, so the delivery is left out of the comparison.
  expect(getOrderItems().map((line) => ({ ...line, deliveryId: undefined }))).toEqual(chosen);
});

it("sells the same things as each cinema does, also after an order at another", async () => {
  const sell = async (siteId: string) => {
    abandonOrder();
    await beginFoodOrder(siteId);
    chooseFood("popcorn-large", ["paprika", "paper-bag"]);
    chooseFood("cola", ["cola-large"]);
    const [pretzel] = chooseFood("pretzel-stick");
    const prices = getOrderItems().map(({ price }) => price.valueIncludingTax);
    pickUpFood();
    await saveOrderItems();
    const saved = getOrder()?.items?.map(({ price }) => price.valueIncludingTax);
    // Sets make the order of the saved lines irrelevant. They would also hide duplicates, which is
    // harmless while the three prices differ within each cinema.
    expect(new Set(saved)).toEqual(new Set(prices));
    return { prices, isWarm: getOrderRelatedItem(pretzel!.itemId)?.isPreparationRequired };
  };
  // The second cinema's menu is in the stores before the first one sells anything, so its 8.6 for
  // the popcorn would show up if it replaced the 7.5 of the first.
  await loadSiteItemProfile({ siteId: "schauburg" });
  expect(await sell("hafenspeicher")).toEqual({ prices: [7.5, 5.5, 4.2], isWarm: true });
  expect(await sell("schauburg")).toEqual({ prices: [8.6, 5.9, 4.2], isWarm: false });
  // The page of the menu stays as it is until the guest begins something else.
  abandonOrder();
  expect(getSiteMenu({ siteId: "schauburg" })).toBeDefined();
});

it("takes the same discount off food that is ordered with a ticket", async () => {
  const today = (await chain.clock()).now.slice(0, 10);
  const path = `GET showtimes/by-business-date/${today}?siteIds=hafenspeicher`;
  const { showtimes } = (await chain.send<ShowtimesResponse>(path)).body;
  const showtimeId = showtimes.at(-1)!.id;
  const site = { siteId: "hafenspeicher" };
  // Drops the food order begun before each test, so that the menu and its discounts are loaded
  // anew, this time by showtime instead of by site.
  resetDomainStores();
  await loadSiteMenu(site, showtimeId);
  await createStandardOrder(site);
  // The showtime is selected without seats or tickets, and has to be there before the food is
  // chosen, as the discount is looked up for the current selection.
  updateOrderSelections({ showtime: { showtimeId, seats: [], tickets: [] } });
  expect(chooseFood("nachos")).toMatchObject([{ discountId: "early-nachos" }]);
});

describe("a sold-out item", () => {
  it("is reduced to what is left, and the rest can be saved", async () => {
    chooseFood("salt-shaker", [], 3);
    // Not awaited yet, so that the action can be seen in progress.
    const saved = saveOrderItems();
    expect(isOrderActionInProgress()).toBe(true);
    await expect(saved).rejects.toMatchObject({
      errorCode: 40228,
      errorData: { itemAvailabilityErrors: [{ itemId: "salt-shaker", availableQuantity: 2 }] },
    });
    expect(isOrderActionInProgress()).toBe(false);
    expect(getItemIds()).toEqual(["salt-shaker", "salt-shaker"]);
    await saveOrderItems();
    expect(getOrder()?.items).toHaveLength(2);
    // Nothing has changed since the last save, so this one sends no request. The two that are
    // counted are the refused save and the successful one.
    await saveOrderItems();
    expect(await countSaves()).toBe(2);
  });

  it.each([
    {
      gone: "an extra that is left out",
      error: { itemId: "butter", status: "SoldOutIndefinitely" },
      data: { unavailableModifierIds: ["butter"], itemsWithInsufficientModifiersIds: [] },
      left: { "popcorn-large": 7.5, "hot-dog": 7.3, nachos: 7.92 },
    },
    {
      gone: "an extra that something needs",
      error: { itemId: "paper-bag", status: "SoldOutForCurrentBusinessDate" },
      data: {
        unavailableModifierIds: ["paper-bag"],
        itemsWithInsufficientModifiersIds: ["popcorn-large"],
      },
      left: { "hot-dog": 7.3, nachos: 7.92 },
    },
    {
      gone: "an extra of which two are left, from the last dish",
      error: { itemId: "cheese-dip", status: "InvalidQuantity", availableQuantity: 2 },
      data: { unavailableModifierIds: [], itemsWithInsufficientModifiersIds: [] },
      left: { "popcorn-large": 8.4, "hot-dog": 7.3, nachos: 6.72 },
    },
  ])("may be $gone", async ({ error, data, left }) => {
    // Together the dishes use three cheese dips, one on the hot dog and two on the nachos. With
    // two left, the last dish gives one up: nachos fall from 7.92 to 6.72 while the hot dog stays
    // at 7.3.
    chooseFood("popcorn-large", ["sea-salt", "paper-bag", "butter"]);
    chooseFood("hot-dog", ["pickles", "pickles", "cheese-dip"]);
    chooseFood("nachos", ["cheese-dip", "cheese-dip"]);
    pickUpFood();
    const body = { itemAvailabilityErrors: [error] };
    await chain.interfere(saving, { errorCode: 18111, body });
    await expect(saveOrderItems()).rejects.toMatchObject({ errorData: { ...body, ...data } });
    // Keyed by item, which works because each dish is chosen once; a second line of the same item
    // would overwrite the first.
    const getPrices = () =>
      Object.fromEntries(
        getOrderItems().map((line) => [line.itemId, line.price.valueIncludingTax]),
      );
    expect(getPrices()).toEqual(left);
    // The interference is used up by the first save, so this one reaches the server and shows that
    // the repaired selection is accepted at the same prices.
    await saveOrderItems();
    expect(getPrices()).toEqual(left);
  });

  it("is removed with the comment if nothing is left to prepare", async () => {
    chooseFood("hot-dog", ["mustard"]);
    chooseFood("water");
    pickUpFood();
    setItemDeliveriesComment("Two forks, please");
    await saveOrderItems();
    // Makes the selection differ from the saved order. Otherwise nothing would be sent, and the
    // refusal below would never be met.
    chooseFood("water");
    const itemAvailabilityErrors = [{ itemId: "hot-dog", status: "SoldOutIndefinitely" }];
    await chain.interfere(saving, { errorCode: 18111, body: { itemAvailabilityErrors } });
    await expect(saveOrderItems()).rejects.toMatchObject({ errorCode: 40228 });
    await saveOrderItems();
    expect(getOrder()?.items).toMatchObject([{ itemId: "water" }, { itemId: "water" }]);
  });
});

describe("an item whose price is no longer available", () => {
  it("is removed with its discount", async () => {
    chooseFood("nachos");
    chooseFood("popcorn-and-drink");
    pickUpFood();
    // Back from 13:00 to 09:00, when the discount on the nachos does not apply. The other item has
    // to survive.
    await chain.moveClock({ hours: -4 });
    await expect(saveOrderItems()).rejects.toMatchObject({ errorCode: 40234 });
    expect(getItemIds()).toEqual(["popcorn-and-drink"]);
    await saveOrderItems();
  });

  it("is removed with the member's reward; an expired one is never offered", async () => {
    await signIn(mira);
    runInAction(() => {
      stores.loyaltyTemporary.data.isMemberSignedIn = true;
    });
    const rewards = (await loadMemberRewards()).map(({ rewardId }) => rewardId);
    expect(rewards).toContain("free-popcorn");
    // The server lists "free-popcorn" as well, yet the other reward is used: being listed is not
    // enough to be offered.
    expect(chooseFood("popcorn-small")).toMatchObject([{ rewardId: "half-price-snack" }]);
    chooseFood("hot-dog", ["mustard"]);
    pickUpFood();

    // After the refusal the rewards are reloaded. This empty answer makes the reward unavailable,
    // so only the line that uses it goes.
    const noRewards = { memberRewards: [], relatedData: { rewards: [], items: [] } };
    await chain.interfere("GET members/current/rewards", { status: 200, body: noRewards });
    await chain.interfere(saving, { errorCode: 18112 });
    await expect(saveOrderItems()).rejects.toMatchObject({ errorCode: 40234 });
    expect(getItemIds()).toEqual(["hot-dog"]);

    // Another order may hold a reward that the server still lists. This one doesn't get it, but the food.
    await loadMemberRewards(true);
    expect(chooseFood("popcorn-small")).toMatchObject([{ rewardId: "half-price-snack" }]);
    await chain.interfere(saving, { errorCode: 18112 });
    await expect(saveOrderItems()).rejects.toMatchObject({ errorCode: 40234 });
    expect(getItemIds()).toEqual(["hot-dog"]);
    // The refused reward is remembered although the server still lists it, so the same popcorn now
    // comes at its normal price.
    expect(chooseFood("popcorn-small")[0]?.rewardId).toBeUndefined();
    pickUpFood();
    await saveOrderItems();
  });
});

it("keeps the selection on a bad network", async () => {
  chooseFood("water");
  await chain.interfere(saving, { status: 500, times: 3 });
  await expect(saveOrderItems()).rejects.toMatchObject({ statusCode: 500 });
  expect(getItemIds()).toEqual(["water"]);
  expect(isOrderActionInProgress()).toBe(false);
});

it("removes items that the server has saved though nobody knew it for a while", async () => {
  const [line] = chooseFood("water");
  // Saves the selection behind the app's back, as if the answer to its own request had been lost.
  await chain.send(`PUT orders/${getOrder()?.id}/items`, createItemsRequest());
  await chain.interfere(saving, { status: 500 });
  // Looking up the order fails too, so the app can't find out whether the save worked and reports
  // an unknown change instead of a plain failure.
  await chain.interfere("GET orders/{orderId}", { status: 500, times: 8 });
  await expect(saveOrderItems()).rejects.toMatchObject({ name: "UnknownChangeError" });
  // The app has to learn of the saved item first. Without it, an emptied selection would match the
  // order it knows, and the removal would not be sent.
  await expect.poll(() => getOrder()?.items).toHaveLength(1);
  removeOrderItem(line?.id ?? "");
  await saveOrderItems();
  expect((await reloadOrder()).items).toEqual([]);
});
