/*
 * Shows up to two warnings after a quantity has changed: one for the promotion limit, one for a
 * full order. It only informs; the callers store the quantity and work out whether the order is
 * full.
 */
import { showWarningNotification } from "ulk-domain/notifications";
import { isPromotionLimitReached } from "ulk-domain/order/items";
import type { ItemPrice } from "ulk-domain/sales-api/contract";
import type { GlobalDisplayText } from "../../../frame/settings/defaultGlobalDisplayText.ts";

interface ChosenQuantity {
  itemId: string;
  price: ItemPrice | undefined;
  quantity: number;
  isOrderFull: boolean;
}

/** Says why a quantity can't be raised further. */
export const showItemLimitWarnings = (
  { order }: Pick<GlobalDisplayText, "order">,
  { itemId, price, quantity, isOrderFull }: ChosenQuantity,
) => {
  // Without a price, there is no promotion to check. The two checks are independent, so one change
  // can show both warnings.
  if (price && isPromotionLimitReached(itemId, price, quantity, false))
    showWarningNotification({
      id: "in-progress-item-reached-redemption-limit",
      messages: [order.inProgressItemRedemptionLimitReachedMessage],
    });
  if (isOrderFull)
    showWarningNotification({
      id: "in-progress-item-reached-order-item-limit",
      messages: [order.inProgressItemLimitReachedMessage],
    });
};
