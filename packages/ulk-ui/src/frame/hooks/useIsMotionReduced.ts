import { useSyncExternalStore } from "react";

let query: MediaQueryList | undefined;
const getQuery = () => (query ??= matchMedia("(prefers-reduced-motion: reduce)"));

const subscribe = (onChange: () => void) => {
  getQuery().addEventListener("change", onChange);
  return () => getQuery().removeEventListener("change", onChange);
};

/** Whether the guest has asked their phone for less motion. */
export const isMotionReduced = () => getQuery().matches;
export const useIsMotionReduced = () => useSyncExternalStore(subscribe, isMotionReduced);
