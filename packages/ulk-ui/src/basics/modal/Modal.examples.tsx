import { useState } from "react";
import { Button } from "../button/Button.tsx";
import { ConfirmationModal } from "./ConfirmationModal.tsx";
import { Modal } from "./Modal.tsx";

const WithModal = ({ draw }: { draw: (isOpen: boolean, close: () => void) => React.ReactNode }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button label="Open" onClick={() => setIsOpen(true)} />
      {draw(isOpen, () => setIsOpen(false))}
    </>
  );
};

export const modalExamples = {
  "A sheet": (
    <WithModal
      draw={(show, onClose) => (
        <Modal
          show={show}
          onClose={onClose}
          heading="About this film"
          footer={<Button label="Choose seats" color="Primary" />}
        >
          <p>A ferry leaves Sandholm and nobody knows who steers it.</p>
        </Modal>
      )}
    />
  ),
  "A question": (
    <WithModal
      draw={(show, close) => (
        <ConfirmationModal
          show={show}
          heading="Leave the booking?"
          message="Your seats go back on sale."
          cancelLabel="Stay"
          onCancel={close}
          acceptLabel="Leave"
          onAccept={close}
        />
      )}
    />
  ),
};
