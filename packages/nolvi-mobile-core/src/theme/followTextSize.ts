import { isIos } from "../device/platform.ts";

/** An iPhone's text has 17 pixels unless the guest changes it; the app's sizes are meant for 16. */
const usualSize = 17;
/** Beyond twice its size, text no longer fits: words break in the middle. */
const largestFactor = 2;

/**
 * All text of the app follows the text size of the phone, also when it changes later. For iPhones only, where the
 * web view can only learn it from the system's font. Android enlarges text by itself.
 */
export const followTextSize = () => {
  if (!isIos()) return;
  const sample = document.createElement("div");
  sample.style.cssText = `position: fixed; visibility: hidden; font-size: ${usualSize}px; font: -apple-system-body; width: 1em`;
  document.body.append(sample);
  const apply = () => {
    const factor = parseFloat(getComputedStyle(sample).fontSize) / usualSize;
    document.documentElement.style.fontSize = `${16 * Math.min(factor, largestFactor)}px`;
  };
  apply();
  new ResizeObserver(apply).observe(sample);
};
