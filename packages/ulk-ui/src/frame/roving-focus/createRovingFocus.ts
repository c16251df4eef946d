/*
 * Keeps track of the elements in a group, the one last focused and the one that is the tab stop.
 * Registering, focusing, removing or disabling an element requests an update in a timer, which
 * chooses the stop and tells only the two items concerned. Moves by key measure the enabled
 * elements, let the geometry functions choose one and focus it. They don't record the new position
 * themselves: the caller has to pass on the focus event through `setFocusedElement`.
 */
import { findFirst, findLast, findNext } from "./geometry.ts";
import type { Direction } from "./geometry.ts";

type FocusableElement = HTMLElement | SVGElement;
type SetTabIndex = (tabIndex: 0 | -1) => void;

/**
 * Elements without a `disabled` property, such as `div` or SVG elements, count as enabled.
 */
const isEnabled = (element: FocusableElement) => !("disabled" in element && element.disabled);

/** A single tab stop for many controls; arrow keys move between them. */
export const createRovingFocus = () => {
  const items = new Map<FocusableElement, SetTabIndex>();
  // Kept when the focus leaves the group, so Tab comes back to the same item.
  let focused: FocusableElement | undefined;
  let tabStop: FocusableElement | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Only after a key press or a change, as a seat map has 800 seats. */
  const measure = () =>
    [...items.keys()]
      .filter(isEnabled)
      .map((element) => [element, element.getBoundingClientRect()] as const);

  const update = () => {
    timer = undefined;
    // An item that was removed or disabled can't stay the stop; the first enabled one takes over.
    if (focused && !(items.has(focused) && isEnabled(focused))) focused = undefined;
    const nextStop = focused ?? findFirst(measure());
    // Without a change no component renders again.
    if (nextStop === tabStop) return;
    if (tabStop) items.get(tabStop)?.(-1);
    if (nextStop) items.get(nextStop)?.(0);
    tabStop = nextStop;
  };
  /** One update for all items that are added or removed together. */
  const requestUpdate = () => {
    // While a timer is pending, further requests do nothing: 800 seats that register at once are
    // measured once.
    timer ??= setTimeout(update);
  };
  const disabledObserver = new MutationObserver(requestUpdate);

  const focus = (element: FocusableElement | undefined) => {
    if (!element) return;
    // The browser's own scrolling on focus is turned off, so that the next line can scroll only as
    // far as needed.
    element.focus({ preventScroll: true });
    element.scrollIntoView({ block: "nearest", inline: "nearest" });
  };

  return {
    /** Returns a function that unregisters it. */
    registerElement: (element: FocusableElement, setTabIndex: SetTabIndex) => {
      items.set(element, setTabIndex);
      disabledObserver.observe(element, { attributeFilter: ["disabled"] });
      requestUpdate();
      return () => {
        items.delete(element);
        // The component may live on, if its item was only disabled. It has to lose its 0 here, as
        // the next update no longer finds it in the map.
        if (tabStop === element) {
          setTabIndex(-1);
          tabStop = undefined;
        }
        requestUpdate();
      };
    },
    setFocusedElement: (element: FocusableElement) => {
      focused = element;
      requestUpdate();
    },
    focusNextElement: (direction: Direction) => {
      // Without a position to start from, arrow keys do nothing.
      if (!focused) return;
      const others = measure().filter(([element]) => element !== focused);
      focus(findNext(others, focused.getBoundingClientRect(), direction));
    },
    focusFirstElement: () => focus(findFirst(measure())),
    focusLastElement: () => focus(findLast(measure())),
    dispose: () => {
      clearTimeout(timer);
      // With an old timer left here, `requestUpdate` would never schedule again if the group is
      // used after this, as in `StrictMode`.
      timer = undefined;
      disabledObserver.disconnect();
    },
  };
};
export type RovingFocus = ReturnType<typeof createRovingFocus>;
