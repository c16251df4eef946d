/*
 * Holds the open state of a select control and joins its button to the list it opens, which lies
 * in a popover or in a modal. The page width and the props decide between the two on each render.
 * A press of the button toggles the state, and a choice in the list comes back through `choose`,
 * which closes either container. The selected value isn't stored here, so the caller has to pass
 * the new one in as `value` after `onChangeValue`.
 */
import { useId, useRef, useState, useSyncExternalStore } from "react";
import { Popover } from "react-aria-components";
import { Modal } from "../../basics/modal/Modal.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DropdownButton } from "./DropdownButton.tsx";
import { DropdownContent } from "./DropdownContent.tsx";
import { DropdownMode } from "./DropdownProps.ts";
import type { DropdownOption, DropdownProps } from "./DropdownProps.ts";
import "./Dropdown.css";

/**
 * Just under 768, so that a page of exactly 768 pixels isn't narrow, but a fractional width such
 * as 767.5 is.
 */
const narrowPage = "(max-width: 767.98px)";

/**
 * Defined outside the component because `useSyncExternalStore` subscribes again whenever it is
 * given a new function.
 */
const subscribe = (onChange: () => void) => {
  const query = window.matchMedia(narrowPage);
  query.addEventListener("change", onChange);
  return () => query.removeEventListener("change", onChange);
};
const isNarrow = () => window.matchMedia(narrowPage).matches;

/** Narrower than 768 pixels. */
const useIsNarrowPage = () => useSyncExternalStore(subscribe, isNarrow);

const css = cssBlock("wx-dropdown");

/** The search input, else the selected option. */
const firstFocused = "input, [aria-selected=true]";

/** A button that shows the selected option, and opens a list of all options. */
export const Dropdown = <Option extends DropdownOption>(props: DropdownProps<Option>) => {
  const { options, value, onChangeValue, modal, className, children } = props;
  const generatedId = useId();
  const id = props.id ?? `wx-dropdown-${generatedId}`;
  const isNarrowPage = useIsNarrowPage();
  const [isOpen, setIsOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const list = useRef<HTMLDivElement>(null);
  // Has to stay below the hooks: options may arrive after the first render, and React needs the
  // same hooks in the same order each time.
  if (options.length === 0 && !props.showEmptyDropdown) return null;

  // The narrow page wins over `mode`: with `showModalOnMobile`, an Inline dropdown becomes Modal
  // at 500 pixels and is Inline again at 1000.
  const opensModal = isNarrowPage && Boolean(modal?.showModalOnMobile);
  const mode = opensModal ? DropdownMode.Modal : (props.mode ?? DropdownMode.Normal);
  const isModal = mode === DropdownMode.Modal;
  // Closes the list even if the value stays the same, so choosing the selected option again works
  // as a way to dismiss it.
  const choose = (chosen: string) => {
    if (chosen !== value) onChangeValue?.(chosen);
    setIsOpen(false);
  };
  // Without a visible label the button's own id is used, so the popover and the list take their
  // name from the button.
  const nameId = children ? `${id}_label` : id;
  const content = (
    <DropdownContent {...props} nameId={nameId} isModal={isModal} root={list} onChoose={choose} />
  );
  return (
    <div className={css.block({ mode }, className)}>
      {children && <div id={nameId}>{children}</div>}
      <DropdownButton
        {...props}
        ref={button}
        id={id}
        nameId={nameId}
        mode={mode}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isModal ? (
        <Modal
          show={isOpen}
          // Needed for an app's own modal, which takes the focus when it opens.
          onOpen={() => list.current?.querySelector<HTMLElement>(firstFocused)?.focus()}
          onClose={() => setIsOpen(false)}
          heading={modal?.heading}
          className={css.element("modal", {}, modal?.className)}
        >
          {content}
        </Modal>
      ) : (
        <Popover
          triggerRef={button}
          isOpen={isOpen}
          onOpenChange={setIsOpen}
          placement="bottom start"
          offset={2}
          aria-labelledby={nameId}
          className={css.element("popover")}
        >
          {content}
        </Popover>
      )}
    </div>
  );
};
Dropdown.displayName = "Dropdown";
