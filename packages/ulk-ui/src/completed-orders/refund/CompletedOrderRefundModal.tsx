import {
  CreateFullRefundError,
  CreateFullRefundErrorCode,
  isFullRefundAvailable,
  refundOrder,
} from "ulk-domain/order/completion";
import type { Order } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderRefundModalDetails } from "./CompletedOrderRefundModalDetails.tsx";
import { refundNoticeSource, showRefundError, showRefundSuccess } from "./refundNotices.ts";

interface CompletedOrderRefundModalProps {
  order: Order;
  show: boolean;
  onClose: () => void;
}

const css = cssBlock("wx-completed-order-refund-modal");

const { AlreadyCollected, AlreadyRefunded, ShowtimeRefundWindowEnded, OrderExpired } =
  CreateFullRefundErrorCode;
const codesOfChangedOrder: readonly CreateFullRefundErrorCode[] = [
  AlreadyCollected,
  ShowtimeRefundWindowEnded,
  OrderExpired,
];

const refundOnce = async (orderId: string) => {
  try {
    await refundOrder(orderId);
  } catch (error) {
    // The request is sent again when its answer is lost: then the first one has refunded the order.
    const isRefunded =
      error instanceof CreateFullRefundError && error.errorCode === AlreadyRefunded;
    if (!isRefunded) throw error;
  }
};

/** Without an answer of the server the order may have been refunded all the same. */
const canHaveChanged = (error: unknown) =>
  !(error instanceof CreateFullRefundError) || codesOfChangedOrder.includes(error.errorCode);

/** What a refund returns, and the button that starts it; or why there is none. */
export const CompletedOrderRefundModal = (props: CompletedOrderRefundModalProps) => {
  const { order, show, onClose } = props;
  const { displayText, query } = useCompletedOrderComponent();
  const isAvailable = isFullRefundAvailable(order);
  const loadOrderAgain = () => void queryClient.invalidateQueries({ queryKey: query.queryKey });

  const [isRefunding, refund] = useRunning(async () => {
    if (!checkOnline(refundNoticeSource, displayText)) {
      onClose();
      return;
    }
    try {
      await refundOnce(order.id);
      loadOrderAgain();
      onClose();
      showRefundSuccess(displayText);
    } catch (error) {
      if (canHaveChanged(error)) loadOrderAgain();
      onClose();
      showRefundError(displayText, error);
    }
  });

  return (
    <Modal
      className={css.block()}
      show={show}
      onClose={onClose}
      heading={
        isAvailable
          ? displayText.refundAvailableModalHeading
          : displayText.refundUnavailableModalHeading
      }
      footer={
        isAvailable ? (
          <>
            <Button
              label={displayText.refundAvailableModalCloseButtonLabel}
              disabled={isRefunding}
              onClick={onClose}
            />
            <Button
              color={ButtonColor.Primary}
              label={displayText.refundAvailableModalConfirmButtonLabel}
              loading={isRefunding}
              onClick={refund}
            />
          </>
        ) : (
          <Button
            color={ButtonColor.Primary}
            label={displayText.refundUnavailableModalCloseButtonLabel}
            onClick={onClose}
          />
        )
      }
    >
      <CompletedOrderRefundModalDetails order={order} />
    </Modal>
  );
};
CompletedOrderRefundModal.displayName = "CompletedOrderRefundModal";
