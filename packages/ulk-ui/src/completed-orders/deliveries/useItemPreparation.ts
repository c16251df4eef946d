import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import {
  requestItemPreparation,
  SetItemDeliveriesAsRequestedError,
  SetItemDeliveriesAsRequestedErrorCode,
} from "ulk-domain/order/completion";
import type { ItemPreparationPrompt } from "ulk-domain/order/completion";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { reloadChangedOrder, showChangedOrder } from "../query/completedOrderQuery.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";

export const itemPreparationNoticeSource = "completed-order-item-delivery-prompt";

const { AlreadyRequested, OrderExpired } = SetItemDeliveriesAsRequestedErrorCode;

const getErrorCode = (error: unknown) =>
  error instanceof SetItemDeliveriesAsRequestedError ? error.errorCode : undefined;

/** Without an answer of the server the kitchen may have started all the same. */
const canHaveChanged = (error: unknown) =>
  !(error instanceof SetItemDeliveriesAsRequestedError) || error.errorCode === OrderExpired;

/** Lets the kitchen start with all food of the visit. Returns whether the request is running. */
export const useItemPreparation = (prompt: ItemPreparationPrompt, onEnd: () => void) => {
  const { order, query, displayText } = useCompletedOrderComponent();
  const { queryKey } = query;

  const showError = (error: unknown) =>
    showErrorNotification(
      {
        id: notificationId(
          itemPreparationNoticeSource,
          NotificationType.Error,
          "prepare-all-item-deliveries",
        ),
        title: displayText.startItemDeliveryPreparationFailedErrorTitle,
        messages: [displayText.startItemDeliveryPreparationFailedErrorMessage],
      },
      error,
    );

  return useRunning(async () => {
    if (!checkOnline(itemPreparationNoticeSource, displayText)) {
      onEnd();
      return;
    }
    try {
      const record = await requestItemPreparation(order.id, prompt);
      onEnd();
      showChangedOrder(record);
    } catch (error) {
      onEnd();
      // The request is sent again when its answer is lost: then the first one has started the kitchen.
      const isStarted = getErrorCode(error) === AlreadyRequested;
      if (isStarted || canHaveChanged(error)) reloadChangedOrder(queryKey);
      if (!isStarted) showError(error);
    }
  });
};
