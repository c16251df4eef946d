/*
 * Checks with fake timers that `loadScript` gives up after 30 seconds, yet takes a late callback
 * as a finished load.
 */
import { afterEach, expect, test, vi } from "vitest";
import { loadScript } from "./loadScript.ts";

afterEach(() => vi.useRealTimers());

test("a script that never calls is given up, and one that calls late isn't loaded twice", async () => {
  vi.useFakeTimers();
  const url = "data:text/javascript,";
  const load = loadScript(url, "onLateService");
  vi.advanceTimersByTime(30_000);
  await expect(load).rejects.toThrow("Cannot load the script");
  // The global callback outlives the rejection, so it can be called here.
  Reflect.get(window, "onLateService")();
  await expect(loadScript(url, "onLateService")).resolves.toBeUndefined();
});
