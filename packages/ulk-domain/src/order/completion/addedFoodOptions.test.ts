/*
 * Checks which ways of getting added food an order offers, and which menu mode belongs to each
 * delivery method. The table cases start from an active order in a served area at a cinema that
 * allows every listed method, and each changes just the fields it is about. The records are
 * partial objects cast to their types, so they hold only what the tested code reads.
 */
import { beforeEach, expect, it } from "vitest";
import { EntityMap } from "../../records/EntityMap.ts";
import type { ItemDelivery, ItemDeliveryMethod } from "../../sales-api/contract/deliveries.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { AreaCategory } from "../../sales-api/contract/seats.ts";
import type { Site } from "../../sales-api/contract/sites.ts";
import { completedOrder, itemDelivery, setOrderSettings } from "../order.fixture.ts";
import { getAddFoodOptions, getItemDeliveryModeForMethod } from "./addedFoodOptions.ts";
import type { CompletedOrderShowtime, CompletedOrderStatus } from "./completedOrderState.ts";

beforeEach(() => setOrderSettings({}));

/**
 * Doubles as the site's default allowed methods and as the input of the last test, whose expected
 * modes follow this order.
 */
const all: ItemDeliveryMethod[] = [
  "CounterPickup",
  "ServiceAreaPickup",
  "CustomLocationDelivery",
  "InSeatDelivery",
];
/**
 * Only "served" has a record. The area "other" is looked up in vain, which must count as not
 * served instead of failing.
 */
const areaCategories = new EntityMap(
  "AreaCategory",
  [{ id: "served", isInSeatItemDeliveryAvailable: true } as AreaCategory],
  "id",
);
const showtimeIn = (areaCategoryId: string) =>
  ({ orderShowtime: { seats: [{ areaCategoryId }] } }) as CompletedOrderShowtime;
const withDelivery = (method: ItemDelivery["method"]): Partial<Order> => ({
  itemDeliveries: [itemDelivery(method)],
});

interface Case {
  when: string;
  order?: Partial<Order>;
  orderStatus?: CompletedOrderStatus;
  area?: string;
  site?: Partial<Site>;
  available?: ItemDeliveryMethod[];
  /**
   * Compared in order, since the options come in a fixed sequence whatever the order of the
   * allowed methods.
   */
  options: string[];
}

it.each<Case>([
  { when: "the seats aren't served", area: "other", options: ["ServiceAreaPickup"] },
  { when: "the seats are served", options: ["ServiceAreaPickup", "InSeatDelivery"] },
  {
    when: "food was brought to the seat before",
    area: "other",
    order: withDelivery("InSeatDelivery"),
    options: ["ServiceAreaPickup", "InSeatDelivery"],
  },
  {
    when: "the guest sits at a table, and the cinema has no pickup",
    order: withDelivery("CustomLocationDelivery"),
    site: { allowedItemDeliveryMethods: ["InSeatDelivery", "CustomLocationDelivery"] },
    options: ["CustomLocationDelivery", "InSeatDelivery"],
  },
  {
    when: "the cinema has only a counter",
    site: { allowedItemDeliveryMethods: ["CounterPickup"] },
    options: ["ServiceAreaPickup"],
  },
  {
    when: "the chain has only pickups",
    available: ["CounterPickup", "ServiceAreaPickup"],
    options: ["ServiceAreaPickup"],
  },
  { when: "the cinema sells nothing", site: { hasSellableItems: false }, options: [] },
  { when: "the order is refunded", orderStatus: "refunded", options: [] },
  { when: "the order is unpaid", orderStatus: "unpaid", options: [] },
  { when: "the order is over", order: { expiresAt: "2020-01-01T00:00:00Z" }, options: [] },
  { when: "it is from the gift shop", order: { type: "GiftShop" }, options: [] },
])("offers $options when $when", ({ order, orderStatus = "active", area = "served", ...rest }) => {
  // The case's fields come last so that they win: a case with only CounterPickup replaces the
  // whole list of allowed methods.
  const site = {
    id: "site",
    hasSellableItems: true,
    allowedItemDeliveryMethods: all,
    ...rest.site,
  };
  // The key must equal the order's siteId below, as an order without a known site gets no options
  // at all.
  const sites = new EntityMap("Site", [site as Site], "id");
  // The clock is real here, so the default expiry lies far ahead and the expired case far back.
  // When a case gives no available methods, undefined is passed, which means no limit.
  const options = getAddFoodOptions(
    {
      order: completedOrder({ siteId: "site", expiresAt: "2999-01-01T00:00:00Z", ...order }),
      relatedData: { sites, areaCategories },
    },
    { orderStatus, currentShowtime: showtimeIn(area) },
    rest.available,
  );
  expect(options).toEqual(rest.options);
});

it("has a menu for pickup, and one for all deliveries", () =>
  expect(all.map(getItemDeliveryModeForMethod)).toEqual([
    "Pickup",
    "Pickup",
    "Delivery",
    "Delivery",
  ]));
