/*
 * Tests how an order and its subject go together: whether the order in progress can be continued,
 * when the guest's choices survive, how food can reach the guest and what in the cart can't be
 * brought. The tested functions read shared stores, so each test starts from freshly reset ones
 * with two cinemas, three showtimes, one hall and a small menu, and then adds its own order or
 * selections. Times lie in 2099 or 2020, to keep what is to come apart from what is over.
 */
import { runInAction } from "mobx";
import { beforeEach, describe, expect, it } from "vitest";
import { storeBrowsingRecords } from "../../browsing/browsing.fixture.ts";
import type { Item } from "../../sales-api/contract/items.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { AreaCategory, Seat, SeatLayout } from "../../sales-api/contract/seats.ts";
import type { Showtime } from "../../sales-api/contract/showtimes.ts";
import type { OrderSelections } from "../../stores/OrderSelections.ts";
import { ensureMap } from "../../stores/loadable.ts";
import { mergeById, mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { completedOrder, itemDelivery, setOrderSettings } from "../order.fixture.ts";
import { seat } from "../tickets.fixture.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { canOrderShowtime } from "./canOrderShowtime.ts";
import { findOrderMismatch } from "./findOrderMismatch.ts";
import { getItemDeliveryOptions } from "./getItemDeliveryOptions.ts";
import { beginAddedFood, beginPurchase, isOtherPurchase, wouldLoseFood } from "./purchase.ts";
import { canCollectInstead, getUndeliverableItems } from "./undeliverableItems.ts";

/**
 * Food is brought from 15 minutes before the start until 30 minutes before the end.
 */
const schedule = {
  startsAt: "2099-01-01T20:00:00Z",
  endsAt: "2099-01-01T22:00:00Z",
  inSeatItemDelivery: { startsAt: "2099-01-01T19:45:00Z", endsAt: "2099-01-01T21:30:00Z" },
};
/**
 * Serves both as a delivery window that has closed and, spread over a schedule, as the times of a
 * showtime that has ended.
 */
const past = { startsAt: "2020-01-01T19:45:00Z", endsAt: "2020-01-01T21:30:00Z" };
/**
 * Neither cinema below allows this method, so as a preset it is never offered. The cart tests pass
 * it on directly instead.
 */
const atTable = {
  method: "CustomLocationDelivery",
  locationName: "Table 4",
  schedule: { type: "Immediate" },
} as const;
const layoutSeat = (id: string) => ({ id, label: id, rowLabel: "A", position: {} });
const layout = {
  id: "hall",
  areas: [{ rows: [{ label: "A", seats: ["stalls", "lounge", "back"].map(layoutSeat) }] }],
};
/**
 * The lolly may only be collected and the dinner only brought to a seat. Popcorn and mug name no
 * methods and differ in whether they need preparation.
 */
const food = [
  { id: "popcorn", isPreparationRequired: true },
  { id: "mug", isPreparationRequired: false },
  { id: "lolly", isPreparationRequired: false, allowedDeliveryMethods: ["CounterPickup"] },
  { id: "dinner", isPreparationRequired: true, allowedDeliveryMethods: ["InSeatDelivery"] },
];
const cartOf = (itemIds: readonly string[]) =>
  ({ items: itemIds.map((itemId) => ({ itemId })) }) as OrderSelections;

/**
 * Without an order, the one in progress is removed. Otherwise the type and an empty list of
 * showtimes are filled in, unless the case has its own. Selections are merged into those already
 * stored.
 */
const store = (order?: Partial<Order>, selections: Partial<OrderSelections> = {}) =>
  runInAction(() => {
    const { data } = stores.order;
    data.order = order && ({ type: "Standard", showtimes: [], ...order } as Order);
    data.selections = { ...data.selections, ...selections };
  });

beforeEach(() => {
  // One test switches a setting on, so the settings are set anew each time.
  setOrderSettings({});
  resetDomainStores();
  const allowedItemDeliveryMethods = [
    "CounterPickup",
    "ServiceAreaPickup",
    "InSeatDelivery",
  ] as const;
  // The kiosk allows pickup but has nothing to sell, so no method is expected there. Of the
  // showtime "over" only the delivery window is past: the showtime itself still lies in 2099.
  storeBrowsingRecords({
    sites: [
      {
        id: "harbour",
        hasSellableItems: true,
        allowedItemDeliveryMethods: [...allowedItemDeliveryMethods],
      },
      { id: "kiosk", hasSellableItems: false, allowedItemDeliveryMethods: ["CounterPickup"] },
    ],
    showtimes: ["early", "late", "over"].map(
      (id) =>
        ({
          id,
          siteId: "harbour",
          seatLayoutId: "hall",
          schedule: id === "over" ? { ...schedule, inSeatItemDelivery: past } : schedule,
        }) as unknown as Showtime,
    ),
  });
  runInAction(() => {
    mergeById(stores.seating.data.seatLayouts, [layout as unknown as SeatLayout], 10);
    // Only the lounge is served. A seat expected elsewhere must therefore have been chosen for
    // another reason than its area.
    const areas = ["stalls", "lounge", "back"].map((id) => ({
      id,
      isInSeatItemDeliveryAvailable: id === "lounge",
    }));
    mergeById(
      ensureMap(stores.seating.data.areaCategoriesBySeatLayoutId, "hall"),
      areas as AreaCategory[],
      10,
    );
    // The menu is stored for the cinema, which is why the cart tests give their order the same
    // site.
    mergeMenuRelatedData({ items: food as Item[] }, { siteId: "harbour" }, 10);
  });
});

describe("an order in progress", () => {
  const forEarly = { siteId: "harbour", showtimes: [{ showtimeId: "early" }] } as Order;
  // The patterns that end in an order's id also check that the message doesn't swap the two sides.
  it.each([
    { subject: { showtimeId: "early" }, order: forEarly },
    { subject: { showtimeId: "late" }, order: forEarly, mismatch: /"late" does not match a show/ },
    { subject: { showtimeId: "late" }, order: { siteId: "harbour" } },
    {
      subject: { showtimeId: "late" },
      order: { siteId: "kiosk" },
      mismatch: /"harbour" of the specified showtime: "late" .* order: "kiosk"$/,
    },
    { subject: { siteId: "kiosk" }, order: forEarly, mismatch: /"kiosk" .* order: "harbour"$/ },
    {
      subject: { siteId: "harbour", siteOrderLocationId: "terrace" },
      order: { ...forEarly, siteOrderLocationId: "bar" },
      mismatch: /"terrace" .* order: "bar"$/,
    },
  ])("for $order fits $subject unless $mismatch", ({ subject, order, mismatch }) => {
    store(order);
    const found = findOrderMismatch(subject);
    if (mismatch) expect(found).toMatch(mismatch);
    else expect(found).toBeUndefined();
  });

  it("goes on with a showtime that the guest couldn't choose any more", () => {
    // Both showtimes now depend on a rule without booking periods, so neither can be newly booked.
    // "early" passes because the order already has it, which is enough by itself.
    storeBrowsingRecords({
      filmAdvanceBookingRules: [{ id: "for others", bookingPeriods: [] }],
      showtimes: ["early", "late"].map((id) => ({
        id,
        schedule: schedule as Showtime["schedule"],
        restrictions: ["FilmAdvanceBookingRule"],
        filmAdvanceBookingRuleId: "for others",
      })),
    });
    store(forEarly);
    expect(["early", "late"].map((id) => canOrderShowtime(id))).toEqual([true, false]);
  });

  it("isn't begun for a showtime that has ended while the app was left open on it", () => {
    // The past start and end replace those of the schedule, while its delivery window stays in
    // 2099. So it is the end of the showtime that counts.
    const ended = { ...schedule, ...past } as Showtime["schedule"];
    storeBrowsingRecords({ showtimes: [{ id: "over", restrictions: [], schedule: ended }] });
    expect(["early", "over"].map((id) => canOrderShowtime(id))).toEqual([true, false]);
  });
});

describe("what a guest has chosen", () => {
  const booking = { showtimeId: "early" };
  const addedFood = { siteId: "harbour", parentOrderId: "ticket" };
  // Hides the menu of the same name: here it is a subject, food ordered at the cinema without a
  // ticket.
  const food = { siteId: "harbour" };
  const popcorn = [{ itemId: "popcorn" }] as OrderSelections["items"];
  // Another showtime, another ticket or a change between booking and food starts a new purchase.
  // Another location in the same cinema doesn't.
  it.each([
    { from: booking, to: booking, isKept: true },
    { from: booking, to: { showtimeId: "late" }, isKept: false },
    { from: booking, to: food, isKept: false },
    { from: booking, to: addedFood, isKept: false },
    { from: food, to: { siteId: "harbour", siteOrderLocationId: "terrace" }, isKept: true },
    { from: food, to: addedFood, isKept: false },
    { from: addedFood, to: { ...addedFood, parentOrderId: "other" }, isKept: false },
  ])("for $from is kept for $to: $isKept", ({ from, to, isKept }) => {
    beginPurchase(from);
    // A new purchase starts as "Paid", so "Unpaid" shows whether the choice has survived.
    updateOrderSelections({ bookingMode: "Unpaid", items: popcorn });
    // Asked before the next line, which makes this the current purchase.
    expect(isOtherPurchase(to)).toBe(!isKept);
    beginPurchase(to);
    const { bookingMode, items, siteId } = getOrderSelections();
    expect([bookingMode, items]).toEqual(isKept ? ["Unpaid", popcorn] : ["Paid", undefined]);
    // Booking subjects name no site, so there it has to come from the showtime.
    expect(siteId).toBe("harbour");
  });

  // Food stays only if both the ticket and the mode do. The new mode is stored in either case.
  it.each([
    { to: "the same ticket", parentOrderId: "ticket", mode: "Pickup", isKept: true },
    { to: "another ticket", parentOrderId: "other", mode: "Pickup", isKept: false },
    { to: "be brought instead", parentOrderId: "ticket", mode: "Delivery", isKept: false },
  ] as const)("as food to $to is kept: $isKept", ({ parentOrderId, mode, isKept }) => {
    beginAddedFood(addedFood, "Pickup");
    updateOrderSelections({ items: popcorn });
    expect(wouldLoseFood({ ...addedFood, parentOrderId }, mode)).toBe(!isKept);
    beginAddedFood({ ...addedFood, parentOrderId }, mode);
    const { items, deliveryMode } = getOrderSelections();
    expect([items, deliveryMode]).toEqual([isKept ? popcorn : undefined, mode]);
  });

  it("is added to a ticket from the menu that its food came from", () => {
    // The subject names no location, so "terrace" can only come from this order.
    const ticket = completedOrder({ id: "ticket", siteOrderLocationId: "terrace" });
    runInAction(() => mergeById(stores.order.data.completedOrdersById, [ticket], 10));
    beginAddedFood(addedFood, "Pickup");
    expect(getOrderSelections().siteOrderLocationId).toBe("terrace");
  });

  it("is told from a booking that was stored without its purchase", () => {
    // No purchase is begun here, so the kind of purchase has to be told from the showtimes of the
    // order.
    store({ siteId: "harbour", showtimes: [{ showtimeId: "early" }] } as Order);
    expect([isOtherPurchase(booking), isOtherPurchase(food)]).toEqual([false, true]);
  });
});

describe("food", () => {
  const early = (...seatIds: string[]) =>
    [{ showtimeId: "early", seats: seatIds.map((id) => seat(id)) }] as Order["showtimes"];
  const toSeat = (seatId: string) => itemDelivery("InSeatDelivery", { seats: [seat(seatId)] });
  // With "back" and "stalls" the first seat of the order is expected, although "stalls" comes
  // first in the layout.
  it.each([
    { when: "there is no order yet", order: undefined, seatId: undefined },
    {
      when: "an area is served",
      order: { showtimes: early("stalls", "lounge") },
      seatId: "lounge",
    },
    { when: "no area is served", order: { showtimes: early("back", "stalls") }, seatId: "back" },
    {
      when: "it came to a seat before",
      order: { showtimes: early("lounge", "stalls"), itemDeliveries: [toSeat("stalls")] },
      seatId: "stalls",
    },
    {
      when: "that seat has been given back",
      order: { showtimes: early("lounge"), itemDeliveries: [toSeat("stalls")] },
      seatId: "lounge",
    },
  ])("is brought to $seatId if $when", ({ order, seatId }) => {
    store(order);
    const { deliveryOption } = getItemDeliveryOptions({ showtimeId: "early" }, "Delivery");
    // Without a seat the expected value is undefined too, so that case checks that there is no
    // option.
    expect(deliveryOption).toEqual(
      seatId && {
        method: "InSeatDelivery",
        showtimeId: "early",
        seat: layoutSeat(seatId),
        schedule: { type: "OnRequest" },
      },
    );
  });

  it("added to a completed order is brought to its seat, or collected, as soon as it is served", () => {
    const parent = completedOrder({ id: "parent", showtimes: early("stalls"), itemDeliveries: [] });
    runInAction(() => mergeById(stores.order.data.completedOrdersById, [parent], 10));
    // Names no showtime: "early" has to be found through the parent order.
    const subject = { siteId: "harbour", parentOrderId: "parent" };
    // Concerns delivery to a seat, which is then expected at once. Pickup stays on request, as its
    // schedule is chosen without this setting.
    setOrderSettings({ disableInSeatDeliveryOnRequestScheduleForChildOrders: true });
    expect(getItemDeliveryOptions(subject, "Delivery")).toMatchObject({
      deliveryOption: { showtimeId: "early", schedule: { type: "Immediate" } },
      pickupOption: { serviceAreaPickupSchedule: { type: "OnRequest" } },
      availableMethods: ["InSeatDelivery"],
    });
  });

  const pickup = ["CounterPickup", "ServiceAreaPickup"] as const;
  // These subjects have no showtime, so no seat can be found and Delivery falls back on the seat
  // methods. The preset table replaces them with a method that "harbour" doesn't allow, which
  // leaves an empty list, but food can still be collected.
  it.each([
    { siteId: "harbour", mode: "Pickup", methods: pickup, canCollect: true },
    { siteId: "harbour", mode: "Delivery", methods: ["InSeatDelivery"], canCollect: true },
    { siteId: "harbour", mode: "Delivery", presets: { delivery: atTable }, canCollect: true },
    {
      siteId: "harbour",
      mode: "Pickup",
      presets: { availableMethods: ["InSeatDelivery" as const] },
      canCollect: false,
    },
    { siteId: "kiosk", mode: "Pickup", canCollect: false },
  ] as const)(
    "at $siteId has the methods $methods for $mode with $presets",
    ({ siteId, mode, canCollect, ...one }) => {
      // Some cases lack these keys, so their presence is tested first. A case without methods
      // expects an empty list.
      const presets = "presets" in one ? one.presets : undefined;
      const options = getItemDeliveryOptions({ siteId }, mode, presets);
      expect(options.availableMethods).toEqual("methods" in one ? one.methods : []);
      expect(options.pickupOption !== undefined).toBe(canCollect);
      expect(options.deliveryOption).toBeUndefined();
    },
  );

  it("can't be brought to a seat that the hall doesn't have", () => {
    // Row "A" exists but has no seat "99". Since the layout is loaded, this is an error and not
    // something to wait for.
    const delivery = { method: "InSeatDelivery", schedule, rowLabel: "A", seatLabel: "99" };
    const find = () =>
      getItemDeliveryOptions({ showtimeId: "early" }, "Delivery", { delivery } as never);
    expect(find).toThrow("Seat is required for in-seat delivery");
  });
});

describe("in the cart", () => {
  const toSeatIn = (areaCategoryId: string, showtimeId = "early") =>
    ({
      method: "InSeatDelivery",
      showtimeId,
      seat: { areaCategoryId } as Seat,
      schedule: { type: "OnRequest" },
    }) as const;
  // Popcorn needs a served area and an open window: "lounge" at "early" has both, "back" fails by
  // its area and "over" by its window. A mug goes along with popcorn to a table, but neither there
  // alone nor to a seat.
  it.each([
    { cart: ["popcorn"], option: toSeatIn("lounge"), left: [], canCollect: false },
    { cart: ["popcorn", "mug"], option: toSeatIn("back"), left: ["popcorn", "mug"] },
    { cart: ["popcorn"], option: toSeatIn("lounge", "over"), left: ["popcorn"] },
    { cart: ["popcorn"], option: undefined, left: ["popcorn"] },
    { cart: ["popcorn", "lolly"], option: toSeatIn("lounge"), left: ["lolly"] },
    // The kitchen has nothing to do for a mug.
    { cart: ["popcorn", "mug"], option: toSeatIn("lounge"), left: ["mug"] },
    { cart: ["popcorn", "mug"], option: atTable, left: [], canCollect: false },
    { cart: ["mug"], option: atTable, left: ["mug"] },
    {
      cart: ["popcorn", "dinner"],
      option: toSeatIn("back"),
      left: ["popcorn", "dinner"],
      canCollect: false,
    },
  ])("$left of $cart can't be brought by $option", ({ cart, option, left, canCollect = true }) => {
    store({ siteId: "harbour" }, cartOf(cart));
    expect(getUndeliverableItems(option).map(({ itemId }) => itemId)).toEqual(left);
    // False if nothing is left behind, or if something left behind may not be collected, like the
    // dinner.
    expect(canCollectInstead(option)).toBe(canCollect);
  });
});
