/*
 * Tests availability, the next start of selling hours and the sorting of buttons on a small menu
 * in the real stores, with only the clock and the time zone replaced. openMenu resets the stores
 * and fills them for a given moment. orderFor then adds a showtime to the order, so it has to be
 * called after openMenu.
 */
import { runInAction } from "mobx";
import { afterAll, describe, expect, it, vi } from "vitest";
import type {
  Item,
  ItemAvailability,
  ItemModifierGroup,
  PricedItem,
} from "../../sales-api/contract/items.ts";
import type { Order, OrderShowtime } from "../../sales-api/contract/orders.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import type { Site } from "../../sales-api/contract/sites.ts";
import { mergeById, mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { getNextAvailableStart } from "./availableHours.ts";
import { getItemAvailability } from "./itemAvailability.ts";
import { sortItemButtonsByAvailability } from "./sortItemButtonsByAvailability.ts";

/**
 * The end is earlier than the start, so these hours run past midnight and end on Tuesday at 02:00.
 */
const monday = { day: "Monday", startTime: "18:00:00", endTime: "02:00:00" } as const;
/**
 * The menu lists the days as Thursday, Saturday, Monday, so the code can't rely on the order of
 * the week.
 */
const thursday = { day: "Thursday", startTime: "09:00:00", endTime: "10:00:00" } as const;
/**
 * The same start and end mean the whole day.
 */
const saturday = { day: "Saturday", startTime: "00:00:00", endTime: "00:00:00" } as const;
const beer = { id: "beer", restrictions: ["AvailableHours"], availableHoursId: "hours" };
/** Its hours aren't there, after an editor's slip. */
const wine = { ...beer, id: "wine", availableHoursId: "gone" };
/**
 * The type matters: modifier groups are checked for normal items only.
 */
const cake = { id: "cake", type: "Normal", modifierGroups: [{ itemModifierGroupId: "toppings" }] };
/**
 * The minimum of 1 makes the group required, so the cake needs cream or cherries to be available.
 */
const toppings = {
  id: "toppings",
  quantityLimit: { minimum: 1, maximum: 1, isUnlimited: false },
  modifiers: [{ itemId: "cream" }, { itemId: "cherries" }],
};

type Statuses = Record<string, ItemAvailability["status"]>;

/** The menu in Berlin at a given time, on a phone in another time zone. */
const openMenu = (now: string, statuses: Statuses) => {
  // Monday 18:00 in Berlin is already Tuesday 04:00 in Auckland in July, so hours read in the
  // phone's own zone would give wrong results.
  vi.stubEnv("TZ", "Pacific/Auckland");
  // Only Date is faked, so timers keep running as usual.
  vi.useFakeTimers({ now: Date.parse(now), toFake: ["Date"] });
  resetDomainStores();
  runInAction(() => {
    const { browsing } = stores;
    const site = { id: "site", ianaTimeZoneName: "Europe/Berlin" } as Site;
    mergeById(browsing.data.sitesById, [site], 10);
    // Earlier they still had cake.
    const earlier = ["cake", "cherries"].map(
      (itemId) => ({ itemId, status: "Available" }) as const,
    );
    mergeMenuRelatedData({ itemAvailabilities: earlier }, {}, 10);
    // The cases below show what this second list does to the earlier one: a list with entries
    // replaces it, so a cake that isn't in it is sold out, while an empty list leaves the cake
    // available.
    mergeMenuRelatedData(
      {
        items: [beer, wine, cake, { id: "cream" }, { id: "cherries" }] as unknown as Item[],
        itemModifierGroups: [toppings] as ItemModifierGroup[],
        availableHours: [{ id: "hours", siteId: "site", days: [thursday, saturday, monday] }],
        itemAvailabilities: Object.entries(statuses).map(([itemId, status]) => ({
          itemId,
          status,
        })),
      },
      {},
      10,
    );
  });
};

/**
 * The business date defaults to the date written in the start time: "2026-07-06T20:00:00+02:00"
 * gives "2026-07-06".
 */
const orderFor = (startsAt: string, businessDate = startsAt.slice(0, 10)) =>
  runInAction(() => {
    const showtime = { id: "show", siteId: "site", schedule: { startsAt, businessDate } };
    mergeById(stores.browsing.data.showtimesById, [showtime as Showtime], 10);
    const showtimes = [{ showtimeId: "show" } as OrderShowtime];
    stores.order.data.order = { id: "order", type: "Standard", showtimes } as Order;
  });

afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe("selling hours from Monday 18:00 to 02:00, and all Saturday", () => {
  // 6 July 2026 is a Monday. The rows lie just inside and outside the hours, and 01:59 on Tuesday
  // still belongs to Monday. The rows with a showtime keep the default clock, Sunday noon, when
  // nothing is sold, so they pass only if the showtime is what counts.
  it.each([
    { now: "2026-07-06T17:59:00+02:00", reason: "UnavailableNow" },
    { now: "2026-07-06T23:59:59.900+02:00", reason: "NotApplicable" },
    { now: "2026-07-07T01:59:00+02:00", reason: "NotApplicable" },
    { now: "2026-07-07T02:01:00+02:00", reason: "UnavailableNow" },
    { now: "2026-07-11T12:00:00+02:00", reason: "NotApplicable" },
    { showtime: "2026-07-06T20:00:00+02:00", reason: "NotApplicable" },
    { showtime: "2026-07-07T20:00:00+02:00", reason: "UnavailableForShowtime" },
  ])("$now $showtime: $reason", ({ now = "2026-07-05T12:00:00+02:00", showtime, reason }) => {
    openMenu(now, { beer: "Available" });
    if (showtime) orderFor(showtime);
    expect(getItemAvailability("beer", showtime && "show")).toEqual({
      isAvailable: reason === "NotApplicable",
      unavailableReason: reason,
    });
  });

  it("leaves what has no hours to the server", () => {
    // Tuesday noon is outside the hours of the beer, but the wine refers to hours that can't be
    // found, so its status decides alone.
    openMenu("2026-07-07T12:00:00+02:00", { wine: "Available" });
    expect(getItemAvailability("wine").isAvailable).toBe(true);
  });

  // From early Tuesday the next start is Thursday. On Saturday at 09:30 the day's own start at
  // midnight has passed, so Monday follows. On Monday at 17:00 it is the same evening.
  it.each([
    { now: "2026-07-07T02:01:00+02:00", next: "2026-07-09T09:00" },
    { now: "2026-07-11T09:30:00+02:00", next: "2026-07-13T18:00" },
    { now: "2026-07-06T17:00:00+02:00", next: "2026-07-06T18:00" },
  ])("begin again at $next after $now", ({ now, next }) => {
    openMenu(now, {});
    expect(getNextAvailableStart("hours")?.toPlainDateTime().toString()).toContain(next);
  });
});

describe("an item", () => {
  // Half past midnight on Tuesday, when a late show still has Monday's business date.
  const now = "2026-07-07T00:30:00+02:00";
  it.each<{ is: string; statuses?: Statuses; businessDate?: string; reason: string }>([
    { is: "not listed", statuses: { cherries: "Available" }, reason: "SoldOut" },
    { is: "in an earlier list, and now nothing is", statuses: {}, reason: "NotApplicable" },
    { is: "sold out today", reason: "SoldOut" },
    {
      is: "sold out today, ordered for tomorrow",
      businessDate: "2026-07-08",
      reason: "NotApplicable",
    },
    {
      is: "sold out today, ordered for a late show",
      businessDate: "2026-07-06",
      reason: "SoldOut",
    },
    {
      is: "available, but no required modifier",
      statuses: { cake: "Available", cream: "SoldOutIndefinitely" },
      reason: "UnavailableModifiers",
    },
  ])("is $is: $reason", ({ statuses, businessDate, reason }) => {
    // Used by the rows without statuses. The cherries are available, so the required toppings
    // can't be the reason there.
    const goneToday = { cake: "SoldOutForCurrentBusinessDate", cherries: "Available" } as const;
    openMenu(now, statuses ?? goneToday);
    // The start is the same in these rows and only the business date differs, which shows that it
    // decides whether a showtime counts as today.
    if (businessDate) orderFor(now, businessDate);
    expect(getItemAvailability("cake").unavailableReason).toBe(reason);
  });
});

it("is listed the later, the longer the guest has to wait for it", () => {
  // At this time the cream and the cherries can be had at once, the beer from Thursday 09:00, and
  // the cake has no known time.
  openMenu("2026-07-07T12:00:00+02:00", {
    beer: "Available",
    cake: "SoldOutIndefinitely",
    cream: "Available",
    cherries: "Available",
  });
  const offer = (itemId: string, displayPriority: number): PricedItem => ({
    itemId,
    displayPriority,
    prices: [],
  });
  // The priorities would put the cake first, so the expected order shows that availability goes
  // before them. Cherries and cream share priority 9 and keep the order given here.
  const buttons = [offer("cake", 1), offer("beer", 2), offer("cherries", 9), offer("cream", 9)];
  const sorted = sortItemButtonsByAvailability(buttons);
  expect(sorted.map(({ itemId }) => itemId)).toEqual(["cherries", "cream", "beer", "cake"]);
});
