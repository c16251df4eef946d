/*
 * Checks how far a focused field is scrolled, with the window height and the field's position set
 * by each case. An undefined `by` means that no scroll is asked for.
 */
import { afterEach, expect, it, vi } from "vitest";
import { scrollFocusedFieldIntoView } from "./useScrollFocusedFieldIntoView.ts";

const fullHeight = window.innerHeight;
const setHeight = (value: number) =>
  Object.defineProperty(window, "innerHeight", { value, configurable: true });

afterEach(() => setHeight(fullHeight));

// The bar adds 80 and the gap 70: 300 - 200 + 70 = 170, and 300 + 80 - 200 + 70 = 250. In the last
// case the window has already shrunk by 300, so nothing is covered and 20 free pixels are enough.
it.each([
  { field: "far above it", free: 500, by: undefined },
  { field: "under it", free: 200, by: 170 },
  { field: "under it and the main button", free: 200, hasNavigationBar: true, by: 250 },
  { field: "above it once the phone has made room", free: 20, shrinkage: 300, by: undefined },
])("scrolls a field $field by $by when a keyboard of 300 pixels is open", async (example) => {
  const { free, by, hasNavigationBar = false, shrinkage = 0 } = example;
  setHeight(fullHeight - shrinkage);
  const content = document.createElement("ion-content");
  content.innerHTML = `<input style="position: fixed; top: ${window.innerHeight - free}px; height: 0; padding: 0; border: 0">`;
  const scrollByPoint = vi.fn();
  Object.assign(content, { scrollByPoint });
  document.body.append(content);
  content.querySelector("input")?.focus();

  await scrollFocusedFieldIntoView(300, hasNavigationBar);
  expect(scrollByPoint.mock.calls[0]?.[1]).toBe(by);
  content.remove();
});
