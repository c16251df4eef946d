/*
 * Plays an iPhone in the browser by faking the platform and resizing the hidden sample, then reads
 * the font size that followTextSize gives the root element.
 */
import { Capacitor } from "@capacitor/core";
import { expect, test, vi } from "vitest";
import { followTextSize } from "./followTextSize.ts";

const root = document.documentElement;

test("text follows an iPhone's text size up to twice its own, and no other system's", async () => {
  const getPlatform = vi.spyOn(Capacitor, "getPlatform");
  // These come before the iPhone, while the root element has no size of its own yet.
  for (const platform of ["android", "web"]) {
    getPlatform.mockReturnValue(platform);
    followTextSize();
    expect(root.style.fontSize).toBe("");
  }
  getPlatform.mockReturnValue("ios");
  followTextSize();
  expect(root.style.fontSize).toBe("16px");
  // Only an iPhone knows the font, so the test sets its size.
  const sample = document.body.lastElementChild as HTMLElement;
  // 14 / 17 * 16 gives 13.18; 53 / 17 exceeds the factor 2, hence 32. The observer reports later,
  // so the test polls.
  for (const [size, expected] of [
    ["14px", 13.18],
    ["23px", 21.65],
    ["53px", 32],
  ] as const) {
    sample.style.fontSize = size;
    await expect.poll(() => parseFloat(root.style.fontSize)).toBeCloseTo(expected, 2);
  }
});
