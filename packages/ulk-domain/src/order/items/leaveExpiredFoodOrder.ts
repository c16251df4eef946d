import { runInAction } from "mobx";
import { getOrderItems } from "../contents/orderItems.ts";
import {
  getCurrentItemDeliveries,
  getItemDeliveriesComment,
} from "../deliveries/currentDeliveries.ts";
import { getOrderTip } from "../deliveries/tipAmounts.ts";
import { abandonOrder } from "../lifecycle/abandonOrder.ts";
import {
  getOrderSelections,
  getOrderSiteId,
  getOrderSiteOrderLocationId,
  isOrderExpired,
} from "../lifecycle/currentOrder.ts";
import { getOrderEnd } from "../lifecycle/settleOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";

/**
 * Gives up an order for food alone whose time has passed: the till no longer saves it. The food and
 * the place stay chosen, for a new order, unless the guest may have paid for them.
 */
export const leaveExpiredFoodOrder = () => {
  const end = getOrderEnd();
  if (!isOrderExpired() && !end) return;
  if (end?.mayBePaid) {
    abandonOrder();
    return;
  }
  const { purchase, deliveryMode } = getOrderSelections();
  const chosen = {
    purchase,
    siteId: getOrderSiteId(),
    siteOrderLocationId: getOrderSiteOrderLocationId(),
    items: [...getOrderItems()],
    itemDeliveries: [...getCurrentItemDeliveries()],
    itemDeliveriesComment: getItemDeliveriesComment(),
    deliveryMode,
    tip: getOrderTip(),
  };
  runInAction(() => {
    abandonOrder();
    updateOrderSelections(chosen);
  });
};
