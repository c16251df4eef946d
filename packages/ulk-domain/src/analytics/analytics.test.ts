/*
 * Checks what clients are handed when the cart changes, which clients the registry accepts, and
 * how calls to the page's agent are queued. Stores and registry are shared by the whole module, so
 * they are reset before each test and filled with one site, film, showtime and sales item. The
 * cart tests store an order and call a track function, which reads the stores and passes one event
 * to a registered Counter.
 */
import { runInAction } from "mobx";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { storeBrowsingRecords } from "../browsing/browsing.fixture.ts";
import type { CensorRating } from "../sales-api/contract/films.ts";
import type { Item } from "../sales-api/contract/items.ts";
import type { Order, OrderItemLine, OrderTicketLine } from "../sales-api/contract/orders.ts";
import type { TranslatableText } from "../sales-api/contract/shared.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { TicketType } from "../sales-api/contract/tickets.ts";
import { mergeById, mergeMenuRelatedData, mergeTicketRelatedData } from "../stores/relatedData.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";
import { analyticsClientRegistry } from "./AnalyticsClientRegistry.ts";
import {
  trackAddItemsToCart,
  trackAddTicketsToCart,
  trackRemoveItemsFromCart,
} from "./cartEvents.ts";
import { loadPageAnalytics } from "./loadPageAnalytics.ts";

/**
 * Keeps the output quiet and lets the tests read what analyticsLogger reports.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();

/**
 * Records the calls that an analytics client gets. Its class name is part of the expected log
 * messages, because getClientName reads it from the constructor.
 */
class Counter {
  readonly configuration: { type: string };
  /**
   * Succeeds unless a test makes it return false.
   */
  initialise = vi.fn(() => true);
  trackAddTicketsToCartEvent = vi.fn();
  trackAddItemsToCartEvent = vi.fn();
  trackRemoveItemsFromCartEvent = vi.fn();

  constructor(type: string) {
    this.configuration = { type };
  }
}
/**
 * Returns the client even if the registry refuses it, as it does with a second one of the same
 * type.
 */
const register = (type = "counter") => {
  const client = new Counter(type);
  analyticsClientRegistry.registerClient(client);
  return client;
};

const priced = (fields: object, valueIncludingTax: number) =>
  ({ ...fields, price: { valueIncludingTax } }) as unknown;
const ticket = (ticketTypeId: string, price: number) =>
  priced({ ticketTypeId }, price) as OrderTicketLine;
const food = (itemId: string, price: number) => priced({ itemId }, price) as OrderItemLine;
const text = (value: string): TranslatableText => ({ text: value, translations: [] });

/**
 * Replaces the order in progress. The given fields are spread last, so they win over the defaults.
 */
const storeOrder = (order: object) =>
  runInAction(
    () =>
      (stores.order.data.order = {
        id: "order",
        type: "Standard",
        siteId: "site",
        ...order,
      } as Order),
  );

/** 00:15 on New Year's Day in Berlin, but still New Year's Eve in UTC. */
const showtime = {
  id: "night",
  siteId: "site",
  filmId: "film",
  schedule: { filmStartsAt: "2025-12-31T23:15:00Z" } as Showtime["schedule"],
};

beforeEach(() => {
  // Also sets initialized back to false; otherwise the registry would ignore clients registered
  // after a test that initialises it.
  analyticsClientRegistry.clearClients();
  // Only forgets earlier calls; console.error stays replaced.
  logged.mockClear();
  resetDomainStores();
  runInAction(() => {
    const site = { id: "site", name: text("Harbour"), ianaTimeZoneName: "Europe/Berlin" };
    const film = { id: "film", censorRatingId: "12" };
    storeBrowsingRecords({ sites: [site], films: [film], showtimes: [showtime] });
    const rating = { id: "12", classification: text("From 12") } as CensorRating;
    mergeById(stores.browsing.data.censorRatingsById, [rating], 10);
    const types = ["adult", "child"].map((id) => ({ id, description: text(id) }));
    // Stored for the showtime "night", because ticket types are looked up by showtime and type.
    mergeTicketRelatedData({ ticketTypes: types as TicketType[] }, "night", 10);
    const popcorn = { id: "popcorn", name: text("Popcorn"), itemClassId: "snacks" } as Item;
    mergeMenuRelatedData({ items: [popcorn] }, { siteId: "site" }, 10);
  });
});

describe("tracking of the cart", () => {
  it("reports tickets by type", () => {
    // The two adult lines differ in price on purpose: they become one entry with quantity 2 and
    // the price of the first line, 12.5.
    const tickets = [ticket("adult", 12.5), ticket("child", 8), ticket("adult", 6.25)];
    storeOrder({ showtimes: [{ showtimeId: "night", tickets }] });
    const client = register();
    trackAddTicketsToCart();
    // Berlin is an hour ahead of UTC in winter, so 23:15 on 31 December falls in hour 00 of 1
    // January: "2026010100".
    expect(client.trackAddTicketsToCartEvent).toHaveBeenCalledWith({
      ticketingEventData: [
        {
          siteName: "Harbour",
          showtime,
          film: { id: "film", censorRatingId: "12" },
          showtimeDateHour: "2026010100",
          censorRating: "From 12",
          tickets: [
            { type: "adult", quantity: 2, price: 12.5 },
            { type: "child", quantity: 1, price: 8 },
          ],
        },
      ],
    });
  });

  // One case for each source of the showtime: the order itself, the completed order it is added
  // to, and none.
  it.each([
    { what: "with tickets", order: { showtimes: [{ showtimeId: "night", tickets: [] }] } },
    { what: "added to a visit", order: { parentOrderId: "visit" } },
    { what: "alone", order: {}, isAlone: true },
  ])("reports food $what", ({ order, isAlone }) => {
    const showtimes = [{ showtimeId: "night" }];
    const visit = { id: "visit", type: "Standard", status: "Completed", showtimes } as Order;
    // Stored in all three cases, but only the second order refers to it through parentOrderId.
    runInAction(() => mergeById(stores.order.data.completedOrdersById, [visit], 10));
    storeOrder(order);
    const client = register();
    // "unknown" has no stored sales item, so it is left out. The popcorn lines become quantity 2
    // at 4.5, the price of the first.
    const items = [food("popcorn", 4.5), food("unknown", 1), food("popcorn", 2.25)];
    trackAddItemsToCart({ items });
    const foodAndDrinkEventData = {
      items: [{ id: "popcorn", name: "Popcorn", quantity: 2, price: 4.5, itemClassId: "snacks" }],
      showtime: isAlone ? undefined : showtime,
      siteId: "site",
      siteName: "Harbour",
      showtimeDateHour: isAlone ? undefined : "2026010100",
    };
    expect(client.trackAddItemsToCartEvent).toHaveBeenCalledWith({ foodAndDrinkEventData });
    trackRemoveItemsFromCart({ items });
    expect(client.trackRemoveItemsFromCartEvent).toHaveBeenCalledWith({ foodAndDrinkEventData });
    // An empty list returns before any client is notified, so the count stays at the one call made
    // above.
    trackAddItemsToCart({ items: [] });
    expect(client.trackAddItemsToCartEvent).toHaveBeenCalledTimes(1);
  });

  it("logs a missing record instead of failing, and does nothing without a client", () => {
    storeOrder({ showtimes: [{ showtimeId: "unknown", tickets: [] }] });
    // No client is registered yet, so the event isn't created and the missing showtime goes
    // unnoticed.
    trackAddTicketsToCart();
    expect(logged).not.toHaveBeenCalled();
    const client = register();
    trackAddTicketsToCart();
    // The message and the error are separate arguments, so they are joined first. The s flag lets
    // the pattern match across line breaks.
    expect(logged.mock.lastCall?.map(String).join()).toMatch(/using analytics client:.*unknown/s);
    // Creating the event fails before the loop over the clients starts.
    expect(client.trackAddTicketsToCartEvent).not.toHaveBeenCalled();
  });
});

it("registers one client of each type, until they are initialised", () => {
  const first = register();
  // Has the same type as the first, so it is refused and logged.
  register();
  expect(String(logged.mock.lastCall)).toContain("already registered: Counter (counter)");
  const failing = register("failing");
  failing.initialise.mockReturnValue(false);
  analyticsClientRegistry.initialise();
  // Returns at once, which is why the first client is initialised only one time.
  analyticsClientRegistry.initialise();
  expect(first.initialise).toHaveBeenCalledTimes(1);
  expect(String(logged.mock.lastCall)).toContain("Failed to initialise analytics client: Counter");
  // Ignored without a message, as the registry is initialised by now.
  register("late");
  // The failing client is still listed: a failed initialise doesn't remove it.
  expect(analyticsClientRegistry.getClients()).toEqual([first, failing]);
});

it("initialises the page analytics before any other call", () => {
  const before = vi.fn();
  const page: { pendo?: { _q: unknown[]; track: (name: string) => void } } = {};
  vi.stubGlobal("window", page);
  // Has just the two methods that loadPageAnalytics calls. The only script element passes on what
  // is inserted before it, so the test can inspect the new script.
  vi.stubGlobal("document", {
    createElement: () => ({}),
    getElementsByTagName: () => [{ before }],
  });
  loadPageAnalytics("a/b", "chain");
  page.pendo?.track("page");
  // Finds the agent of the first call on the window and keeps its queue and commands.
  loadPageAnalytics("a/b", "chain");
  const beginning = [
    "initialize",
    { visitor: { id: "Unauthenticated" }, account: { id: "chain" } },
  ];
  // The queue goes from [initialize] to [initialize, track], and the second load then puts its own
  // initialize in front of both.
  expect(page.pendo?._q).toEqual([beginning, beginning, ["track", "page"]]);
  // The slash in the key has to be encoded, or it would split the path of the script's address.
  expect(before.mock.lastCall?.[0]).toMatchObject({
    async: true,
    src: expect.stringContaining("/a%2Fb/"),
  });
});
