import { AnimatePresence } from "motion/react";
import type { ReactNode } from "react";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";

/** Lets what leaves finish its animation. */
export const AnimateOut = ({ children }: { children?: ReactNode }) =>
  useAnimationConfig().enableAnimations ? <AnimatePresence>{children}</AnimatePresence> : children;
AnimateOut.displayName = "AnimateOut";
