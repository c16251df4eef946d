import { useSyncExternalStore } from "react";

// In milliseconds.
/** How long one page takes to come in, and a little more. */
const animationTime = 300;
/** An old phone may take so long from the new address to the first drawing of its page. */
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

/** Called as the address changes. All pages read the one flag. */
export const beginTransition = () => {
  begunAt = performance.now();
  set(false);
  completeAfter(longestDrawing);
};

/** Called when the page of the new address is drawn. */
export const continueTransition = (isAnimated: boolean) =>
  completeAfter(isAnimated ? animationTime : begunAt + animationTime - performance.now());

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const getIsTransitionAnimationCompleted = () => isCompleted;

/** Whether no page is coming in: what is tapped meanwhile was meant for the page before. */
export const useIsTransitionAnimationCompleted = () =>
  useSyncExternalStore(subscribe, getIsTransitionAnimationCompleted);
