/*
 * Plays a script that calls back only after its time is up.
 */
import { afterEach, expect, test, vi } from "vitest";
import { loadScript } from "./loadScript.ts";

afterEach(() => vi.useRealTimers());

test("loading fails after a timeout, and a script that is ready later isn't loaded again", async () => {
  vi.useFakeTimers();
  const url = "data:text/javascript,";
  const load = loadScript(url, "onLateService");
  vi.advanceTimersByTime(30_000);
  await expect(load).rejects.toThrow("Cannot load the script");
  // The late callback stores a finished load under the URL, where the failure had removed the
  // entry, so the next call resolves at once.
  Reflect.get(window, "onLateService")();
  await expect(loadScript(url, "onLateService")).resolves.toBeUndefined();
});
