/*
 * Draws three icons that pulse one after the other, and shrink away in turn when the indicator is
 * removed. The row sets only the name of the state; `motion` hands it down, and each icon plays
 * its own variant of that name.
 */
import { motion as m } from "motion/react-sync";
import type { Ref } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Icon } from "../icon/Icon.tsx";
import "./LoadingWrapper.css";

const css = cssBlock("wx-loading-wrapper-loading-indicator");

/**
 * Staggering starts the icons at 0, 0.3 and 0.6 s, and lets them go at 0, 0.15 and 0.3 s.
 */
const row = {
  waiting: { scale: 1, transition: { staggerChildren: 0.3 } },
  gone: { transition: { staggerChildren: 0.15 } },
};
/**
 * Reversing without end, one pulse takes 1.8 s: 0.9 s to grow and 0.9 s back.
 */
const icon = {
  start: { scale: 0.7, opacity: 1, fill: "var(--wx-icon-fill-initial)" },
  waiting: {
    scale: 1,
    fill: "var(--wx-icon-fill-animated)",
    transition: { duration: 0.9, ease: "easeInOut", repeat: Infinity, repeatType: "reverse" },
  },
  gone: { opacity: 0, scale: 0.4, transition: { type: "spring", duration: 0.6 } },
} as const;

interface LoadingWrapperLoadingIndicatorProps {
  iconName: string;
  /**
   * `AnimatePresence` needs the element to take it out of the layout in `popLayout` mode.
   */
  ref?: Ref<HTMLDivElement>;
}

export const LoadingWrapperLoadingIndicator = (props: LoadingWrapperLoadingIndicatorProps) => (
  <m.div
    ref={props.ref}
    className={css.block()}
    variants={row}
    initial="start"
    animate="waiting"
    exit="gone"
  >
    {[0, 1, 2].map((place) => (
      <m.div key={place} className={css.element("icon")} variants={icon}>
        <Icon name={props.iconName} />
      </m.div>
    ))}
  </m.div>
);
LoadingWrapperLoadingIndicator.displayName = "LoadingWrapperLoadingIndicator";
