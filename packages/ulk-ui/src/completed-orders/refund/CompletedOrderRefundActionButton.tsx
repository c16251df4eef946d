/*
 * Shows the button that leads to a refund, and owns the flag that opens the modal. Config and
 * order decide whether there is a button at all; whether a full refund is available changes only
 * its label and icon, as the modal itself tells the two cases apart. A click passes through
 * checkOnline first.
 */
import { useState } from "react";
import { isFullRefundAvailable, isRefundExpected } from "ulk-domain/order/completion";
import type { Order } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { CompletedOrderActionButton } from "../section/CompletedOrderActionButton.tsx";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderRefundModal } from "./CompletedOrderRefundModal.tsx";
import { refundNoticeSource } from "./refundNotices.ts";

interface CompletedOrderRefundActionButtonProps {
  order: Order;
  className?: string;
  /** Shows another order of the same visit. */
  onShowOrder: (orderId: string) => void;
}

const css = cssBlock("wx-completed-order-refund-action-button");

/** Refunds a whole order, or explains why it can't be refunded. */
export const CompletedOrderRefundActionButton = (props: CompletedOrderRefundActionButtonProps) => {
  const { order, className, onShowOrder } = props;
  const { config, displayText, assets } = useCompletedOrderComponent();
  const [isModalShown, setIsModalShown] = useState(false);
  // Stands after the hooks, as React needs them to run in the same order on each render. Without a
  // button there is no modal either.
  if (!config.refunds.showButton || !isRefundExpected(order)) return null;
  // A refund can be expected but unavailable, for instance while added food isn't refunded yet:
  // then the button stays and leads to the explanation.
  const isAvailable = isFullRefundAvailable(order);
  // The result of checkOnline becomes the flag, so a click without a network leaves the modal
  // closed. The modal stays mounted while closed and is told by show.
  return (
    <>
      <CompletedOrderActionButton
        className={css.block({}, className)}
        label={
          isAvailable
            ? displayText.refundAvailableButtonLabel
            : displayText.refundUnavailableButtonLabel
        }
        iconName={
          isAvailable
            ? assets.refundAvailableButtonIconName
            : assets.refundUnavailableButtonIconName
        }
        onClick={() => setIsModalShown(checkOnline(refundNoticeSource, displayText))}
      />
      <CompletedOrderRefundModal
        order={order}
        show={isModalShown}
        onClose={() => setIsModalShown(false)}
        onShowOrder={onShowOrder}
      />
    </>
  );
};
CompletedOrderRefundActionButton.displayName = "CompletedOrderRefundActionButton";
