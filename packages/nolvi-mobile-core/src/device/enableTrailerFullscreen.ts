import { SystemBars } from "@capacitor/core";
import { isAndroid } from "./platform.ts";

/** Milliseconds between two looks at the video. */
const interval = 500;

/** Not every phone lets an app do all of this, and the trailer plays without it. */
const attempt = (change: () => unknown) =>
  void Promise.resolve()
    .then(change)
    .catch(() => {});

const turnWithPhone = () => {
  attempt(() => screen.orientation.unlock());
  attempt(() => SystemBars.hide());
};

const keepUpright = () => {
  attempt(() => screen.orientation.lock("portrait"));
  attempt(() => SystemBars.show());
};

/**
 * Opens the trailer in full screen on Android, where it turns with the phone and the system's bars
 * are hidden. Both end when the guest leaves full screen, and when the trailer is closed in it.
 * Called when a trailer has loaded. Elsewhere the video's own controls do all this.
 */
export const enableTrailerFullscreen = () => {
  if (!isAndroid() || !document.fullscreenEnabled) return;
  let hasRequested = false;
  let wasFullscreen = false;
  const timer = setInterval(() => {
    const video = document.querySelector("video");
    const isFullscreen = Boolean(video && document.fullscreenElement);
    if (isFullscreen !== wasFullscreen) (isFullscreen ? turnWithPhone : keepUpright)();
    wasFullscreen = isFullscreen;
    if (!video) clearInterval(timer);
    else if (!isFullscreen && !hasRequested) attempt(() => video.requestFullscreen());
    hasRequested = true;
  }, interval);
};
