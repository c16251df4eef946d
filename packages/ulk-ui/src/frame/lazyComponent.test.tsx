import { useLayoutEffect } from "react";
import { createRoot } from "react-dom/client";
import { expect, it } from "vitest";
import { lazyComponent } from "./lazyComponent.tsx";

it("is drawn also if its code comes right after its placeholder", async () => {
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
