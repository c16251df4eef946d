/*
 * Sample modals, each behind a button that opens it. `WithModal` holds the open state and hands it
 * to a `draw` function, together with a callback that closes. The modal never closes itself: it
 * calls `onClose`, the state becomes false, and the next render passes that on as `show`.
 */
import { useState } from "react";
import { Button } from "../button/Button.tsx";
import { ConfirmationModal } from "./ConfirmationModal.tsx";
import { Modal } from "./Modal.tsx";

/**
 * Calls `draw` while closed, too, so the modal stays rendered with `show` false and can fade out
 * instead of vanishing with its parent.
 */
const WithModal = ({ draw }: { draw: (isOpen: boolean, close: () => void) => React.ReactNode }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button label="Open" onClick={() => setIsOpen(true)} />
      {draw(isOpen, () => setIsOpen(false))}
    </>
  );
};

/**
 * Inlined, so that the example needs no network. The `#` of the colour has to be written as `%23`:
 * a bare one would start the URL's fragment and cut off the rest of the picture.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 16 9'%3E%3Crect width='16' height='9' fill='%23357'/%3E%3C/svg%3E";

export const modalExamples = {
  "With a footer": (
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
  "With a picture instead of the heading": (
    <WithModal
      draw={(show, onClose) => (
        <Modal
          show={show}
          onClose={onClose}
          mode="Overlay"
          heading="Storm"
          headerImageProps={{ src: picture, alt: "Storm" }}
        >
          <p>A ferry in the wind.</p>
        </Modal>
      )}
    />
  ),
  "Full screen": (
    <WithModal
      draw={(show, onClose) => (
        <Modal show={show} onClose={onClose} mode="FullScreen" heading="Terms">
          <p>Tickets can be refunded up to two hours before the film.</p>
        </Modal>
      )}
    />
  ),
  "At the top": (
    <WithModal
      draw={(show, onClose) => (
        <Modal show={show} onClose={onClose} anchoredToTop heading="Your card">
          <p>9825 1044 2210</p>
        </Modal>
      )}
    />
  ),
  "A confirmation": (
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
