/*
 * Draws lazy components in a real root, once with code that arrives very early and once with code
 * that never does.
 */
import { useLayoutEffect } from "react";
import { createRoot } from "react-dom/client";
import { expect, it, vi } from "vitest";
import { lazyComponent, LostCodeError } from "./lazyComponent.tsx";

it("is drawn also if its code comes right after its placeholder", async () => {
  // The placeholder's layout effect runs before the effect of the lazy component, which still
  // remembers being drawn without code. It has to render again even though the code may be there
  // by then.
  const Field = lazyComponent(
    async () => () => "A field",
    () => {
      // As when the code is fetched ahead, and arrives on a busy phone before React goes on.
      useLayoutEffect(() => void Field.prepare());
      return "Its place";
    },
  );
  const element = document.createElement("div");
  createRoot(element).render(<Field />);
  await expect.poll(() => element.textContent).toBe("A field");
});

it("is missed only once it is open, if its code is lost", async () => {
  // Keeps the expected error out of the output, and lets the test wait for it.
  const logged = vi.spyOn(console, "error").mockClear().mockReturnValue();
  const Modal = lazyComponent<{ show: boolean }>(async () => {
    throw new Error("404");
  });
  const element = document.createElement("div");
  // No boundary surrounds the modal, so what it throws ends up here.
  const onUncaughtError = vi.fn();
  const root = createRoot(element, { onUncaughtError });
  const draw = (pageBeneath: string, show: boolean) =>
    root.render(
      <>
        {pageBeneath}
        <Modal show={show} />
      </>,
    );
  draw("Films", false);
  // The loss is noted right after it is logged, so the next drawing already knows of it.
  await expect.poll(() => String(logged.mock.lastCall)).toContain("Cannot load a component.");
  // New text beneath shows that the closed modal didn't take the page down with it.
  draw("Films of today", false);
  await expect.poll(() => element.textContent).toBe("Films of today");
  draw("Films of today", true);
  await expect.poll(() => onUncaughtError.mock.lastCall?.[0]).toBeInstanceOf(LostCodeError);
});
