/*
 * Runs adaptSystemBars on faked platforms and compares the styles that reach the mocked SystemBars
 * plugin, in the order of the calls.
 */
import { Capacitor } from "@capacitor/core";
import { expect, it, vi } from "vitest";
import { adaptSystemBars } from "./systemBars.ts";

/**
 * Vitest moves vi.mock above the imports, so the function that its factory uses must be hoisted
 * too.
 */
const setStyle = vi.hoisted(() => vi.fn());
vi.mock(import("@capacitor/core"), async (importOriginal) => ({
  ...(await importOriginal()),
  SystemBars: { setStyle } as never,
}));

/**
 * The header's #0b1d17 has a brightness of about 0.09, below 0.5, and the screen's #fff has 1.
 */
const status = { bar: "StatusBar", style: "DARK" };
const buttons = { bar: "NavigationBar", style: "LIGHT" };

it.each([
  { phone: "an iPhone", platform: "ios", expected: [status] },
  { phone: "an Android phone", platform: "android", inset: "24px", expected: [status, buttons] },
  {
    phone: "an Android phone whose page ends at the bars",
    platform: "android",
    inset: "0px",
    expected: [],
  },
  { phone: "a browser", platform: "web", expected: [] },
])("keeps the bars of $phone readable", async ({ platform, inset = "", expected }) => {
  vi.spyOn(Capacitor, "getPlatform").mockReturnValue(platform);
  vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(platform !== "web");
  setStyle.mockClear();
  const { style } = document.documentElement;
  // An empty inset removes the property, so none is left from the row before.
  style.setProperty("--safe-area-inset-top", inset);
  style.setProperty("--wx-color-background-header", "#0b1d17");
  style.setProperty("--wx-color-background-screen", "#fff");
  await adaptSystemBars();
  expect(setStyle.mock.calls.flat()).toEqual(expected);
});
