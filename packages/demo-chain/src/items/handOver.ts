/*
 * Decides how each line of an order reaches the guest and checks that the combination is possible.
 * `handOver` refuses unsuitable comments, creates the requested deliveries, gives each line a
 * delivery id, and only then checks both sides against each other. That order matters because the
 * array of deliveries is shared and still grows while the lines are mapped: a default delivery is
 * added when the first line needs it. The result is returned as new fields for the order rather
 * than written to it.
 */
import { randomUUID } from "node:crypto";
import type {
  Item,
  ItemDelivery,
  Order,
  OrderItemLine,
  SetItemsRequest,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { total } from "../chain/money.ts";
import { found, Refusal, refuse } from "../chain/operations.ts";
import { createDelivery } from "./deliveries.ts";
import { houseAt } from "./houses.ts";
import { commentWithoutPreparation } from "./lines.ts";
import { longestComments } from "./longestComments.ts";
import { menuAt } from "./menu.ts";
import type { Place } from "./places.ts";
import { isPrepared, linesIn } from "./preparation.ts";

const unpreparedDelivery = 18103;
const nothingToPrepare = 18104;
const unpreparedOnRequest = 18105;
const commentTooLong = 18108;
const severalParcels = 18116;

const itemAt = ({ site }: Place, itemId: string) =>
  found(menuAt(site.id).items.get(itemId), "item");

const needsKitchen =
  (place: Place) =>
  ({ itemId }: { itemId: string }) =>
    itemAt(place, itemId).isPreparationRequired;

/** The deliveries of an order. Items without one are picked up at the counter or sent by e-mail. */
const gatherDeliveries = (
  chain: Chain,
  place: Place,
  order: Order,
  requests: SetItemsRequest["itemDeliveries"],
) => {
  const deliveries = requests.map((request) => createDelivery(chain, place, order, request));
  const isParcel = ({ method }: ItemDelivery) => method === "PostalDelivery";
  if (deliveries.filter(isParcel).length > 1) throw refuse(severalParcels);
  // Looks among the requested deliveries first, so a counter pickup that the guest asked for isn't
  // created a second time. A new default is pushed to the same array, where the next line finds
  // it.
  const defaultDeliveryId = (itemId: string) => {
    const { allowedDeliveryMethods } = itemAt(place, itemId);
    const isMail = allowedDeliveryMethods.includes("ElectronicDelivery");
    const method = isMail ? "ElectronicDelivery" : "CounterPickup";
    let delivery = deliveries.find((one) => one.method === method);
    if (!delivery) {
      // Takes over the id of the same kind of delivery already in the order, so it stays the same
      // when the items are set again.
      const id = order.itemDeliveries.find((one) => one.method === method)?.id ?? randomUUID();
      deliveries.push((delivery = createDelivery(chain, place, order, { id, method })));
    }
    return delivery.id;
  };
  return { deliveries, defaultDeliveryId };
};

/** Food from the kitchen needs a delivery with preparation, all other items one without. */
const checkDelivery = (
  { id, isPreparationRequired, allowedDeliveryMethods }: Item,
  delivery?: ItemDelivery,
) => {
  if (!delivery) throw new Refusal(400, { message: `"${id}" names an unknown delivery.` });
  if (isPreparationRequired && !isPrepared(delivery)) throw refuse(unpreparedDelivery);
  if (!isPreparationRequired && delivery.schedule?.type === "OnRequest")
    throw refuse(unpreparedOnRequest);
  if (!allowedDeliveryMethods.includes(delivery.method))
    throw new Refusal(400, { message: `"${id}" is not handed over by ${delivery.method}.` });
};

const checkDeliveries = (place: Place, items: OrderItemLine[], deliveries: ItemDelivery[]) => {
  for (const delivery of deliveries) {
    const brought = linesIn({ items }, delivery);
    // Has to come before the check for empty deliveries: `some` is false for an empty list, so an
    // unused kitchen delivery is refused with this code and not with the plain 400.
    if (isPrepared(delivery) && !brought.some(needsKitchen(place))) throw refuse(nothingToPrepare);
    if (brought.length === 0) throw new Refusal(400, { message: "A delivery brings nothing." });
  }
  // The contents of a package are checked like lines of their own, since they can have other
  // deliveries than the package.
  for (const one of items.flatMap((line) => [line, ...(line.items ?? [])]))
    checkDelivery(
      itemAt(place, one.itemId),
      deliveries.find(({ id }) => id === one.deliveryId),
    );
};

/** Combines lines and deliveries as the order stores them. */
export const handOver = (
  chain: Chain,
  place: Place,
  order: Order,
  lines: OrderItemLine[],
  { itemDeliveries: requests, itemDeliveriesComment: comment }: SetItemsRequest,
): Pick<Order, "items" | "itemDeliveries" | "totalItemDeliveryFee"> => {
  if (comment && comment.length > longestComments.delivery) throw refuse(commentTooLong);
  if (comment && !lines.some(needsKitchen(place))) throw refuse(commentWithoutPreparation);

  const { deliveries, defaultDeliveryId } = gatherDeliveries(chain, place, order, requests);
  const items = lines.map((line): OrderItemLine => {
    const deliveryId = line.deliveryId ?? defaultDeliveryId(line.itemId);
    const parts =
      line.type === "Package" ? houseAt(place.site.id).goods.get(line.itemId)?.parts : undefined;
    // Only food from the kitchen follows the package. If `kids-box` is picked up at the service
    // area, its popcorn comes along, while the water and the gummies go to the counter.
    const contents = parts?.map((itemId) => ({
      itemId,
      deliveryId: needsKitchen(place)({ itemId }) ? deliveryId : defaultDeliveryId(itemId),
    }));
    return { ...line, deliveryId, items: contents };
  });
  checkDeliveries(place, items, deliveries);

  // Deliveries without a fee drop out here, so an order without any fee gets an undefined total
  // instead of zero.
  const fees = deliveries.flatMap(({ deliveryFee }) => deliveryFee?.price ?? []);
  return {
    items,
    itemDeliveries: deliveries.map((one) => (isPrepared(one) ? { ...one, comment } : one)),
    totalItemDeliveryFee: fees.length > 0 ? total(...fees) : undefined,
  };
};
