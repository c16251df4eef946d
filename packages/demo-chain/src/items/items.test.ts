import type {
  ItemAvailabilityError,
  MemberAuthToken,
  Order,
  OrderResponse,
  OrderItemRequest,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { addDays, atLocalTime, localDate } from "../chain/time.ts";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const zone = "Europe/Berlin";
const weekdays = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

/** Forwards, to the next moment when the cinema's clocks show that. */
const moveTo = async (weekday: string, time: string) => {
  const now = Date.parse((await chain.clock()).now);
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const today = localDate(now, zone);
  const daysAhead = (7 + weekdays.indexOf(weekday) - new Date(today).getUTCDay()) % 7;
  const at = atLocalTime(addDays(today, daysAhead || 7), hours * 60 + minutes, zone);
  await chain.moveClock({ minutes: (at - now) / 60_000 });
};

beforeEach(async () => {
  await chain.startAfresh();
  await moveTo("Wednesday", "14:00");
});

interface Refusal {
  errorCode?: number;
  itemAvailabilityErrors?: ItemAvailabilityError[];
}

const ask = async <T = Refusal>(operation: string, body?: object, headers = {}) => {
  const [method, path] = operation.split(" ");
  const isForm = body instanceof URLSearchParams;
  const answer = await fetch(`${chain.url}/ulkapi/v1/${path}`, {
    method,
    headers: isForm ? headers : { "Content-Type": "application/json", ...headers },
    body: isForm ? body : body && JSON.stringify(body),
  });
  const text = await answer.text();
  return { status: answer.status, body: (text && JSON.parse(text)) as T };
};

const createOrder = async (more = {}) => {
  const request = { siteId: "hafenspeicher", bookingMode: "Paid", ...more };
  return (await ask<OrderResponse>("POST orders/standard/booking", request)).body.order.id;
};

const onRequest = { id: "pickup", method: "ServiceAreaPickup", schedule: { type: "OnRequest" } };

interface Line extends Partial<Omit<OrderItemRequest, "modifierGroups">> {
  itemId: string;
  /** The extras by group, with blanks between them. */
  with?: Record<string, string>;
}

const save = <T = Refusal>(order: string, lines: Line[], more: object = {}, headers = {}) =>
  ask<T>(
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
const plainPopcorn = { seasoning: "sea-salt", bag: "paper-bag" };

describe("the till counts", () => {
  it.each<{ what: string; line: Line; price: number; saved?: number }>([
    {
      what: "extras to the price",
      line: kitchen("popcorn-large", {
        with: { seasoning: "rosemary", bag: "paper-bag", "on-top": "butter napkins napkins" },
      }),
      price: 9,
    },
    {
      what: "the two cheapest extras as free, and what costs nothing not among them",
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
      what: "a discount on the extras too",
      line: kitchen("nachos", {
        discountId: "early-nachos",
        with: { dips: "cheese-dip cheese-dip" },
      }),
      price: 7.92,
      saved: 1.98,
    },
    {
      what: "extras in full without the discount",
      line: kitchen("nachos", { with: { dips: "cheese-dip" } }),
      price: 8.4,
    },
    {
      what: "an option of another item",
      line: kitchen("cola-large", { parentSalesItemId: "cola" }),
      price: 5.5,
    },
    {
      what: "by weight",
      line: { itemId: "pick-and-mix", type: "WeightBased", weight: 0.155 },
      price: 2.48,
    },
  ])("$what", async ({ line, price, saved = 0 }) => {
    const order = await createOrder();
    const { body } = await save<OrderResponse>(order, [line, { itemId: "water" }]);
    expect(body.order.items[0]).toMatchObject({
      price: { valueIncludingTax: price },
      amountSaved: { valueIncludingTax: saved },
    });
    expect(body.order.totalPrice.valueIncludingTax).toBeCloseTo(price + 2.9);
  });
});
