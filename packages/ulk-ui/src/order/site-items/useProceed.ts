/*
 * Runs the steps between the guest's click and a saved cart. Delivery problems are solved first,
 * then the minimum number of items is checked, then an order is created if needed and the items
 * are saved. Each way to fail leaves handleProceed with false, while the prompt it may open is
 * returned for the caller to draw.
 */
import { dismissNotification, showErrorNotification } from "ulk-domain/notifications";
import { getOrderItemCount, hasOrderItems } from "ulk-domain/order/contents";
import { saveOrderItems } from "ulk-domain/order/items";
import { createChildOrder, createStandardOrder, hasOrder } from "ulk-domain/order/lifecycle";
import type { OrderPlace } from "ulk-domain/order/lifecycle";
import { useI18n } from "../../frame/useUlkContext.ts";
import {
  isParentOrderStandardOrderContext,
  useStandardOrderContext,
} from "../context/StandardOrderContextValue.ts";
import { applyItemDelivery } from "../deliveries/applyItemDelivery.ts";
import { itemPickerErrorId } from "../items/settings/itemPickerErrorId.ts";
import { failedToSaveId, getItemSaveErrorNotification } from "./itemSaveNotifications.ts";
import type { SiteItemPickerProps } from "./SiteItemPicker.defaults.ts";
import { useDeliveryPrompt } from "./useDeliveryPrompt.tsx";

/** Saves the chosen items. It answers false once the guest knows why that is not possible. */
export const useProceed = (props: SiteItemPickerProps, place: OrderPlace | undefined) => {
  const { minimumRequiredItems: minimum } = props.config;
  const { displayText } = props;
  const context = useStandardOrderContext();
  const i18n = useI18n();
  const { deliveryPrompt, solveDelivery } = useDeliveryPrompt(props);

  const save = async () => {
    // An order is created only when there is none, so a new attempt after a failed save reuses the
    // one already made. A parent order takes precedence over the place.
    if (!hasOrder() && isParentOrderStandardOrderContext(context))
      await createChildOrder(context.parentOrderId);
    else if (!hasOrder() && place) await createStandardOrder(place);
    if (hasOrderItems()) applyItemDelivery(context);
    await saveOrderItems();
  };
  const handleProceed = async () => {
    // Clears the general failure of an earlier attempt, which would otherwise stay beside the new
    // outcome.
    dismissNotification(failedToSaveId);
    if (!(await solveDelivery())) return false;
    // Counted after the delivery question because its answer may remove items: with a minimum of
    // 2, two chosen items and one of them removed, 1 < 2 stops here.
    if (getOrderItemCount() < minimum) {
      const message = i18n.template(displayText.insufficientItemsSelectedMessage, { minimum });
      showErrorNotification({ id: itemPickerErrorId("invalid-selection"), messages: [message] });
      return false;
    }
    // Creating the order is inside the try too, so its failure is also shown as a notification.
    try {
      await save();
      return true;
    } catch (error) {
      showErrorNotification(getItemSaveErrorNotification(displayText, error, i18n), error);
      return false;
    }
  };
  return { deliveryPrompt, handleProceed };
};
