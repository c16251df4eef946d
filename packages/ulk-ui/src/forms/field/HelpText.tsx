import { AnimatePresence } from "motion/react";
import * as m from "motion/react-m";
import type { ReactNode } from "react";
import type { DisplayTextLabel, InternalAction } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import "./HelpText.css";

export interface HelpTextProps {
  /** What a control names as its description. */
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

/** Makes room for what it says. It moves for everybody: text that jumps is worse than one that slides. */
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

/** So that what comes below is scrolled to its place after a help text has begun to open. */
export const waitForHelpTextAnimation = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Ties a control to what is said about it. */
export const helpTextIdOf = (controlId: string | undefined) => `${controlId}_help-text`;
