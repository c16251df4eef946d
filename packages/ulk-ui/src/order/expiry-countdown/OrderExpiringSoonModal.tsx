/*
 * Counts down to the expiry of the order and opens a modal when less than the threshold is left.
 * Accepting asks the server for a new expiry and shows the new time at once; cancelling abandons
 * the order. The app hears of either afterwards, but not of an extension that failed.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { showErrorNotification } from "ulk-domain/notifications";
import { resetOrderExpiry } from "ulk-domain/order/completion";
import { abandonOrder, isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { getRemainingTime, padNumber } from "../../basics/countdown/remainingTime.ts";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { isExpiringSoon, limitThreshold } from "./isExpiringSoon.ts";
import type { OrderExpiryCountdownProps } from "./OrderExpiryCountdown.defaults.ts";

interface OrderExpiringSoonModalProps extends Pick<
  OrderExpiryCountdownProps,
  "displayText" | "events"
> {
  orderExpiry: Date;
  expiringSoonThresholdInSeconds: number;
}

const css = cssBlock("wx-order-expiry-countdown-expiring-soon-modal");

/** Offers more time, shortly before the server releases the seats. */
export const OrderExpiringSoonModal = observer((props: OrderExpiringSoonModalProps) => {
  const { displayText, events, orderExpiry, expiringSoonThresholdInSeconds } = props;
  const [time, setTime] = useState(() => getRemainingTime(orderExpiry));
  // The interval is set up once, yet each tick reads the orderExpiry of the latest render.
  const tick = useEffectEvent(() => setTime(getRemainingTime(orderExpiry)));
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);
  // Hides the modal while an order action runs. The component stays mounted, so its timer goes on
  // and the time is right when the modal comes back.
  if (isOrderActionInProgress()) return null;

  const extend = async () => {
    try {
      const extended = getRemainingTime(new Date((await resetOrderExpiry()).expiresAt));
      // Has to come before setTime, whose render compares the new time with the threshold. With a
      // threshold of 600 seconds and ten new minutes the modal would otherwise be due again right
      // away.
      limitThreshold(extended, expiringSoonThresholdInSeconds);
      setTime(extended);
    } catch (error) {
      const id = "order-expiring-soon-modal-error-reset-expiry";
      showErrorNotification({ id, messages: [displayText.resetExpiryFailedMessage] }, error);
      // The time is left as it was, so the modal stays open and the guest can try again.
      return;
    }
    // Outside the try block, so an error thrown by the app's handler isn't reported as a failed
    // extension.
    events.onExpiringSoonModalAcceptButtonClicked?.();
  };
  const cancel = () => {
    abandonOrder();
    events.onExpiringSoonModalCancelButtonClicked?.();
  };
  // The guest has to choose one of the two buttons, as the modal can't be closed otherwise.
  // Seconds are padded, so 65 seconds left read as 1:05.
  return (
    <ConfirmationModal
      className={css.block()}
      show={isExpiringSoon(time, expiringSoonThresholdInSeconds)}
      heading={displayText.expiringSoonModalHeading}
      message={displayText.expiringSoonModalMessageFormat}
      templateParameters={{ ...time, seconds: padNumber(time.seconds, 2) }}
      canBeClosed={false}
      footerLayout="Responsive"
      acceptLabel={displayText.expiringSoonModalAcceptButtonLabel}
      onAccept={extend}
      cancelLabel={displayText.expiringSoonModalCancelButtonLabel}
      onCancel={cancel}
    />
  );
});
OrderExpiringSoonModal.displayName = "OrderExpiringSoonModal";
