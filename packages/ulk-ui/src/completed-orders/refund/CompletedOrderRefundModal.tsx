/*
 * Shows the modal for refunding an order, in one of two forms. If a full refund is available, the
 * footer offers to close or to confirm, and confirming runs the refund from useRefund. Otherwise
 * it explains why not, and may lead to another order that has to be refunded first. The modal
 * holds no open state of its own: it asks the parent to close it through onClose.
 */
import { getOrderToRefundFirst, isFullRefundAvailable } from "ulk-domain/order/completion";
import type { Order } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderRefundModalDetails } from "./CompletedOrderRefundModalDetails.tsx";
import { useRefund } from "./useRefund.ts";

interface CompletedOrderRefundModalProps {
  order: Order;
  show: boolean;
  onClose: () => void;
  /** Shows another order of the same visit. */
  onShowOrder: (orderId: string) => void;
}

const css = cssBlock("wx-completed-order-refund-modal");

/** What a refund returns, and the button that starts it; or why there is none. */
export const CompletedOrderRefundModal = (props: CompletedOrderRefundModalProps) => {
  const { order, show, onClose, onShowOrder } = props;
  const { childOrders, displayText } = useCompletedOrderComponent();
  // Looks among the child orders, such as food added to a ticket. If one is found, its button
  // takes the primary colour and the close button loses it.
  const firstOrder = getOrderToRefundFirst(order, childOrders);
  const isAvailable = isFullRefundAvailable(order);
  // onClose goes along, so that the refund can close the modal. While it runs, confirm shows as
  // loading and the close button is disabled.
  const [isRefunding, refund] = useRefund(order, onClose);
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
          <>
            <Button
              color={firstOrder ? undefined : ButtonColor.Primary}
              label={displayText.refundUnavailableModalCloseButtonLabel}
              onClick={onClose}
            />
            {firstOrder && (
              <Button
                color={ButtonColor.Primary}
                label={displayText.refundUnavailableModalChildOrderButtonLabel}
                onClick={() => {
                  // The flag that shows this modal belongs to the parent, and moving to another
                  // order doesn't reset it by itself.
                  onClose();
                  onShowOrder(firstOrder.id);
                }}
              />
            )}
          </>
        )
      }
    >
      <CompletedOrderRefundModalDetails order={order} />
    </Modal>
  );
};
CompletedOrderRefundModal.displayName = "CompletedOrderRefundModal";
