import { AnimatePresence } from "motion/react";
import type { ReactNode } from "react";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";

/** Keeps removed children until their exit animation has finished. */
export const AnimateOut = ({ children }: { children?: ReactNode }) =>
  useAnimationConfig().enableAnimations ? <AnimatePresence>{children}</AnimatePresence> : children;
AnimateOut.displayName = "AnimateOut";
