import { useSyncExternalStore } from "react";

const listeners = new Set<() => void>();
let version = 0;

export const reportSymbolChange = () => {
  version += 1;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Changes with the sprite, for drawings that are made of its symbols. */
export const useSymbolVersion = () => useSyncExternalStore(subscribe, () => version);
