/*
 * Draws a modal that asks a question and offers up to three buttons below it: accept, a secondary
 * action and cancel. The first two run through `useRunning`, whose flags are joined with the
 * caller's `isAccepting` into one busy state. While that is set, the buttons are disabled and
 * requests to close are not passed on. The other props go on to `Modal`, and the caller decides
 * through `show` whether it is open.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { Button } from "../button/Button.tsx";
import { DisplayText } from "../display-text/DisplayText.tsx";
import type { ConfirmationModalProps } from "./ConfirmationModal.tsx";
import { Modal } from "./Modal.tsx";

const css = cssBlock("wx-confirmation-modal");

/** The default confirmation modal. */
export const ConfirmationModalUi = (props: ConfirmationModalProps) => {
  const {
    message,
    templateParameters,
    acceptLabel,
    onAccept,
    cancelLabel,
    onCancel,
    secondaryActionLabel,
    onSecondaryAction,
    isAccepting,
    canBeClosed,
    className,
    children,
    ...modal
  } = props;
  // The buttons can still be clicked while the modal fades out.
  const [isAcceptRunning, accept] = useRunning(modal.show ? onAccept : undefined);
  const [isSecondaryRunning, runSecondary] = useRunning(modal.show ? onSecondaryAction : undefined);
  // Any one of these disables all three buttons, so that a second action or a cancel can't overlap
  // the one that is running.
  const isBusy = isSecondaryRunning || isAccepting || isAcceptRunning;

  const footer = (
    <>
      {acceptLabel && (
        <Button
          className={css.element("accept-button")}
          color={ButtonColor.Primary}
          label={acceptLabel}
          loading={isAccepting ?? isAcceptRunning}
          disabled={isBusy}
          // A caller that sets `isAccepting` also handles errors.
          onClick={isAccepting ? onAccept : accept}
        />
      )}
      {secondaryActionLabel && (
        <Button
          className={css.element("secondary-action-button")}
          color={ButtonColor.Secondary}
          label={secondaryActionLabel}
          loading={isSecondaryRunning}
          disabled={isBusy}
          onClick={runSecondary}
        />
      )}
      {cancelLabel && (
        <Button
          className={css.element("cancel-button")}
          color={ButtonColor.Secondary}
          label={cancelLabel}
          disabled={isBusy}
          onClick={onCancel}
        />
      )}
    </>
  );
  // `modal` is spread first, so that nothing in it can replace the values set below. Closing and
  // the cancel button share `onCancel`, so the caller can't tell them apart.
  return (
    <Modal
      {...modal}
      className={css.block({}, className)}
      canBeClosed={canBeClosed && !isBusy}
      // The modal calls this for Escape even if it can't be closed.
      onClose={isBusy ? undefined : onCancel}
      footer={footer}
    >
      <DisplayText
        label={message}
        templateParameters={templateParameters}
        className={css.element("message")}
      />
      {children}
    </Modal>
  );
};
ConfirmationModalUi.displayName = "ConfirmationModalUi";
