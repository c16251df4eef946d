/*
 * Shows the options in an overlay and passes the selected one on when the guest accepts. The
 * parent decides whether it is visible; this component can only ask to be closed. The guest's
 * choice is kept here and compared with the current options in each render.
 */
import { useState } from "react";
import type { AddFoodOption } from "ulk-domain/order/completion";
import type { ItemDeliveryScheduleType } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor, IconPosition, ModalMode } from "../../frame/vocabulary.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { AddFoodOptionPicker } from "./AddFoodOptionPicker.tsx";
import "./CompletedOrderAddFoodModal.css";

interface CompletedOrderAddFoodModalProps {
  heading: string;
  options: readonly AddFoodOption[];
  schedules: Record<AddFoodOption, ItemDeliveryScheduleType>;
  show: boolean;
  onClose: () => void;
  /**
   * May return a promise: the modal then stays open until it is settled.
   */
  onAccept: (option: AddFoodOption) => unknown;
}

const css = cssBlock("wx-completed-order-add-food-modal");

/** Asks how the guest wants to get the food, as the menu depends on it. */
export const CompletedOrderAddFoodModal = (props: CompletedOrderAddFoodModalProps) => {
  const { heading, options, schedules, show, onClose, onAccept } = props;
  const { displayText, assets } = useCompletedOrderComponent();
  // Undefined until the guest picks something, so the first option is preselected. If in-seat
  // delivery was chosen and is no longer offered, the selection falls back to the first option
  // left. The parent keeps this component mounted while it is hidden, so an earlier choice is
  // still there when it opens again.
  const [chosen, setChosen] = useState<AddFoodOption>();
  // What is offered can change while the modal is open.
  const selected = options.find((option) => option === chosen) ?? options[0];
  const [isAccepting, accept] = useRunning(async () => {
    // Without options there is nothing to accept and the modal just closes. If the handler fails,
    // closing is skipped and the modal stays open.
    if (selected) await onAccept(selected);
    // The ticket can stay open below the menu.
    onClose();
  });
  return (
    <Modal
      className={css.block()}
      mode={ModalMode.Overlay}
      show={show}
      onClose={onClose}
      heading={heading}
      footer={
        <Button
          color={ButtonColor.Primary}
          label={displayText.addFoodModalAcceptButtonLabel}
          iconName={assets.addFoodModalAcceptButtonIconName}
          iconPosition={IconPosition.Right}
          loading={isAccepting}
          onClick={accept}
        />
      }
    >
      <p className={css.element("subheading")}>{displayText.addFoodModalSubheading}</p>
      <AddFoodOptionPicker
        label={heading}
        options={options}
        schedules={schedules}
        selected={selected}
        onChange={setChosen}
      />
    </Modal>
  );
};
CompletedOrderAddFoodModal.displayName = "CompletedOrderAddFoodModal";
