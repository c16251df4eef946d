/*
 * Draws the error message that stands in for the hall when a showtime has no free seat. Icon and
 * texts come from the props of the order seat picker. The button appears only if the config asks
 * for it, and a click is handed to the app through events; without a handler it does nothing.
 */
import { Button } from "../../../basics/button/Button.tsx";
import { Message } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import type { OrderSeatPickerProps } from "./OrderSeatPicker.defaults.ts";

/**
 * Just the props that are read here, so an example needs no ref or seat ids, while the picker can
 * still pass on all of its own.
 */
type SoldOutMessageProps = Pick<
  OrderSeatPickerProps,
  "displayText" | "assets" | "config" | "events"
>;

/**
 * The picker gives the same name to its failed message, so the styles of one apply to the other.
 */
const css = cssBlock("wx-order-seat-picker-message");

/** Shown instead of the hall when no seat is free. */
export const SoldOutMessage = (props: SoldOutMessageProps) => {
  const { displayText, assets, config, events } = props;
  return (
    <Message
      className={css.block()}
      iconName={assets.soldOutIconName}
      title={displayText.soldOutTitle}
      description={displayText.soldOutMessage}
      isError
    >
      {config.messageActionButton.show && (
        <Button
          className={css.element("action-button")}
          color={ButtonColor.Primary}
          size={Size.Large}
          label={displayText.messageActionButtonLabel}
          onClick={() => events.onMessageActionButtonClicked?.()}
        />
      )}
    </Message>
  );
};
SoldOutMessage.displayName = "SoldOutMessage";
