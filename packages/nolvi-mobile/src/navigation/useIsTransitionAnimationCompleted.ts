import { useSyncExternalStore } from "react";

/** In milliseconds: how long one page takes to come in, and a little more. */
export const transitionTime = 300;

let isCompleted = true;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

const set = (isNowCompleted: boolean) => {
  isCompleted = isNowCompleted;
  for (const tell of listeners) tell();
};

/** Called at each change of the path. All pages read the one flag. */
export const beginTransition = () => {
  clearTimeout(timer);
  timer = setTimeout(() => set(true), transitionTime);
  set(false);
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const getIsTransitionAnimationCompleted = () => isCompleted;

/** Whether the page stands still: what is tapped before was meant for the page that went. */
export const useIsTransitionAnimationCompleted = () =>
  useSyncExternalStore(subscribe, getIsTransitionAnimationCompleted);
