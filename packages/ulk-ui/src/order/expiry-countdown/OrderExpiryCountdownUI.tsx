import { useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { now } from "ulk-domain/records";
import { Countdown } from "../../basics/countdown/Countdown.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./OrderExpiryCountdown.css";

interface OrderExpiryCountdownUIProps {
  /** When the server releases the seats. */
  orderExpiry: Date;
  /** The bar is highlighted when less time is left. */
  expiringSoonThresholdInSeconds: number;
  /** A template with `minutes` and `seconds`. */
  countdownLabelFormat: DisplayTextLabel;
  countdownIconName: string;
  isPaused?: boolean;
  onExpire?: () => void;
}

const css = cssBlock("wx-order-expiry-countdown");

/** How long the seats are still held, at the top of each order page. */
export const OrderExpiryCountdownUI = (props: OrderExpiryCountdownUIProps) => {
  const { orderExpiry, expiringSoonThresholdInSeconds } = props;
  const isExpiringSoon = () =>
    orderExpiry.getTime() - now() < expiringSoonThresholdInSeconds * 1000;
  const [expiringSoon, setExpiringSoon] = useState(isExpiringSoon);
  return (
    <div className={css.block({ expiringSoon })}>
      <div className={css.element("wrapper")}>
        <Icon name={props.countdownIconName} className={css.element("icon")} />
        <Countdown
          className={css.element("text")}
          targetDate={orderExpiry}
          labelFormat={props.countdownLabelFormat}
          isPaused={props.isPaused}
          onTick={() => setExpiringSoon(isExpiringSoon())}
          onExpire={props.onExpire}
        />
      </div>
    </div>
  );
};
OrderExpiryCountdownUI.displayName = "OrderExpiryCountdownUI";
