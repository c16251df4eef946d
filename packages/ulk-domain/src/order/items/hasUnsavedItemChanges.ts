/*
 * Decides whether there is anything to save, by looking at which choices are present rather than
 * comparing them with the saved items. The checks end at the first reason not to save, which is
 * logged for debugging.
 */
import { logger } from "../../logger/logger.ts";
import { getOrderItemLines } from "../contents/orderItems.ts";
import { getOrderItemDeliveries, isPostalItemDelivery } from "../deliveries/itemDeliveryMethods.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isStandardOrGiftShopOrder } from "../lifecycle/orderKinds.ts";

/** Whether the guest has changed items or their deliveries since the last save. */
export const hasUnsavedItemChanges = () => {
  const report = (problem: string) => {
    logger.debug(`Cannot save items. ${problem}`);
    return false;
  };
  const order = getOrder();
  if (!order) return report("Order has not been created.");
  if (!isStandardOrGiftShopOrder(order))
    return report("Order is not a standard or gift shop order.");

  const { items, itemDeliveries, itemDeliveriesComment, itemPostalDeliveryMethod } =
    getOrderSelections();
  const savedDeliveries = getOrderItemDeliveries(order);
  const savedMethodId = savedDeliveries.find(isPostalItemDelivery)?.postalDeliveryMethodId;
  const hasOtherPostalMethod =
    itemPostalDeliveryMethod !== undefined && itemPostalDeliveryMethod.id !== savedMethodId;
  // Only undefined means untouched. An empty list or a null comment is a choice too, namely to
  // remove what was there.
  const isAnyChosen = [items, itemDeliveries, itemDeliveriesComment].some(
    (choice) => choice !== undefined,
  );
  if (!isAnyChosen && !hasOtherPostalMethod)
    return report("Items and deliveries are already in sync with the API.");

  // Saved records count as well: an empty choice of items against two saved lines must be sent, or
  // the removal would be lost.
  const records = [items, itemDeliveries, getOrderItemLines(order), savedDeliveries];
  return (
    records.some((list) => list?.length) || report("No items or deliveries selected or in order.")
  );
};
