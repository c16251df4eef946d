/*
 * Shows the countdown bar for the current order and two modals: one offers more time, the other
 * says that the order has ended. The state comes from the order lifecycle getters, read while an
 * observed component renders. At zero the bar calls `expire`, and once `getOrderEnd` returns an
 * end without a completion, the second modal opens. A hidden page pauses the bar and removes both
 * modals.
 */
import { observer } from "mobx-react-lite";
import { use, useEffect, useEffectEvent, useState } from "react";
import { getOrderRelatedShowtimes, getOrderShowtimes } from "ulk-domain/order/contents";
import {
  expireOrder,
  getOrderEnd,
  getOrderExpiresAt,
  getOrderId,
  isOrderExpired,
  isPaymentUndecided,
} from "ulk-domain/order/lifecycle";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { RetryContext } from "../../frame/ErrorBoundary.tsx";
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

/** The time left for the order in progress. Offers more before it ends, and says when it has ended. */
export const OrderExpiryCountdown = observer((props: OrderExpiryCountdownProps) => {
  const { config, assets, displayText, events } = props;
  const isPageVisible = use(PageVisibilityContext);
  useClearExpiredOrderOnLeave();
  const orderId = getOrderId();
  const orderExpiry = getOrderExpiresAt();
  const end = getOrderEnd();
  // An end with a `completion` isn't an expiry: it still pauses the bar, but opens no modal and
  // reports nothing.
  const isExpired = end !== undefined && !end.completion;
  // As an effect event it sees the visibility and `events` of the latest render, without the
  // effect having to depend on them.
  const reportExpired = useEffectEvent(() => {
    if (!isExpired || !isPageVisible) return;
    const showtimeIds = getOrderShowtimes().map(({ showtimeId }) => showtimeId);
    events.onOrderExpired?.(getOrderRelatedShowtimes(showtimeIds));
  });
  // Depends on `isExpired` alone, so that showing the page again or passing new `events` doesn't
  // report the same expiry twice.
  useEffect(() => reportExpired(), [isExpired]);
  // Keeps the order's id rather than a flag, so that closing the modal for one order doesn't hide
  // it for the next.
  const [closedFor, setClosedFor] = useState<string>();
  // Part of the bar's `key`. Raising it mounts a new bar, which counts from the current time
  // again.
  const [restarts, setRestarts] = useState(0);
  // A page comes in again with the time that is left now, not when the guest left it.
  const entries = use(RetryContext);
  // Has to stay below all hooks, as React needs them in the same order in each render. Leaving the
  // page is therefore handled even without an expiry time.
  if (!orderExpiry) return null;

  // Asks for the expiry first and checks afterwards whether the order really counts as expired. If
  // not, the bar starts again.
  const expire = async () => {
    await expireOrder();
    // The phone's clock was wrong, and the countdown has stopped at zero.
    if (!isOrderExpired()) setRestarts((count) => count + 1);
  };
  /** The page may still be sliding away afterwards. */
  const closeBefore = (leave: (() => unknown) | undefined) => () => {
    // Hides the modal before the handler runs. Without a handler, closing is all that happens.
    setClosedFor(orderId);
    return leave?.();
  };
  // Leaving is optional. If the order may have been paid, the modal has a single button: it
  // carries the leave label and calls `onLeave`, or the accept handler if there is none. Otherwise
  // the leave button appears as the second one, only with a handler.
  const onLeave = events.onExpiredModalCancelButtonClicked;
  const leaveLabel = displayText.expiredModalCancelButtonLabel;
  const mayBePaid = end?.mayBePaid ?? false;
  return (
    <>
      <OrderExpiryCountdownUI
        key={`${orderId} ${restarts} ${entries}`}
        orderExpiry={orderExpiry}
        expiringSoonThresholdInSeconds={config.orderExpiryExtensionTime}
        countdownLabelFormat={displayText.countdownLabelFormat}
        countdownIconName={assets.countdownIconName}
        isPaused={!isPageVisible || end !== undefined}
        onExpire={() => void expire()}
      />
      {isPageVisible && (
        <>
          <ConfirmationModal
            className={css.element("expired-modal")}
            show={isExpired && closedFor !== orderId}
            heading={mayBePaid ? displayText.paidModalHeading : displayText.expiredModalHeading}
            message={mayBePaid ? displayText.paidModalMessage : displayText.expiredModalMessage}
            canBeClosed={false}
            footerLayout="Responsive"
            acceptLabel={mayBePaid ? leaveLabel : displayText.expiredModalAcceptButtonLabel}
            onAccept={closeBefore(
              (mayBePaid && onLeave) || events.onExpiredModalAcceptButtonClicked,
            )}
            cancelLabel={onLeave && !mayBePaid ? leaveLabel : undefined}
            onCancel={closeBefore(onLeave)}
          />
          {!end && !isPaymentUndecided() && (
            <OrderExpiringSoonModal
              displayText={displayText}
              events={events}
              orderExpiry={orderExpiry}
              expiringSoonThresholdInSeconds={config.orderExpiryExtensionTime}
            />
          )}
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
