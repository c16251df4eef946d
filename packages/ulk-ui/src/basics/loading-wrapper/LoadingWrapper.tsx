/*
 * Swaps a loading indicator for the content. `AnimatePresence` tells the two apart by their keys
 * and keeps the indicator until its exit animation has ended, taken out of the layout so that the
 * content can already have its place.
 */
import { AnimatePresence } from "motion/react";
import { motion as m } from "motion/react-sync";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { LoadingWrapperLoadingIndicator } from "./LoadingWrapperLoadingIndicator.tsx";

interface LoadingWrapperProps {
  isLoading: boolean;
  iconName: string;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-loading-wrapper");

/**
 * The delay lets the indicator go first: its last icon starts to leave after 0.3 s, so it is still
 * fading when the content begins at 0.6 s.
 */
const rise = {
  initial: { opacity: 0, y: "5%" },
  animate: { opacity: 1, y: 0 },
  transition: { type: "spring", duration: 0.8, delay: 0.6, damping: 12 },
} as const;

/** Animates the content in when it is loaded. Without animations nothing is shown until then. */
export const LoadingWrapper = (props: LoadingWrapperProps) => {
  const { isLoading, iconName, className, children } = props;
  const { enableAnimations } = useAnimationConfig();
  // Here the content gets only the caller's class, not the block's own.
  if (!enableAnimations) return isLoading ? null : <div className={className}>{children}</div>;
  return (
    <AnimatePresence mode="popLayout">
      {isLoading ? (
        <LoadingWrapperLoadingIndicator key="indicator" iconName={iconName} />
      ) : (
        <m.div key="content" className={css.element("content", {}, className)} {...rise}>
          {children}
        </m.div>
      )}
    </AnimatePresence>
  );
};
LoadingWrapper.displayName = "LoadingWrapper";
