/*
 * Tests of the modal and the confirmation in a real browser: where the focus goes, what Escape and
 * a click outside do, and what a running action blocks. Apart from the first test, `show` stays
 * true throughout, so a request to close leaves the modal open and further requests can be counted
 * on the same one.
 */
import { createRef, useState } from "react";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { ConfirmationModal } from "./ConfirmationModal.tsx";
import { Modal } from "./Modal.tsx";

/**
 * Index 0 has animations, index 1 has none. Tests that don't depend on fading use `settings[1]`.
 */
const settings = [true, false].map((enableAnimations) => ({
  excludeDomainConfig: true as const,
  config: { animation: { enableAnimations } },
}));

test.each(settings)(
  "a modal takes the focus, closes with Escape, and reports it ($config.animation)",
  async (setting) => {
    const onAfterClose = vi.fn();
    // Keeps the open state as a real caller would: Escape calls `onClose`, which sets `show` to
    // false, and only then can the dialog go.
    const Page = () => {
      const [isOpen, setIsOpen] = useState(false);
      return (
        <>
          <button onClick={() => setIsOpen(true)}>About</button>
          <Modal
            show={isOpen}
            onClose={() => setIsOpen(false)}
            onAfterClose={onAfterClose}
            heading="About Storm"
          >
            A ferry in the wind.
          </Modal>
        </>
      );
    };
    const page = await draw(<Page />, setting);
    await page.getByRole("button", { name: "About" }).click();
    const dialog = page.getByRole("dialog", { name: "About Storm" });
    // The header focuses its close button once it is mounted.
    await expect.element(dialog.getByRole("button", { name: "Close modal" })).toHaveFocus();
    await userEvent.keyboard("{Escape}");
    // Retries until the dialog has faded out. `onAfterClose` is called as it is removed, so it can
    // be checked right after this.
    await expect.element(dialog).not.toBeInTheDocument();
    expect(onAfterClose).toHaveBeenCalledOnce();
    await expect.element(page.getByRole("button", { name: "About" })).toHaveFocus();
  },
);

test("a field that takes the focus as the modal opens keeps it", async () => {
  const onBlur = vi.fn();
  const input = createRef<HTMLInputElement>();
  // `onOpen` is called twice here. The first time the dialog may not be mounted, hence the `?.`;
  // the call after mounting finds the input.
  const page = await draw(
    <Modal show heading="Comment" onOpen={() => input.current?.focus()}>
      <input ref={input} aria-label="Comment" onBlur={onBlur} />
    </Modal>,
    settings[1],
  );
  await expect.element(page.getByRole("textbox")).toHaveFocus();
  // A blur would mean that the header took the focus after the field had it.
  expect(onBlur).not.toHaveBeenCalled();
});

test.each([true, false])("a click outside of it calls onClose: %s", async (canBeClosed) => {
  const onClose = vi.fn();
  const page = await draw(
    <Modal show heading="Terms" canBeClosed={canBeClosed} onClose={onClose}>
      No refunds.
    </Modal>,
    settings[1],
  );
  await expect.element(page.getByRole("dialog")).toBeVisible();
  // The overlay fills the space around the dialog, so a point near its corner is outside of the
  // dialog.
  await userEvent.click(document.querySelector(".wx-modal")!, { position: { x: 5, y: 5 } });
  expect(onClose).toHaveBeenCalledTimes(canBeClosed ? 1 : 0);
  await userEvent.keyboard("{Escape}");
  // Escape adds one call in both cases: 1 + 1 if it can be closed, 0 + 1 if not.
  expect(onClose).toHaveBeenCalledTimes(canBeClosed ? 2 : 1);
});

test("a confirmation can't be closed while its action is running, but after it has failed", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  let fail: (error: Error) => void = () => {};
  // Stays pending until the test calls `fail`, which is set when the action starts.
  const onAccept = vi.fn(() => new Promise<void>((_, reject) => (fail = reject)));
  const onCancel = vi.fn();
  const page = await draw(
    <ConfirmationModal
      show
      canBeClosed
      heading="Leave the booking?"
      message="Your seats go back on sale."
      cancelLabel="Stay"
      onCancel={onCancel}
      acceptLabel="Leave"
      onAccept={onAccept}
    />,
  );
  await page.getByRole("button", { name: "Leave" }).click();
  await expect.element(page.getByRole("button", { name: "Stay" })).toBeDisabled();
  // `canBeClosed` is passed on as false while the action is running, which removes the close
  // button from the header.
  await expect.element(page.getByRole("button", { name: "Close modal" })).not.toBeInTheDocument();
  await userEvent.keyboard("{Escape}");
  expect(onCancel).not.toHaveBeenCalled();
  fail(new Error("Offline"));
  await expect.element(page.getByRole("button", { name: "Stay" })).toBeEnabled();
  await userEvent.keyboard("{Escape}");
  expect(onCancel).toHaveBeenCalledOnce();
  // The modal is still open, as `show` hasn't changed, so the button brings the second call after
  // the one from Escape.
  await page.getByRole("button", { name: "Stay" }).click();
  expect(onCancel).toHaveBeenCalledTimes(2);
});
