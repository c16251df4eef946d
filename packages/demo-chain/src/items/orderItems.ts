/*
 * Starts gift shop orders, replaces the items of an order and sets its tip. New items pass through
 * a fixed chain: the shape of the body, unique ids, priced lines, deliveries, stock and
 * promotions. These checks finish before stock and rewards are taken and the order is saved, so a
 * refusal by one of them leaves the order as it was. Deals are applied last, to the order with its
 * new items.
 */
import type {
  ItemDeliveryRequest,
  Order,
  OrderItemLine,
  OrderItemRequest,
  SetItemsRequest,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { price } from "../chain/money.ts";
import { operations, Refusal, refuse } from "../chain/operations.ts";
import { check, list, number, oneOf, optional, record, text } from "../chain/shapes.ts";
import { memberOf } from "../members/session.ts";
import { orderResponse, saveOrder } from "../orders/orderResponse.ts";
import { createOrder, orderInProgress } from "../orders/orders.ts";
import { applyDeals } from "../redemptions/deals.ts";
import { handOver } from "./handOver.ts";
import { createItemLine } from "./lines.ts";
import { giftShop, placeAt } from "./places.ts";
import { checkPromotions, takeRewards } from "./promotions.ts";
import { availabilityErrors, takeFromStock } from "./stock.ts";

const itemsUnavailable = 18111;
const duplicateLines = 18113;

/**
 * This checks the shape only. ParentSales passes here, for instance, but createItemLine refuses
 * it, because guests order one of its options instead.
 */
const itemRequest = record<OrderItemRequest>({
  id: text,
  itemId: text,
  type: oneOf("Normal", "ParentSales", "Package", "Recipe", "WeightBased"),
  discountId: optional(text),
  rewardId: optional(text),
  parentSalesItemId: optional(text),
  deliveryId: optional(text),
  comment: optional(text),
  weight: optional(number),
  modifierGroups: optional(
    list(
      record<NonNullable<OrderItemRequest["modifierGroups"]>[number]>({
        itemModifierGroupId: text,
        modifiers: list(record({ itemId: text })),
      }),
    ),
  ),
});

const deliveryRequest = record<ItemDeliveryRequest>({
  id: text,
  method: oneOf(
    "CounterPickup",
    "ServiceAreaPickup",
    "ElectronicDelivery",
    "InSeatDelivery",
    "CustomLocationDelivery",
    "PostalDelivery",
  ),
  schedule: optional(
    record<NonNullable<ItemDeliveryRequest["schedule"]>>({
      type: oneOf("Immediate", "OnRequest", "ShowtimeDeliveryWindow"),
      showtimeDeliveryWindowId: optional(text),
    }),
  ),
  showtimeId: optional(text),
  locationName: optional(text),
  postalDeliveryMethodId: optional(text),
  seatIds: optional(list(text)),
});

const setItemsRequest = record<SetItemsRequest>({
  items: list(itemRequest),
  itemDeliveries: list(deliveryRequest),
  itemDeliveriesComment: optional(text),
});

/** Where the food is ordered, which decides the menu. */
const placeOf = (chain: Chain, { type, siteId, siteOrderLocationId }: Order) => {
  // The type is checked before any place is looked up, since a subscription has no counter to
  // order from.
  if (type === "Subscription")
    throw new Refusal(400, { message: "Nothing to eat comes with a subscription." });
  // A gift shop order uses the shop's own site and pages, whatever order location it carries.
  return type === "GiftShop" ? giftShop(chain) : placeAt(chain, siteId, siteOrderLocationId);
};

/**
 * A set drops repeated ids: 1, 2 and 1 leave two ids for three records. An empty list has no
 * twins.
 */
const hasTwins = (records: { id: string }[]) =>
  new Set(records.map(({ id }) => id)).size < records.length;

/** How many of each item the lines need, with extras and the contents of packages. */
const countItems = (lines: OrderItemLine[]) => {
  // A package with two contents and one extra adds four to the counts: itself, both contents and
  // the extra. A line sold by weight counts once, whatever it weighs.
  const quantities = new Map<string, number>();
  const ids = lines.flatMap(({ itemId, items = [], modifierGroups = [] }) => [
    itemId,
    ...[...items, ...modifierGroups.flatMap(({ modifiers }) => modifiers)].map((one) => one.itemId),
  ]);
  for (const id of ids) quantities.set(id, (quantities.get(id) ?? 0) + 1);
  return quantities;
};

export const orderItemOperations = operations({
  "POST orders/gift-shop": ({ chain, headers }) =>
    orderResponse(
      chain,
      createOrder(
        chain,
        { type: "GiftShop", siteId: giftShop(chain).site.id },
        memberOf(chain, headers)?.id,
      ),
    ),

  /** Replaces all items with their deliveries, or changes nothing. */
  "PUT orders/{orderId}/items": async ({ chain, path, body, headers, beforeWrite }) => {
    // The body is checked before the order is looked up, so a malformed request fails first even
    // if the order does not exist.
    const request = check(body, setItemsRequest);
    const entry = orderInProgress(chain, path.orderId);
    const { order } = entry;
    const member = memberOf(chain, headers);
    const place = placeOf(chain, order);
    // Each line and each delivery needs an id of its own, as lines name their delivery by id. The
    // same item may still appear in several lines.
    if (hasTwins(request.items)) throw refuse(duplicateLines);
    if (hasTwins(request.itemDeliveries))
      throw new Refusal(400, { message: "Two deliveries have one id.", field: "itemDeliveries" });
    // The first line that can't be made throws and ends the request, unlike shortages, which are
    // gathered and reported together below.
    const lines = request.items.map((one) => createItemLine(place, one));
    const handed = handOver(chain, place, order, lines, request);
    // Counted once and used twice, so that what is taken from stock is exactly what was checked.
    const quantities = countItems(handed.items);
    const errors = availabilityErrors(chain, place.site, order, quantities);
    if (errors.length > 0) throw refuse(itemsUnavailable, { itemAvailabilityErrors: errors });
    checkPromotions(chain, place, order, lines, member);

    // The checks above must stay ahead of this wait, and the changes below must stay behind it.
    // Taking stock or rewards earlier would use them up for a request that can still be refused.
    await beforeWrite();
    takeFromStock(chain, order, quantities);
    takeRewards(chain, order, lines, member);
    // Reads the order from the entry again after the wait, then lays the new items and deliveries
    // over it.
    return saveOrder(chain, entry, applyDeals({ ...entry.order, ...handed }));
  },

  /** Zero removes the tip. */
  "PUT orders/{orderId}/tip": ({ chain, path, body }) => {
    const { amount } = check(body, record<{ amount: number }>({ amount: number }));
    const entry = orderInProgress(chain, path.orderId);
    // Zero is allowed, but only for a standard order: any other type is refused even when the tip
    // would be removed.
    if (amount < 0 || entry.order.type !== "Standard")
      throw new Refusal(400, { message: "This is no tip.", field: "amount" });
    // An amount of zero becomes an undefined tip, which is still passed on so that it can replace
    // an earlier one. Unlike the price of an item, a tip is given no tax rate.
    const tip =
      amount > 0 ? { amount: price(amount), refundStatus: "NotRefunded" as const } : undefined;
    return saveOrder(chain, entry, { tip });
  },
});
