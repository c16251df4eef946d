import { useKeyboardHeight } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect } from "react";

// In pixels, but the last.
const navigationBarHeight = 80;
const gapBelowField = 70;
const scrollTime = 400;

const fields = "input, textarea, ion-input, ion-textarea, iframe";

/** By the width of the web view: the phone may be turned. */
const heightsWithoutKeyboard = new Map<number, number>();

/** Phones make the web view smaller for the keyboard, but often only after it has opened. */
const getShrinkage = () => {
  const { innerWidth, innerHeight } = window;
  const fullHeight = Math.max(innerHeight, heightsWithoutKeyboard.get(innerWidth) ?? 0);
  heightsWithoutKeyboard.set(innerWidth, fullHeight);
  return fullHeight - innerHeight;
};
getShrinkage();

/** Scrolls the page until neither the keyboard nor the bar above it covers the field. */
export const scrollFocusedFieldIntoView = async (
  keyboardHeight: number,
  hasNavigationBar: boolean,
) => {
  const field = document.activeElement;
  if (!field?.matches(fields)) return;
  const content = field.closest("ion-content");
  if (!content) throw new Error("The focused field is in no content area that can be scrolled.");
  const coveredHeight =
    Math.max(0, keyboardHeight - getShrinkage()) + (hasNavigationBar ? navigationBarHeight : 0);
  const freeHeight = window.innerHeight - field.getBoundingClientRect().bottom;
  if (freeHeight >= coveredHeight) return;
  await content.scrollByPoint(0, coveredHeight - freeHeight + gapBelowField, scrollTime);
};

/** When the keyboard opens, and when another field gets the focus while it is open. */
export const useScrollFocusedFieldIntoView = (
  isPageVisible: boolean,
  hasNavigationBar: boolean,
) => {
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    if (keyboardHeight === 0 || !isPageVisible) return undefined;
    const scroll = () => {
      // Alerts have fields too, but no scrolling content.
      scrollFocusedFieldIntoView(keyboardHeight, hasNavigationBar).catch((error: unknown) =>
        mobileCoreLogger.info("The field stays where it is.", error),
      );
    };
    scroll();
    document.addEventListener("focusin", scroll, { capture: true });
    return () => document.removeEventListener("focusin", scroll, { capture: true });
  }, [keyboardHeight, isPageVisible, hasNavigationBar]);
};
