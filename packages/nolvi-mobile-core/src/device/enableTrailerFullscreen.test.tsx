/*
 * Plays both ways in which full screen can end, on a fake clock, with one `video` and mocks for
 * the bars and the screen's orientation. `requestFullscreen` sets the `fullscreenElement` that the
 * polling reads, so a later look finds what an earlier one asked for.
 */
import { Capacitor } from "@capacitor/core";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { enableTrailerFullscreen } from "./enableTrailerFullscreen.ts";

const bars = vi.hoisted(() => ({ hide: vi.fn(), show: vi.fn() }));
vi.mock(import("@capacitor/core"), async (importOriginal) => ({
  ...(await importOriginal()),
  SystemBars: bars as never,
}));

const video = document.createElement("video");
const lock = vi.fn<(orientation: string) => Promise<void>>();
const unlock = vi.fn<() => void>();
let fullscreenElement: Element | null;
video.requestFullscreen = async () => void (fullscreenElement = video);
Object.defineProperty(document, "fullscreenElement", { get: () => fullscreenElement });
Object.assign(screen.orientation, { lock, unlock });

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
  vi.spyOn(Capacitor, "getPlatform").mockReturnValue("android");
  fullscreenElement = null;
  document.body.append(video);
});
afterEach(() => void vi.useRealTimers());

it.each([
  { end: "the guest leaves full screen", endIt: () => (fullscreenElement = null) },
  { end: "the trailer is closed in full screen", endIt: () => video.remove() },
])("a trailer turns with the phone until $end", async ({ endIt }) => {
  enableTrailerFullscreen();
  // Two looks: the one at 500 ms asks for full screen, the one at 1000 ms finds it and unlocks the
  // orientation.
  await vi.advanceTimersByTimeAsync(1000);
  expect(unlock).toHaveBeenCalledOnce();
  expect(bars.hide).toHaveBeenCalledOnce();
  expect(bars.show).not.toHaveBeenCalled();

  endIt();
  await vi.advanceTimersByTimeAsync(1000);
  expect(lock).toHaveBeenCalledWith("portrait");
  expect(bars.show).toHaveBeenCalledOnce();
  // After merely leaving full screen the polling still runs; the next look without a video clears
  // its timer.
  video.remove();
  await vi.advanceTimersByTimeAsync(500);
  expect(vi.getTimerCount()).toBe(0);
});
