import { createAtom, runInAction } from "mobx";
import type { IAtom } from "mobx";
import { now } from "./now.ts";

/** In milliseconds. One long timer would be late after the phone has slept. */
const checkInterval = 1000;

const awaitedTimes = new Map<number, IAtom>();
let timer: ReturnType<typeof setTimeout> | undefined;

const check = () => {
  const passed = [...awaitedTimes].filter(([time]) => time <= now());
  runInAction(() => {
    for (const [time, atom] of passed) {
      awaitedTimes.delete(time);
      atom.reportChanged();
    }
  });
  timer = awaitedTimes.size > 0 ? setTimeout(check, checkInterval) : undefined;
};

/** Lets the observer or selector that calls it be drawn or computed again at a time to come. */
export const awaitTime = (time: number) => {
  const atom =
    awaitedTimes.get(time) ?? createAtom("time", undefined, () => void awaitedTimes.delete(time));
  // False for other callers, such as actions.
  if (!atom.reportObserved()) return;
  awaitedTimes.set(time, atom);
  timer ??= setTimeout(check, checkInterval);
};

/**
 * Whether a time from the server has passed. An absent one never has. Observers and selectors notice when it does:
 * pages may be open for days.
 */
export const hasPassed = (time: Date | string | null | undefined) => {
  const at = new Date(time ?? NaN).getTime();
  if (at > now()) awaitTime(at);
  return at <= now();
};
