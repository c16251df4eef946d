import { useState, useSyncExternalStore } from "react";
import { logger } from "ulk-domain/logger";
import type * as animationLibrary from "./animationLibrary.ts";
import { whenFirstPageIsShown } from "./prefetch.ts";

type AnimationLibrary = typeof animationLibrary;

let library: AnimationLibrary | undefined;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Never rejects: without it everything works, and stands still. */
export const loadAnimationLibrary = async () => {
  await whenFirstPageIsShown();
  try {
    library = await import("./animationLibrary.ts");
    for (const listener of listeners) listener();
  } catch (error) {
    logger.error("Cannot load the animation code.", error);
  }
  return library;
};

/**
 * For what the first page has: the library is large, and comes after it. What is on the screen meanwhile
 * keeps its elements, as screen readers would read new ones again.
 */
export const useAnimationLibrary = (isOnScreen = false) => {
  const current = useSyncExternalStore(subscribe, () => library);
  const [used, setUsed] = useState(current);
  if (used !== current && !isOnScreen) setUsed(current);
  return used;
};
