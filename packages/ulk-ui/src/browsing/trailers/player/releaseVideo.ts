import { logger } from "ulk-domain/logger";

/** Ends the network traffic of a video that is no longer shown. */
export const releaseVideo = (video: HTMLVideoElement) => {
  try {
    video.pause();
    video.removeAttribute("src");
    // Otherwise `load` would fetch the video from there again.
    video.replaceChildren();
    video.load();
  } catch (error) {
    logger.error("Failed to clean up video element", error);
  }
};
