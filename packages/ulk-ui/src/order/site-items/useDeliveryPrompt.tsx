/*
 * Asks the guest what to do with items that can't be delivered and lets the caller await the
 * answer. solveDelivery stores a question together with the resolver of its promise, which opens
 * the modal. The modal's buttons then change the order and resolve that promise. The caller has to
 * draw deliveryPrompt, or the question is never seen and the promise stays pending.
 */
import { useState } from "react";
import {
  canCollectInstead,
  getUndeliverableItems,
  removeUndeliverableItems,
} from "ulk-domain/order/context";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { LoadingState } from "ulk-domain/stores";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { getItemNames } from "./getItemNames.ts";
import type { SiteItemPickerProps } from "./SiteItemPicker.defaults.ts";
import { findDeliveryMessage } from "./SiteItemPickerMessage.tsx";

interface Question {
  title: string;
  itemNames: string;
  canCollect: boolean;
  /**
   * The resolver of the promise that solveDelivery returned; true means the guest chose a
   * solution.
   */
  onAnswered: (isSolved: boolean) => void;
}

/** Lets the guest collect or remove food that can't be brought to them, before it is saved. */
export const useDeliveryPrompt = ({ displayText }: Pick<SiteItemPickerProps, "displayText">) => {
  const context = useStandardOrderContext();
  const i18n = useI18n();
  // Still drawn while the answered question fades out.
  const [question, setQuestion] = useState<Question>();
  const [isOpen, setIsOpen] = useState(false);
  const { mode, deliveryOption, setMode } = context.itemDeliveries ?? {};

  /** Resolves with false if the guest leaves everything as it is. */
  const solveDelivery = async () => {
    // Without a context type, in another mode, or before loading has succeeded there is nothing to
    // ask, and saving may go on.
    const isDelivered = context.type && mode === ItemDeliveryMode.Delivery;
    if (!isDelivered || context.loadingState !== LoadingState.Success) return true;
    const items = getUndeliverableItems(deliveryOption);
    if (items.length === 0) return true;
    // The message found for the context gives the key its stem; without one the key is
    // deliveryUnavailableTitle.
    const title = displayText[`${findDeliveryMessage(context) ?? "deliveryUnavailable"}Title`];
    const names = getItemNames(
      items.map(({ itemId }) => itemId),
      i18n,
    );
    return new Promise<boolean>((onAnswered) => {
      // Worked out once and kept in the question, so the buttons don't change while the modal
      // fades out.
      const canCollect = canCollectInstead(deliveryOption);
      setQuestion({ title, itemNames: names.join("\n"), canCollect, onAnswered });
      setIsOpen(true);
    });
  };

  // Builds a click handler. The solution runs before the promise resolves, so the waiting code
  // continues after the order was changed. Without a solution, as on cancel, the answer is false.
  const answer = (solve?: () => void) => () => {
    setIsOpen(false);
    solve?.();
    question?.onAnswered(solve !== undefined);
  };
  const collect = {
    label: displayText.pickupTabLabel,
    onClick: answer(() => setMode?.(ItemDeliveryMode.Pickup)),
  };
  const remove = {
    label: displayText.removeItemButtonLabel,
    onClick: answer(() => removeUndeliverableItems(deliveryOption)),
  };
  // Collecting comes first where it is possible. Otherwise removing is the main action and second
  // is undefined, which leaves the second button without label and handler.
  const [first, second] = question?.canCollect ? [collect, remove] : [remove];
  const deliveryPrompt = (
    <ConfirmationModal
      show={isOpen}
      heading={question?.title}
      message={question?.itemNames}
      acceptLabel={first?.label}
      onAccept={first?.onClick}
      secondaryActionLabel={second?.label}
      onSecondaryAction={second?.onClick}
      onCancel={answer()}
      canBeClosed
    />
  );
  return { deliveryPrompt, solveDelivery };
};
