/*
 * Tests the sale of items by sending requests to a running demo chain: prices, refusals, selling
 * hours, stock, rewards, deliveries and tips. One chain serves all tests, so each of them starts
 * afresh at the same weekday and time. `createOrder` opens an order and `save` replaces its items,
 * turning short descriptions of lines into complete requests. The expected amounts follow from the
 * tables of goods, extras and discounts, and have to change with them.
 */
import type {
  ItemAvailabilityError,
  ItemProfileResponse,
  OrderResponse,
  OrderItemRequest,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { addDays, atLocalTime, localDate, minute } from "../chain/time.ts";
import { signIn } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const zone = "Europe/Berlin";
const weekdays = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

/** Moves the clock forward to the next such time at the cinema. */
const moveTo = async (weekday: string, time: string) => {
  const now = Date.parse((await chain.clock()).now);
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const today = localDate(now, zone);
  // From Wednesday to Monday this is (7 + 1 - 3) % 7 = 5; the added 7 keeps the difference from
  // being negative. The weekday is read in UTC because a date without a time is parsed as midnight
  // UTC.
  const daysAhead = (7 + weekdays.indexOf(weekday) - new Date(today).getUTCDay()) % 7;
  // Zero days become seven, since the time may already have passed today. Moving to the current
  // weekday therefore always skips a week.
  const at = atLocalTime(addDays(today, daysAhead || 7), hours * 60 + minutes, zone);
  await chain.moveClock({ minutes: (at - now) / minute });
};

// The move comes last because it is relative to the clock of the chain. The hour matters as well:
// the price with `early-nachos` can only be tested while that discount is offered.
beforeEach(async () => {
  await chain.startAfresh();
  await moveTo("Wednesday", "14:00");
});

/**
 * Both fields are optional because some refusals have only a status and a message.
 */
interface Refusal {
  errorCode?: number;
  itemAvailabilityErrors?: ItemAvailabilityError[];
}

const { send } = chain;

/**
 * Properties in `more` win over the defaults, so a test can choose another cinema or booking mode.
 */
const createOrder = async (more = {}) => {
  const request = { siteId: "hafenspeicher", bookingMode: "Paid", ...more };
  return (await send<OrderResponse>("POST orders/standard/booking", request)).body.order.id;
};

/**
 * Lines refer to this delivery by its id. The schedule is required: a pickup at the service area
 * without one is refused.
 */
const onRequest = { id: "pickup", method: "ServiceAreaPickup", schedule: { type: "OnRequest" } };

interface Line extends Partial<Omit<OrderItemRequest, "modifierGroups">> {
  itemId: string;
  /** The extras by group, with blanks between them. */
  with?: Record<string, string>;
}

/**
 * The id made from the position comes before the spread, so a line can bring its own. The pickup
 * is only sent along if a line uses it, as a delivery that brings nothing is refused. `more` comes
 * last and can replace any of this.
 */
const save = <T = Refusal>(order: string, lines: Line[], more: object = {}, headers = {}) =>
  send<T>(
    `PUT orders/${order}/items`,
    {
      items: lines.map(({ with: extras = {}, ...line }, index) => ({
        id: `line ${index}`,
        type: "Normal",
        modifierGroups: Object.entries(extras).map(([itemModifierGroupId, ids]) => ({
          itemModifierGroupId,
          modifiers: ids.split(" ").map((itemId) => ({ itemId })),
        })),
        ...line,
      })),
      itemDeliveries: lines.some(({ deliveryId }) => deliveryId === "pickup") ? [onRequest] : [],
      ...more,
    },
    headers,
  );

const kitchen = (itemId: string, more: Partial<Line> = {}): Line => ({
  itemId,
  deliveryId: "pickup",
  ...more,
});
/**
 * Meets the two required choices of `popcorn-large`, so that a refusal is due to the one thing a
 * case changes.
 */
const plainPopcorn = { seasoning: "sea-salt", bag: "paper-bag" };

describe("calculates the price of", () => {
  // The first case is 7.5 + 0.6 for rosemary + 0.9 for butter = 9; the paper bag and both napkins
  // are free. Where `saved` is left out, nothing may be saved.
  it.each<{ what: string; line: Line; price: number; saved?: number }>([
    {
      what: "an item with extras",
      line: kitchen("popcorn-large", {
        with: { seasoning: "rosemary", bag: "paper-bag", "on-top": "butter napkins napkins" },
      }),
      price: 9,
    },
    {
      what: "extras, the two cheapest of which are included, besides free ones",
      line: kitchen("hot-dog", {
        with: { "in-the-bun": "cheese-dip mustard jalapenos fried-onions" },
      }),
      price: 7.3,
    },
    {
      what: "a simple recipe with its discount",
      line: kitchen("popcorn-and-drink", { discountId: "popcorn-and-drink" }),
      price: 9.9,
      saved: 1.5,
    },
    {
      what: "extras with the item's discount",
      line: kitchen("nachos", {
        discountId: "early-nachos",
        with: { dips: "cheese-dip cheese-dip" },
      }),
      price: 7.92,
      saved: 1.98,
    },
    {
      what: "extras without the discount",
      line: kitchen("nachos", { with: { dips: "cheese-dip" } }),
      price: 8.4,
    },
    {
      what: "an option of another item",
      line: kitchen("cola-large", { parentSalesItemId: "cola" }),
      price: 5.5,
    },
    {
      what: "an item sold by weight",
      line: { itemId: "pick-and-mix", type: "WeightBased", weight: 0.155 },
      price: 2.48,
    },
  ])("$what", async ({ line, price, saved = 0 }) => {
    const order = await createOrder();
    // The water needs no delivery id: it falls back to the counter, next to a line from the
    // kitchen.
    const { body } = await save<OrderResponse>(order, [line, { itemId: "water" }]);
    expect(body.order.items[0]).toMatchObject({
      price: { valueIncludingTax: price },
      amountSaved: { valueIncludingTax: saved },
    });
    // Adding the 2.9 for the water in floating point can miss the exact amount by a tiny fraction,
    // so the comparison allows for that.
    expect(body.order.totalPrice.valueIncludingTax).toBeCloseTo(price + 2.9);
  });
});

it("sells the same things differently in another cinema", async () => {
  const sellIn = async (siteId: string) => {
    const order = await createOrder({ siteId });
    const popcorn = kitchen("popcorn-large", { with: { seasoning: "paprika", bag: "paper-bag" } });
    const { body } = await save<OrderResponse>(order, [popcorn]);
    const menu = await send<ItemProfileResponse>(`GET sites/${siteId}/item-profile`);
    const { items, availableHours } = menu.body.relatedData;
    const find = (id: string) => items.find((item) => item.id === id);
    return {
      price: body.order.totalPrice.valueIncludingTax,
      sizes: find("cola")?.options?.map(({ prices }) => prices[0]?.price.valueIncludingTax),
      isPretzelWarm: find("pretzel-stick")?.isPreparationRequired,
      beerFrom: availableHours.find(({ id }) => id === "evenings")?.days[0],
    };
  };
  expect(await sellIn("hafenspeicher")).toEqual({
    price: 7.5,
    sizes: [3.4, 4.3, 5.5],
    isPretzelWarm: true,
    beerFrom: { day: "Monday", startTime: "18:00:00", endTime: "02:00:00" },
  });
  // The price is 8.2 + 0.4 for paprika, which is free in the other cinema. Only two sizes are left
  // because `parts` is replaced as a whole, and the evenings start on Friday because the week of
  // this cinema names no earlier day.
  expect(await sellIn("schauburg")).toEqual({
    price: 8.6,
    sizes: [3.4, 5.9],
    isPretzelWarm: false,
    beerFrom: { day: "Friday", startTime: "17:00:00", endTime: "01:00:00" },
  });
});

/**
 * Takes the greatest length allowed and goes one character beyond it: 25 gives 26.
 */
const tooLong = (length: number) => "x".repeat(length + 1);
describe("the chain refuses", () => {
  it.each<{ what: string; lines: Line[]; more?: object; code?: number; status?: string }>([
    { what: "a comment on a bottle", lines: [{ itemId: "water", comment: "Cold" }], code: 18100 },
    {
      what: "a comment to the kitchen without food to prepare",
      lines: [{ itemId: "water" }],
      more: { itemDeliveriesComment: "Cold" },
      code: 18100,
    },
    { what: "hot food off the shelf", lines: [{ itemId: "pretzel-stick" }], code: 18103 },
    { what: "a bottle from the kitchen", lines: [kitchen("water")], code: 18104 },
    {
      what: "a bottle on request",
      lines: [kitchen("pretzel-stick"), kitchen("water")],
      code: 18105,
    },
    {
      what: "a pickup without a time",
      lines: [kitchen("pretzel-stick")],
      more: { itemDeliveries: [{ id: "pickup", method: "ServiceAreaPickup" }] },
      code: 18106,
    },
    {
      what: "a long comment on an item",
      lines: [kitchen("pretzel-stick", { comment: tooLong(25) })],
      code: 18107,
    },
    {
      what: "a long comment to the kitchen",
      lines: [kitchen("pretzel-stick")],
      more: { itemDeliveriesComment: tooLong(35) },
      code: 18108,
    },
    {
      what: "an item that is sold out today",
      lines: [kitchen("fries")],
      code: 18111,
      status: "SoldOutForCurrentBusinessDate",
    },
    {
      what: "an extra that is sold out",
      lines: [kitchen("nachos", { with: { dips: "guacamole" } })],
      code: 18111,
      status: "SoldOutForCurrentBusinessDate",
    },
    {
      what: "an item that is sold out for good",
      lines: [kitchen("slush")],
      code: 18111,
      status: "SoldOutIndefinitely",
    },
    {
      what: "a guest a member's reward",
      lines: [kitchen("popcorn-small", { rewardId: "half-price-snack" })],
      code: 18112,
    },
    {
      what: "two lines of one id",
      lines: [{ itemId: "water", id: "line 1" }, { itemId: "water" }],
      code: 18113,
    },
    { what: "no weight", lines: [{ itemId: "pick-and-mix", type: "WeightBased" }], code: 18114 },
    {
      what: "an item without a required extra",
      lines: [kitchen("popcorn-large", { with: { bag: "paper-bag" } })],
    },
    {
      what: "too many extras",
      lines: [kitchen("popcorn-large", { with: { ...plainPopcorn, bag: "paper-bag paper-bag" } })],
    },
    {
      what: "an extra of another item",
      lines: [kitchen("popcorn-large", { with: { ...plainPopcorn, "on-top": "guacamole" } })],
    },
    { what: "a guest what is for members", lines: [kitchen("popcorn-refill")] },
    { what: "an option without its item", lines: [kitchen("cola-large")] },
    { what: "what is sold elsewhere", lines: [{ itemId: "gift-card" }] },
  ])("$what", async ({ lines, more, code, status }) => {
    const order = await createOrder();
    // Gives the order something to lose: the last check of the test shows that a refused change
    // leaves the earlier items in place.
    await save(order, [{ itemId: "lolly" }]);
    const response = await save(order, lines, more);
    expect(response.status).toBeGreaterThanOrEqual(400);
    expect(response.status).toBeLessThan(500);
    // A case without a code expects the response to have none, and the same goes for the status
    // below.
    expect(response.body.errorCode).toBe(code);
    expect(response.body.itemAvailabilityErrors?.[0]?.status).toBe(status);
    const { body } = await send<OrderResponse>(`GET orders/${order}`);
    expect(body.order.items.map(({ itemId }) => itemId)).toEqual(["lolly"]);
  });
});

it("sells by the cinema's own clocks", async () => {
  // Uses a new order each time, so no attempt depends on the one before.
  const tryWaffle = async () => {
    const { body } = await save(await createOrder(), [kitchen("waffle")]);
    return body.itemAvailabilityErrors?.[0]?.status ?? "sold";
  };
  const outcomes: string[] = [];
  // These times lie around the evening hours, from 18:00 to 02:00. Early on Tuesday the sale still
  // belongs to Monday's evening. The clock only moves forward, so the second Monday is a week
  // after the first, and so is the second Tuesday.
  for (const [day, time] of [
    ["Monday", "17:59"],
    ["Monday", "23:30"],
    ["Tuesday", "01:59"],
    ["Tuesday", "02:01"],
  ] as const) {
    await moveTo(day, time);
    outcomes.push(`${day} ${time} ${await tryWaffle()}`);
  }
  expect(outcomes).toEqual([
    "Monday 17:59 OutsideAvailableHours",
    "Monday 23:30 sold",
    "Tuesday 01:59 sold",
    "Tuesday 02:01 OutsideAvailableHours",
  ]);
});

it("shares the last two of a thing among guests, until they are paid for", async () => {
  // Asks for several pieces by repeating the line, one piece each.
  const shakers = (count: number) =>
    Array.from({ length: count }, () => ({ itemId: "salt-shaker" }));
  const [first, second] = [await createOrder({ bookingMode: "Unpaid" }), await createOrder()];
  expect((await save(first, shakers(1))).status).toBe(200);
  // Of the two in stock, the first order holds one, so a single one is available here.
  const missing = await save(second, shakers(2));
  expect(missing.body.itemAvailabilityErrors).toEqual([
    { itemId: "salt-shaker", status: "InvalidQuantity", availableQuantity: 1 },
  ]);
  expect((await save(second, shakers(1))).status).toBe(200);
  // The first order may keep its own piece, but the other one now belongs to the second order.
  expect((await save(first, shakers(2))).body.errorCode).toBe(18111);
  await send(`DELETE orders/${second}`);
  // Works once the second order is deleted, which sets its piece free. The piece that the first
  // order already holds doesn't count against it.
  expect((await save(first, shakers(2))).status).toBe(200);

  await send(`POST orders/${first}/completion`);
  // Even days later none is back, so paid pieces are gone for good and not just for the business
  // day.
  await chain.moveClock({ days: 3 });
  const gone = await save(await createOrder(), shakers(1));
  expect(gone.body.itemAvailabilityErrors?.[0]?.status).toBe("SoldOutIndefinitely");
});

it("gives members their reward on the extras too, as often as they have it", async () => {
  const asMira = await signIn(chain, "mira");
  const popcorn = kitchen("popcorn-large", {
    rewardId: "half-price-snack",
    with: { seasoning: "sea-salt", bag: "tin-bucket" },
  });
  const [first, second] = [await createOrder(), await createOrder()];
  const saved = await save<OrderResponse>(first, [popcorn], {}, asMira);
  // Half of 7.5 + 3: the tin bucket gets cheaper as well, because the choice of a bag inherits
  // this reward.
  expect(saved.body.order.totalPrice.valueIncludingTax).toBe(5.25);
  // Two uses in this order are too many while the first order has one, but a single use is
  // accepted right after. The refused attempt thus uses up nothing.
  expect((await save(second, [popcorn, popcorn], {}, asMira)).body.errorCode).toBe(18112);
  expect((await save(second, [popcorn], {}, asMira)).status).toBe(200);
});

it("posts gifts for a fee, in one parcel", async () => {
  const { order } = (await send<OrderResponse>("POST orders/gift-shop")).body;
  const parcel = (id: string, postalDeliveryMethodId = "parcel") => ({
    id,
    method: "PostalDelivery",
    postalDeliveryMethodId,
  });
  // The gift card names no delivery and gets an electronic one by default, which is why two
  // deliveries are expected below.
  const gifts = [{ itemId: "mug", deliveryId: "one" }, { itemId: "gift-card" }];
  const saved = await save<OrderResponse>(order.id, gifts, { itemDeliveries: [parcel("one")] });
  // The total is 12 for the mug + 25 for the gift card + 4.9 for the parcel = 41.9.
  expect(saved.body.order).toMatchObject({
    totalItemDeliveryFee: { valueIncludingTax: 4.9 },
    totalPrice: { valueIncludingTax: 41.9 },
    itemDeliveries: [{ method: "PostalDelivery" }, { method: "ElectronicDelivery" }],
  });
  const byPigeon = { itemDeliveries: [parcel("one", "pigeon")] };
  expect((await save(order.id, gifts, byPigeon)).body.errorCode).toBe(18115);
  // Nothing is in the second parcel, but the number of parcels is checked first, so that decides
  // the code.
  const two = { itemDeliveries: [parcel("one"), parcel("two")] };
  expect((await save(order.id, gifts, two)).body.errorCode).toBe(18116);
});

it("adds a tip to the price and takes it away again", async () => {
  const order = await createOrder();
  const tipsAndTotals = [];
  // An amount of 0 removes the tip altogether: it is undefined afterwards, not a tip of zero, and
  // the total falls from 22 back to 20.
  for (const amount of [2, 0]) {
    await save(order, [kitchen("tub-for-a-row")]);
    const { body } = await send<OrderResponse>(`PUT orders/${order}/tip`, { amount });
    const { tip, totalPrice } = body.order;
    tipsAndTotals.push([tip?.amount.valueIncludingTax, totalPrice.valueIncludingTax]);
  }
  expect(tipsAndTotals).toEqual([
    [2, 22],
    [undefined, 20],
  ]);
  expect((await send(`PUT orders/${order}/tip`, { amount: -20 })).status).toBe(400);
});
