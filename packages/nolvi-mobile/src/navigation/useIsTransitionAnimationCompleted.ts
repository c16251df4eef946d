import { useSyncExternalStore } from "react";

// In milliseconds.
/** The length of a page transition, and a little more. */
const animationTime = 300;
/** An old phone may need this long from the new address to the page's first render. */
const longestDrawing = 2000;

let isCompleted = true;
let begunAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

const set = (isNowCompleted: boolean) => {
  isCompleted = isNowCompleted;
  for (const notify of listeners) notify();
};

const completeAfter = (time: number) => {
  clearTimeout(timer);
  timer = setTimeout(() => set(true), time);
};

/** Called when the address changes. All pages share the one flag. */
export const beginTransition = () => {
  begunAt = performance.now();
  set(false);
  completeAfter(longestDrawing);
};

/** Called when the page of the new address is rendered. */
export const continueTransition = (isAnimated: boolean) =>
  completeAfter(isAnimated ? animationTime : begunAt + animationTime - performance.now());

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const getIsTransitionAnimationCompleted = () => isCompleted;

/** False during a page transition: a tap then was meant for the previous page. */
export const useIsTransitionAnimationCompleted = () =>
  useSyncExternalStore(subscribe, getIsTransitionAnimationCompleted);

/** For pages that open without a tap: during a transition they would be ignored. */
export const waitForTransition = () =>
  new Promise<void>((resolve) => {
    const resolveOnceCompleted = () => {
      if (!isCompleted) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribe(resolveOnceCompleted);
    resolveOnceCompleted();
  });
