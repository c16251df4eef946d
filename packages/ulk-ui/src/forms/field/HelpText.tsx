import { AnimatePresence } from "motion/react";
import { motion as m } from "motion/react-sync";
import type { ReactNode } from "react";
import type { DisplayTextLabel, InternalAction } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import "./HelpText.css";

interface HelpTextProps {
  /** For the control's `aria-describedby`. */
  id?: string;
  text?: DisplayTextLabel;
  style?: HelpTextStyle;
  className?: string;
  internalActions?: readonly InternalAction[];
  children?: ReactNode;
}

const css = cssBlock("wx-help-text");

const hidden = {
  opacity: 0,
  height: 0,
  transition: { height: { duration: 0.2 }, opacity: { duration: 0.1 } },
};
const shown = {
  opacity: 1,
  height: "auto",
  transition: { height: { duration: 0.2 }, opacity: { duration: 0.1, delay: 0.1 } },
};

/** Slides in and out, even with reduced motion, as a sudden jump of the page would be worse. */
export const HelpText = (props: HelpTextProps) => {
  const { id, text, style, className, internalActions, children } = props;
  return (
    <AnimatePresence initial={false}>
      {text && (
        <m.div
          key={id}
          id={id}
          className={css.block({ style }, className)}
          initial={hidden}
          animate={shown}
          exit={hidden}
        >
          <DisplayText label={text} internalActions={internalActions} />
          {children}
        </m.div>
      )}
    </AnimatePresence>
  );
};
HelpText.displayName = "HelpText";

/** Waits until a help text has started to open, before scrolling to an element. */
export const waitForHelpTextAnimation = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Connects a control to its help text. */
export const helpTextIdOf = (controlId: string | undefined) => `${controlId}_help-text`;
