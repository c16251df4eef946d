/*
 * Shows the keyboard instructions in a details element whose opening and closing are animated. The
 * parent owns isOpen, which starts the animation, while the local isShown drives the open
 * attribute and follows later on closing. A click only asks the parent for the other state; once
 * the exit animation is complete, isShown takes over the current isOpen.
 */
import { AnimatePresence } from "motion/react";
import { motion as m } from "motion/react-sync";
import { useState } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { ExpandContentIndicator } from "../../../basics/accordion/ExpandContentIndicator.tsx";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { isCoarsePointer } from "../../../frame/isCoarsePointer.ts";
import "./SeatPickerKeyboardInstructions.css";

interface SeatPickerKeyboardInstructionsProps {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  heading: DisplayTextLabel;
  content: DisplayTextLabel;
}

const css = cssBlock("wx-seat-picker-keyboard-instructions");
/**
 * Opening starts from this height and closing ends at it.
 */
const closed = { height: 0 };

/** Only where the guest is likely to have a keyboard. */
export const SeatPickerKeyboardInstructions = (props: SeatPickerKeyboardInstructionsProps) => {
  const { isOpen, setIsOpen, heading, content } = props;
  // The browser hides the text of a closed element at once, so it closes after the animation.
  const [isShown, setIsShown] = useState(isOpen);
  // Set during the render, so that React renders again before it commits and the element is open
  // when its content appears. The check on isShown keeps this from looping.
  if (isOpen && !isShown) setIsShown(true);
  // Must come after the hook, which has to run on each render.
  if (isCoarsePointer()) return null;
  return (
    <details className={css.block()} open={isShown}>
      <summary
        className={css.element("summary")}
        onClick={(event) => {
          // Otherwise the browser would toggle the element itself and hide the text before the
          // animation has run.
          event.preventDefault();
          setIsOpen(!isOpen);
        }}
      >
        <DisplayText className={css.element("heading")} label={heading} />
        <ExpandContentIndicator
          className={css.element("expand-indicator")}
          isExpanded={isOpen}
          iconName="chevron-down"
        />
      </summary>
      <AnimatePresence initial={false} onExitComplete={() => setIsShown(isOpen)}>
        {isOpen && (
          <m.div
            className={css.element("content-wrapper")}
            initial={closed}
            animate={{ height: "auto" }}
            exit={closed}
            transition={{ type: "tween", duration: 0.3, ease: "easeInOut" }}
          >
            <DisplayText label={content} />
          </m.div>
        )}
      </AnimatePresence>
    </details>
  );
};
SeatPickerKeyboardInstructions.displayName = "SeatPickerKeyboardInstructions";
