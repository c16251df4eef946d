/*
 * Shows a dialog with the reason why the seats of an order can't be changed, and holds the table
 * of reasons that have a text. The button reads the same table and draws nothing for a reason that
 * is missing from it, so a new entry brings both the button and its message. A failed load is
 * shown as a message with an icon and a title, the other reasons as a plain text.
 */
import type { SwapSeatsUnavailableReason } from "ulk-domain/order/completion";
import { Button } from "../../basics/button/Button.tsx";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getSwapSeatsFailedMessage } from "./getSwapSeatsFailedMessage.ts";

interface UnavailableModalProps {
  unavailableReason: SwapSeatsUnavailableReason;
  show: boolean;
  onClose: () => void;
  onAfterClose?: () => void;
}

const css = cssBlock("wx-completed-order-swap-seats-unavailable-modal");
const messageCss = cssBlock("wx-completed-order-swap-seats-unavailable-message");

/** The reasons that a guest reads. For others there is no button. */
export const swapSeatsUnavailableTextKeys: Partial<
  Record<SwapSeatsUnavailableReason, keyof CompletedOrderProps["displayText"]>
> = {
  FailedToLoadData: "swapSeatsFailedToLoadDataMessage",
  OrderIncludesInSeatDeliveryItems: "swapSeatsUnavailableModalOrderIncludesItemDeliveryMessage",
  OrderIncludesPackageTickets: "swapSeatsUnavailableModalOrderIncludesPackageTicketsMessage",
  ShowtimeSoldOut: "swapSeatsUnavailableModalSoldOutMessage",
};

/** Says why the seats can't be changed. */
export const CompletedOrderSwapSeatsUnavailableModal = (props: UnavailableModalProps) => {
  // What remains in `modal` is `show`, `onClose` and `onAfterClose`, which go to the dialog as
  // they are.
  const { unavailableReason, ...modal } = props;
  const { displayText, assets } = useCompletedOrderComponent();
  // The table is partial, so this can be undefined, and the dialog then has no text. For
  // `ShowtimeSoldOut` it is `swapSeatsUnavailableModalSoldOutMessage`, which is then looked up in
  // `displayText`.
  const textKey = swapSeatsUnavailableTextKeys[unavailableReason];
  return (
    <Modal
      {...modal}
      className={css.block()}
      heading={displayText.swapSeatsUnavailableModalHeading}
      footer={
        <Button
          color={ButtonColor.Primary}
          label={displayText.swapSeatsUnavailableModalCloseButtonLabel}
          onClick={modal.onClose}
        />
      }
    >
      {unavailableReason === "FailedToLoadData" ? (
        <Message
          className={messageCss.block()}
          {...getSwapSeatsFailedMessage({ displayText, assets })}
        />
      ) : (
        textKey && <DisplayText className={messageCss.block()} label={displayText[textKey]} />
      )}
    </Modal>
  );
};
CompletedOrderSwapSeatsUnavailableModal.displayName = "CompletedOrderSwapSeatsUnavailableModal";
