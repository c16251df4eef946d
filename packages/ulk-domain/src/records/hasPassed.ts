import { createAtom, runInAction } from "mobx";
import type { IAtom } from "mobx";
import { now } from "./now.ts";

/** In milliseconds. One long timer would be late after the phone has slept. */
const checkInterval = 1000;

const awaitedTimes = new Map<number, IAtom>();
let latestAnswer = 0;
let timer: ReturnType<typeof setInterval> | undefined;

const check = () => {
  const time = now();
  const passed = [...awaitedTimes].filter(([awaited]) => awaited <= time);
  runInAction(() => {
    for (const [awaited, atom] of passed) {
      awaitedTimes.delete(awaited);
      atom.reportChanged();
    }
    // What had passed is yet to come.
    if (time < latestAnswer) clock.reportChanged();
    latestAnswer = time;
  });
};

const clock = createAtom(
  "clock",
  () => (timer = setInterval(check, checkInterval)),
  () => clearInterval(timer),
);

/**
 * Lets the observer or selector that calls it be drawn or computed again at a time to come, and when the clock is set
 * back.
 */
export const awaitTime = (time: number) => {
  // False for other callers, such as actions.
  if (!clock.reportObserved()) return;
  latestAnswer = Math.max(latestAnswer, now());
  if (!(time > now())) return;
  const atom = awaitedTimes.get(time) ?? createAtom("time");
  atom.reportObserved();
  awaitedTimes.set(time, atom);
};

/**
 * Whether a time from the server has passed. An absent one never has. Observers and selectors notice when it does:
 * pages may be open for days.
 */
export const hasPassed = (time: Date | string | null | undefined) => {
  const at = new Date(time ?? NaN).getTime();
  awaitTime(at);
  return at <= now();
};
