/*
 * Tests which ticket options are sellable, how many tickets a promotion still allows, how often
 * rewards and discounts can be used, and when a redemption expires soon. The tests run against the
 * real stores, which store() fills with the shared records below before anything is read. The
 * expected numbers follow from those records together with the tickets that a test puts into the
 * order, so a change to one record can shift results in several tables.
 */
import { runInAction } from "mobx";
import { beforeEach, describe, expect, it, vi } from "vitest";
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { createLoadable } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { line, option, showtimeId, storeTickets } from "../tickets.fixture.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getRewardAvailableQuantity } from "./rewards.ts";
import { getSellableTicketOptions } from "./sellableTickets.ts";
import { isRedemptionExpiringSoon } from "./ticketPromotions.ts";
import { limitTicketsByPromotions } from "./ticketPromotionLimits.ts";
import { getDiscountQuantityLimit } from "./discounts.ts";

/**
 * Keeps expected warnings out of the test output and records them for the check of the message
 * below.
 */
const warned = vi.spyOn(console, "warn").mockReturnValue();
beforeEach(() => setOrderSettings({ ticketingMode: "TicketFirst" }));

const unlimited = { isUnlimited: true };
const quantity = (value: number) => ({ isUnlimited: false, value });
/**
 * Negative days give a time in the past, which is how an expired reward is made.
 */
const afterDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

/**
 * "member" depends on the reward "twice", so its limit follows from how often that can be used.
 */
const discounts = [
  { id: "open" },
  { id: "member", restrictions: ["MemberReward" as const], rewardIds: ["twice"] },
  { id: "available", restrictions: ["Availability" as const] },
  { id: "voucher", restrictions: ["Voucher" as const] },
];
/**
 * "granted" and "bought" differ in what lets them be used: the first relies on the server's answer
 * for the showtime, the second has a cost and no such restriction, so getUsableRewards drops it.
 */
const rewards = [
  { id: "twice", limitPerOrder: 2 },
  { id: "free" },
  { id: "evening", limitPerShowtime: 3 },
  { id: "granted", restrictions: ["MemberRewardAvailability" as const] },
  { id: "bought", balanceCost: { balanceTypeId: "points", units: 5 } },
];
/**
 * "twice" is held three times, once expired. The two that remain allow 2 uses per order each, 4
 * together.
 */
const memberRewards = [
  { rewardId: "twice", availableQuantity: unlimited },
  { rewardId: "twice", availableQuantity: unlimited },
  { rewardId: "twice", availableQuantity: unlimited, expiresAt: afterDays(-1) },
  { rewardId: "free", availableQuantity: unlimited },
  { rewardId: "evening", availableQuantity: unlimited },
  { rewardId: "granted", availableQuantity: unlimited },
  { rewardId: "bought", availableQuantity: quantity(1) },
];
/** What the server grants with a reward that is limited to showtimes. */
const granted = {
  rewardId: "granted",
  ticketTypes: Object.entries({ "stalls child": 9, "stalls adult": 4 }).map(
    ([ticketTypeId, value]) => ({
      ticketTypeId,
      isAvailable: true,
      availableQuantity: quantity(value),
    }),
  ),
};
/**
 * Only "full" gets redemption details in store(). "empty" has the same type code, so it is still
 * offered as a source for a FILM price.
 */
const vouchers = ["full", "empty"].map((id) => ({ id, type: "Ticket", voucherTypeCode: "FILM" }));
/**
 * Shared by the card in the order; its scheme id has to match that of the site's scheme and of the
 * price in the first table.
 */
const schemeCard = { type: "ThirdPartyMemberCard", thirdPartyMemberSchemeId: "club" };

/**
 * The given records are spread last, so a test can replace defaults such as memberRewards. The
 * details are added after storeTickets, in one action.
 */
const store = (records: Parameters<typeof storeTickets>[0]) => {
  const order = { vouchers, ticketRedemptionCards: [{ id: "card", ...schemeCard }] } as object;
  storeTickets({ discounts, rewards, memberRewards, order, ...records });
  runInAction(() => {
    const { order: orders, salesData, loyaltyTemporary } = stores;
    loyaltyTemporary.data.memberRewardAvailabilitiesByShowtimeId.set(
      showtimeId,
      createLoadable([granted], 10),
    );
    // Three redemptions in total: with one ticket in the order paid by the voucher, 2 are left.
    const details = { addedAt: "", availableRedemptions: 3 };
    orders.data.orderVoucherRedemptionDetailsById.set("full", { voucherId: "full", ...details });
    // The card allows 4 places for a type that is available, while "balcony adult" is unavailable
    // and so ends up with 0 in spite of its quantity.
    orders.data.orderTicketRedemptionCardRedemptionDetailsById.set("card", {
      ticketRedemptionCardId: "card",
      addedAt: "",
      ticketTypeAvailabilities: ["stalls adult", "stalls pair", "balcony adult"].map(
        (ticketTypeId) => ({
          ticketTypeId,
          isAvailable: ticketTypeId !== "balcony adult",
          availableQuantity: quantity(4),
        }),
      ),
    });
    // The limit of 3 seats per card is lower than the 4 places per type, so it decides in the
    // cases with a card.
    salesData.data.thirdPartyMemberSchemesBySiteId.set(
      "site",
      createLoadable(
        [{ id: "club", name: { text: "", translations: [] }, seatLimitPerCard: quantity(3) }],
        10,
      ),
    );
  });
};

describe("a price", () => {
  // An empty list of sources means that the price isn't sellable. Two vouchers of the right type
  // give two options for the same price.
  it.each<{ price: Partial<TicketPrice>; sources: TicketSource[]; warning?: string }>([
    { price: {}, sources: [{}] },
    { price: { restrictions: ["Member"] }, sources: [{}] },
    {
      price: { restrictions: ["MemberReward"], rewardId: "free" },
      sources: [{ rewardId: "free" }],
    },
    { price: { restrictions: ["MemberReward"], rewardId: "bought" }, sources: [] },
    {
      price: { restrictions: ["Discount"], discountId: "open" },
      sources: [{ discountId: "open" }],
    },
    { price: { restrictions: ["Discount"], discountId: "voucher" }, sources: [] },
    {
      price: { restrictions: ["Voucher"], voucherTypeCodes: ["FILM"] },
      sources: [{ voucherId: "full" }, { voucherId: "empty" }],
    },
    { price: { restrictions: ["Voucher"], voucherTypeCodes: ["FAMILY"] }, sources: [] },
    {
      price: { restrictions: ["ThirdPartyMemberCard"], thirdPartyMemberSchemeId: "club" },
      sources: [{ ticketRedemptionCardId: "card" }],
    },
    { price: { restrictions: ["MemberSubscriptionCard"], subscriptionId: "club" }, sources: [] },
    {
      price: { restrictions: ["Voucher", "Discount"] },
      sources: [],
      warning: "as it has multiple exclusive restrictions: Voucher, Discount.",
    },
    {
      price: { restrictions: ["Staff" as never] },
      sources: [],
      warning: "with unknown restriction 'Staff'.",
    },
  ])("with $price can be bought with $sources", ({ price, sources, warning }) => {
    // toEqual ignores properties that are undefined, so the price and booking fee of the options
    // needn't be listed.
    store({ ticketPrices: [{ ticketTypeId: "stalls adult", ...price }] });
    expect(getSellableTicketOptions(showtimeId)).toEqual(
      sources.map((source) => ({ ticketTypeId: "stalls adult", ...source })),
    );
    // Only the last warning is looked at, so the one expected has to come from the call just made.
    if (warning) expect(String(warned.mock.lastCall)).toContain(warning);
  });
});

// "free" is an ordinary reward. For "granted" the server's answer stays in the store, so the offer
// has to end because of the expiry alone.
it.each(["free", "granted"])(
  "is no longer offered when the reward %s has ended meanwhile",
  (id) => {
    const price = { ticketTypeId: "stalls adult", restrictions: ["MemberReward" as const] };
    const held = { rewardId: id, availableQuantity: unlimited, expiresAt: afterDays(1) };
    store({ ticketPrices: [{ ...price, rewardId: id }], memberRewards: [held] });
    const offered = getSellableTicketOptions(showtimeId);
    expect(offered).toHaveLength(1);
    // The same array as before, not just an equal one: asking again without a change must not
    // create new options.
    expect(getSellableTicketOptions(showtimeId)).toBe(offered);
    // The clock jumps to two days from now, past the expiry after one day, without any change to
    // the store. This proves that sellability is checked again on reading.
    vi.useFakeTimers({ now: Date.parse(afterDays(2)) });
    expect(getSellableTicketOptions(showtimeId)).toEqual([]);
    // Later tests compute their dates from Date.now(), so the real clock has to be back.
    vi.useRealTimers();
  },
);

// Room counts people, left counts tickets. A pair admits two, so 7 places leave 3 pairs. "evening"
// leaves 2 of its 3 per showtime, "granted" 3 of the 4 for adults, and the card 2 of its 3 seats,
// which is 1 pair.
it.each([
  { type: "stalls adult", source: {}, room: 7, left: 7 },
  { type: "stalls pair", source: {}, room: 7, left: 3 },
  { type: "stalls adult", source: { discountId: "member" }, room: 20, left: 3 },
  { type: "stalls adult", source: { rewardId: "twice" }, room: 20, left: 2 },
  { type: "stalls adult", source: { rewardId: "free" }, room: 9, left: 9 },
  { type: "stalls adult", source: { rewardId: "evening" }, room: 20, left: 2 },
  { type: "stalls adult", source: { rewardId: "granted" }, room: 20, left: 3 },
  { type: "stalls adult", source: { voucherId: "full" }, room: 20, left: 2 },
  // A voucher pays for packages too, however many people they admit.
  { type: "stalls family", source: { voucherId: "full" }, room: 20, left: 2 },
  { type: "stalls adult", source: { ticketRedemptionCardId: "card" }, room: 20, left: 2 },
  { type: "stalls pair", source: { ticketRedemptionCardId: "card" }, room: 20, left: 1 },
  { type: "balcony adult", source: { ticketRedemptionCardId: "card" }, room: 20, left: 0 },
])("$source leaves $left of $room places for $type", ({ type, source, room, left }) => {
  // Each of these pays for one child ticket, so one use is gone before the limit is calculated.
  const used: TicketSource[] = [
    { discountId: "member" },
    // Of another type, and yet paid for by the same reward.
    { rewardId: "twice" },
    { rewardId: "evening" },
    { voucherId: "full" },
    { ticketRedemptionCardId: "card" },
  ];
  // The adult ticket is the second use of "twice", which leaves 2 of 4. The one for "granted" is
  // of the type asked about, as the server's quantities differ by type.
  store({
    tickets: [
      ...used.map((each) => line("stalls child", each)),
      line("stalls adult", { rewardId: "twice" }),
      line("stalls adult", { rewardId: "granted" }),
    ],
  });
  expect(limitTicketsByPromotions(showtimeId, option(type, source), room)).toBe(left);
});

it("counts how often rewards and discounts can be used in an order", () => {
  store({});
  // Two valid rewards with 2 uses each; the expired third adds nothing.
  expect(getRewardAvailableQuantity(["twice"])).toBe(4);
  // "free" is unlimited and has no limit per order, and a sum with Infinity stays infinite.
  expect(getRewardAvailableQuantity(["twice", "free"])).toBe(Infinity);
  // One has to be bought first and the other isn't held, so the sum starts and ends at 0.
  expect(getRewardAvailableQuantity(["bought", "unknown"])).toBe(0);
  // Gives one row per discount, with the limit for items first and that for tickets second, in the
  // order of OrderEntityType.
  const limits = ["open", "member", "available", "voucher", "unknown"].map((id) =>
    Object.values(OrderEntityType).map((type) =>
      getDiscountQuantityLimit(id, { type, showtimeId }),
    ),
  );
  // A discount without a limit of its own gets the maximum of an order, which differs by type.
  // "member" gets the 4 uses of its reward for both.
  expect(limits).toEqual([
    [99, 20],
    [4, 4],
    [99, 20],
    [0, 0],
    [0, 0],
  ]);
});

// A reward is soon to expire if fewer days are left than the setting says: 30 is within 90, 120
// isn't. With 0 nothing counts as soon.
it.each([
  { days: 30, setting: 90, isSoon: true },
  { days: 120, setting: 90, isSoon: false },
  { days: 30, setting: 0, isSoon: false },
])("expires soon when $days days are left of $setting: $isSoon", ({ days, setting, isSoon }) => {
  setOrderSettings({ redemptionExpiringSoonDurationInDays: setting });
  // Replaces the default rewards, where "free" has no expiry.
  const held = { rewardId: "free", availableQuantity: unlimited, expiresAt: afterDays(days) };
  store({ memberRewards: [held] });
  expect(isRedemptionExpiringSoon(showtimeId, option("stalls adult", { rewardId: "free" }))).toBe(
    isSoon,
  );
  // This discount doesn't expire.
  expect(isRedemptionExpiringSoon(showtimeId, option("stalls adult", { discountId: "open" }))).toBe(
    false,
  );
});
