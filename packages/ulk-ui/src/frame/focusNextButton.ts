import { isFocusedByKey } from "./isFocusedByKey.ts";

/** No text fields: on a phone the keyboard would cover the page. */
const buttons = "a[href], button:enabled, select:enabled";

/** For what takes the focus of something that is gone. It is scrolled to only for who uses keys. */
export const focusInPlace = (element: HTMLElement | null | undefined) => {
  element?.focus({ preventScroll: true });
  if (element && isFocusedByKey(element)) element.scrollIntoView({ block: "nearest" });
};

/**
 * Moves the focus to the first button after the element that takes it, if need be one beside a field that the tab key
 * leads to instead. Returns whether there is any.
 */
export const focusNextButton = (element: Element, canBeBesideField = false) =>
  [...document.querySelectorAll<HTMLElement>(buttons)].some((next) => {
    const isAfter = element.compareDocumentPosition(next) === Node.DOCUMENT_POSITION_FOLLOWING;
    if (!isAfter || (next.tabIndex < 0 && !canBeBesideField)) return false;
    focusInPlace(next);
    return document.activeElement === next;
  });

/** For an element that is about to be removed, and would take the focus with it. */
export const passFocusOn = (element: Element | null | undefined) => {
  if (element?.contains(document.activeElement)) focusNextButton(element);
};
