import { observer } from "mobx-react-lite";
import { use, useState } from "react";
import { getOrderRelatedShowtimes, getOrderShowtimes } from "ulk-domain/order/contents";
import {
  abandonOrder,
  getOrderExpiresAt,
  getOrderId,
  isEmbeddedPaymentInProgress,
} from "ulk-domain/order/lifecycle";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { OrderExpiringSoonModal } from "./OrderExpiringSoonModal.tsx";
import {
  orderExpiryCountdownDefaults,
  orderExpiryCountdownSchema,
} from "./OrderExpiryCountdown.defaults.ts";
import type { OrderExpiryCountdownProps } from "./OrderExpiryCountdown.defaults.ts";
import { OrderExpiryCountdownUI } from "./OrderExpiryCountdownUI.tsx";
import { useClearExpiredOrderOnLeave } from "./useClearExpiredOrderOnLeave.ts";

const css = cssBlock("wx-order-expiry-countdown");

/** The time left for the order in progress. Offers more before it ends, and cancels it at the end. */
export const OrderExpiryCountdown = observer((props: OrderExpiryCountdownProps) => {
  const { config, assets, displayText, events } = props;
  const isPageVisible = use(PageVisibilityContext);
  // An order that is being paid doesn't end, whatever its time.
  const isActive = isPageVisible && !isEmbeddedPaymentInProgress();
  const [expiredOrderId, setExpiredOrderId] = useState<string>();
  useClearExpiredOrderOnLeave();
  const orderId = getOrderId();
  const orderExpiry = getOrderExpiresAt();
  if (!orderExpiry) return null;

  const endOrder = () => {
    abandonOrder(false);
    setExpiredOrderId(orderId);
    const showtimeIds = getOrderShowtimes().map(({ showtimeId }) => showtimeId);
    events.onOrderExpired?.(getOrderRelatedShowtimes(showtimeIds));
  };
  /** The page may still be sliding away afterwards. */
  const closeBefore = (leave: (() => unknown) | undefined) => () => {
    setExpiredOrderId(undefined);
    return leave?.();
  };
  return (
    <>
      <OrderExpiryCountdownUI
        key={orderId}
        orderExpiry={orderExpiry}
        expiringSoonThresholdInSeconds={config.orderExpiryExtensionTime}
        countdownLabelFormat={displayText.countdownLabelFormat}
        countdownIconName={assets.countdownIconName}
        isPaused={!isActive}
        onExpire={endOrder}
      />
      {isActive && (
        <>
          <ConfirmationModal
            className={css.element("expired-modal")}
            show={expiredOrderId === orderId}
            heading={displayText.expiredModalHeading}
            message={displayText.expiredModalMessage}
            canBeClosed={false}
            footerLayout="Responsive"
            acceptLabel={displayText.expiredModalAcceptButtonLabel}
            onAccept={closeBefore(events.onExpiredModalAcceptButtonClicked)}
            cancelLabel={
              events.onExpiredModalCancelButtonClicked && displayText.expiredModalCancelButtonLabel
            }
            onCancel={closeBefore(events.onExpiredModalCancelButtonClicked)}
          />
          <OrderExpiringSoonModal
            displayText={displayText}
            events={events}
            orderExpiry={orderExpiry}
            expiringSoonThresholdInSeconds={config.orderExpiryExtensionTime}
          />
        </>
      )}
    </>
  );
});
OrderExpiryCountdown.displayName = "OrderExpiryCountdown";

export const WexelOrderExpiryCountdownComponent = publicComponent(
  OrderExpiryCountdown,
  orderExpiryCountdownDefaults,
  orderExpiryCountdownSchema,
);
