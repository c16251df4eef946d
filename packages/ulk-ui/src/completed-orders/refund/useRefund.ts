import {
  CreateFullRefundError,
  CreateFullRefundErrorCode,
  refundOrder,
} from "ulk-domain/order/completion";
import type { Order } from "ulk-domain/sales-api/contract";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { reloadChangedOrder } from "../query/completedOrderQuery.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { refundNoticeSource, showRefundError, showRefundSuccess } from "./refundNotices.ts";

const { AlreadyCollected, ShowtimeRefundWindowEnded, OrderExpired } = CreateFullRefundErrorCode;
const codesOfChangedOrder: readonly CreateFullRefundErrorCode[] = [
  AlreadyCollected,
  ShowtimeRefundWindowEnded,
  OrderExpired,
];

/** Without an answer of the server the order may have been refunded all the same. */
const canHaveChanged = (error: unknown) =>
  !(error instanceof CreateFullRefundError) || codesOfChangedOrder.includes(error.errorCode);

/** Returns whether a refund is running, and a function that starts it and reports how it ended. */
export const useRefund = (order: Order, onClose: () => void) => {
  const { displayText, query } = useCompletedOrderComponent();

  return useRunning(async () => {
    if (!checkOnline(refundNoticeSource, displayText)) {
      onClose();
      return;
    }
    try {
      await refundOrder(order.id);
      reloadChangedOrder(query.queryKey);
      onClose();
      showRefundSuccess(displayText);
    } catch (error) {
      if (canHaveChanged(error)) reloadChangedOrder(query.queryKey);
      onClose();
      showRefundError(displayText, query.failedText, error);
    }
  });
};
