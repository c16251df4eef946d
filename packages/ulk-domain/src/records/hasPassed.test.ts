/*
 * Runs hasPassed for three times inside an autorun and records each new answer while a fake clock
 * ticks, jumps ahead and goes back.
 */
import { autorun } from "mobx";
import { afterEach, expect, it, vi } from "vitest";
import { hasPassed } from "./hasPassed.ts";

afterEach(() => void vi.useRealTimers());

it("is noticed when the time comes, also after the phone has slept, and when its clock is set back", () => {
  vi.useFakeTimers({ now: 0 });
  const passed: boolean[][] = [];
  const times = [new Date(5000), new Date(86_400_000), undefined];
  const stop = autorun(() => void passed.push(times.map(hasPassed)));
  vi.advanceTimersByTime(5000);
  // Moves the clock without running timers, so the jump shows only at the next check, a second
  // later.
  vi.setSystemTime(90_000_000);
  vi.advanceTimersByTime(1000);
  vi.setSystemTime(1000);
  vi.advanceTimersByTime(5000);
  expect(passed).toEqual([
    [false, false, false],
    [true, false, false],
    [true, true, false],
    [false, false, false],
    [true, false, false],
  ]);

  stop();
  // Outside an observer it only answers, and starts no timer.
  expect(hasPassed(new Date(100_000_000))).toBe(false);
  expect(vi.getTimerCount()).toBe(0);
});
