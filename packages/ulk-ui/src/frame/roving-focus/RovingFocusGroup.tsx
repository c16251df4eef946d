/*
 * Connects React components to a roving focus group. The provider creates one group and shares it
 * through context; each item registers its element there by a ref and gets its `tabIndex` back
 * through a state setter. A key press goes to the group, which focuses another element; the focus
 * event of that element then tells the group where the guest is, and so moves the tab stop. Clicks
 * take the same path from the focus event on.
 */
import { createContext, use, useCallback, useEffect, useState } from "react";
import type { ReactNode } from "react";
import { createRovingFocus } from "./createRovingFocus.ts";
import type { RovingFocus } from "./createRovingFocus.ts";
import { Direction } from "./geometry.ts";

const RovingFocusContext = createContext<RovingFocus | undefined>(undefined);

export const RovingFocusGroup = ({ children }: { children?: ReactNode }) => {
  // Passed as an initializer, so the group is created at mount and stays the same across renders.
  const [group] = useState(createRovingFocus);
  // `dispose` is itself the cleanup; it doesn't use `this`, so it can be passed on its own.
  useEffect(() => group.dispose, [group]);
  return <RovingFocusContext value={group}>{children}</RovingFocusContext>;
};
RovingFocusGroup.displayName = "RovingFocusGroup";

export const useRovingFocus = () => {
  const group = use(RovingFocusContext);
  if (!group) throw new Error("useRovingFocus must be used within a RovingFocusGroup");
  return group;
};

const actionsOfKeys = new Map<string, (group: RovingFocus) => void>([
  ["ArrowLeft", (group) => group.focusNextElement(Direction.Left)],
  ["ArrowRight", (group) => group.focusNextElement(Direction.Right)],
  ["ArrowUp", (group) => group.focusNextElement(Direction.Up)],
  ["ArrowDown", (group) => group.focusNextElement(Direction.Down)],
  ["Home", (group) => group.focusFirstElement()],
  ["End", (group) => group.focusLastElement()],
]);

/** The props of an element in the group. Only one element at a time is a tab stop. */
export const useRovingFocusItem = ({ disabled = false } = {}) => {
  const group = useRovingFocus();
  // Items start outside the tab order until the group chooses one.
  const [tabIndex, setTabIndex] = useState<0 | -1>(-1);
  // The ref must stay the same between renders: a new one would make React unregister and register
  // the element each time the tab index changes. When `disabled` changes, that is just what is
  // wanted, as the item then leaves or joins the group.
  const ref = useCallback(
    (element: HTMLElement | SVGElement | null) => {
      if (!element || disabled) return undefined;
      const unregister = group.registerElement(element, setTabIndex);
      const handleFocus = () => group.setFocusedElement(element);
      const handleKeyDown = (event: Event) => {
        const act = actionsOfKeys.get((event as KeyboardEvent).key);
        // Other keys, such as Tab and Enter, keep their usual effect.
        if (!act) return;
        // Otherwise arrows, Home and End would also scroll the page.
        event.preventDefault();
        event.stopPropagation();
        act(group);
      };
      element.addEventListener("focus", handleFocus);
      element.addEventListener("keydown", handleKeyDown);
      return () => {
        element.removeEventListener("focus", handleFocus);
        element.removeEventListener("keydown", handleKeyDown);
        unregister();
      };
    },
    [group, disabled],
  );
  return { ref, tabIndex };
};
