/*
 * Tells the guest that an order is in progress and, if the config allows it, offers a button to
 * discard it. The picker draws this as long as there is an order, so abandoning the order also
 * makes the message give way to the options.
 */
import { abandonOrder } from "ulk-domain/order/lifecycle";
import { Button } from "../../basics/button/Button.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { OrderBookingModePickerProps } from "./OrderBookingModePicker.defaults.ts";

const css = cssBlock("wx-order-booking-mode-picker-message");

/** Shown instead of the choice, which an order in progress has made already. */
export const OrderBookingModePickerMessage = (props: OrderBookingModePickerProps) => {
  const { config, displayText, assets, events } = props;
  const startNewOrder = () => {
    // The order has to go before the event is sent, so that a handler that looks for an order
    // finds none. Without a handler the button still discards the order.
    abandonOrder();
    events.onOrderAlreadyExistsActionButtonClicked?.();
  };
  return (
    <Message
      className={css.block({ orderAlreadyExists: true })}
      iconName={assets.orderAlreadyExistsIconName}
      title={displayText.orderAlreadyExistsTitle}
      description={displayText.orderAlreadyExistsMessage}
    >
      {config.showOrderAlreadyExistsActionButton && (
        <Button
          className="wx-button--full-width"
          label={displayText.orderAlreadyExistsActionButtonLabel}
          color="Secondary"
          size="Large"
          onClick={startNewOrder}
        />
      )}
    </Message>
  );
};
OrderBookingModePickerMessage.displayName = "OrderBookingModePickerMessage";
