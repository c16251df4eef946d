/*
 * Sends the guest's selection to the server if it differs from what is saved, then saves the tip
 * of a standard order. A refusal because of items or discounts first goes through
 * `repairSelection`, which takes out what can't be sold, so that the guest can save the rest with
 * another attempt. The caller still gets an error in that case; nothing is sent again with the
 * reduced selection.
 */
import { OrderError, OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { loadMemberRewards } from "../../member/account/memberRewards.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { SetItemsError, SetItemsErrorCode } from "../../sales-api/contract/errors/orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { saveOrderTip } from "../deliveries/saveOrderTip.ts";
import { getOrder, getOrderId } from "../lifecycle/currentOrder.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";
import { assertStandardOrGiftShopOrder } from "../lifecycle/orderGuards.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { markAsKnown, storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { getFoodOffer } from "../prices/foodOffer.ts";
import { loadDiscountAvailability } from "../prices/loadDiscountAvailability.ts";
import { createItemsRequest, isItemsRequestSaved } from "./createItemsRequest.ts";
import { hasUnsavedItemChanges } from "./hasUnsavedItemChanges.ts";
import { loadGiftShopItemAvailability, loadSiteItemAvailability } from "./loadItemAvailability.ts";
import { removeUnavailableItems } from "./removeUnavailableItems.ts";
import { removeRefusedPromotions } from "./removeRefusedPromotions.ts";

const task = "Cannot save items";
const name = "save-order-items";

const reloadItemAvailability = (order: Order) =>
  isStandardOrder(order)
    ? loadSiteItemAvailability(order, true)
    : loadGiftShopItemAvailability(true);

const reloadPromotions = async (order: Order) => {
  // A condition that is not met leaves `false` in the list, which `Promise.all` accepts as already
  // done.
  await Promise.all([
    isStandardOrder(order) && loadDiscountAvailability(getFoodOffer(), true),
    isMemberSignedIn() && loadMemberRewards(true),
  ]);
};

/** The action fails with the refusal, even if this fails too. */
const tryReloading = (loading: Promise<unknown>) =>
  loading.catch((failure) => logger.error("Failed to reload what can be sold.", failure));

/** Keeps what can be saved. May throw an error that lists what was removed. */
const repairSelection = async (refusal: unknown, order: Order) => {
  // Other failures, such as a bad network, say nothing about the items, so the selection stays as
  // it is.
  if (!(refusal instanceof SetItemsError)) return;
  const { errorCode, itemAvailabilityErrors = [], message } = refusal;
  if (errorCode === SetItemsErrorCode.ItemsUnavailable) {
    // The refusal itself names the items, so they are removed before the reload, whose failure
    // then can't prevent it.
    const unavailableItems = removeUnavailableItems(itemAvailabilityErrors);
    await tryReloading(reloadItemAvailability(order));
    throw new OrderError(OrderErrorCode.OrderItemsUnavailable, message, unavailableItems);
  }
  if (errorCode === SetItemsErrorCode.DiscountsUnavailable) {
    // Here the order is reversed: the refusal doesn't say which discount or reward it means, so
    // the removal relies on freshly loaded limits.
    await tryReloading(reloadPromotions(order));
    // The guest may have left meanwhile, and selected items for another order.
    if (getOrderId() === order.id) removeRefusedPromotions();
  }
};

/** Saves items, deliveries and the comment for the kitchen where they have changed, and the tip. */
export const saveOrderItems = async () => {
  const order = assertStandardOrGiftShopOrder(getOrder(), task);
  await runInProgress(name, async () => {
    if (hasUnsavedItemChanges()) {
      // Built once, before the action starts, so that what is sent and what `findResult` looks for
      // in the order are the same, even if the guest changes the selection meanwhile.
      const request = createItemsRequest();
      await runOrderAction({
        name,
        task,
        guard: assertStandardOrGiftShopOrder,
        call: ({ id }) => ulkapiClient.instance.v1.orders.items.set(id, request),
        findResult: (response) =>
          isItemsRequestSaved(request, response.order) ? response : undefined,
        errorCodes: {
          [SetItemsErrorCode.DiscountsUnavailable]: OrderErrorCode.DiscountsUnavailable,
        },
        // Uses the order from the start of the save, whose id is later compared with that of the
        // current one.
        repair: (refusal) => repairSelection(refusal, order),
        store: (response) => {
          storeOrderAnswer(response);
          markAsKnown("items", "itemDeliveries");
        },
        saved: ["items", "itemDeliveries", "itemDeliveriesComment", "itemPostalDeliveryMethod"],
      });
    }
    // Also without new items: a tip that could not be saved the last time is still missing.
    if (isStandardOrder(order)) await saveOrderTip();
  });
};
