import type { ComponentType } from "react";
import { withTimeout } from "ulk-domain/http";
import { cdnClient } from "ulk-domain/media";
import { getVideoSourceType, VideoSourceType } from "./getVideoSourceType.ts";
import { HtmlVideoPlayer } from "./HtmlVideoPlayer.tsx";
import type { VideoElementProps } from "./VideoElementProps.ts";

/** In milliseconds. */
const timeLimit = 15_000;

/** Whether the browser plays streams itself, as Safari does. */
const canPlayStreams = () =>
  document.createElement("video").canPlayType("application/vnd.apple.mpegurl") !== "";

/** Undefined if the server doesn't say: then the browser has to find out. */
const getMediaType = async (src: string) => {
  try {
    return await withTimeout(() => cdnClient.instance.getCdnMediaType(src), timeLimit);
  } catch {
    return undefined;
  }
};

/** Loads the player that can play a video. Throws if none can. */
export const choosePlayer = async (
  src: string | undefined,
): Promise<ComponentType<VideoElementProps>> => {
  if (!src) throw new Error("Cannot render the VideoPlayer component without a src URL.");
  // Throws if it is no address, which the browser would look up beside the page.
  const { href } = new URL(src);
  if (getVideoSourceType(href) === VideoSourceType.YouTube)
    return (await import("./YouTubeVideoPlayer.tsx")).loadYouTubeVideoPlayer();

  const mediaType = (await getMediaType(href))?.toLowerCase();
  const isStream = mediaType?.includes("mpegurl");
  if (mediaType && !isStream && !mediaType.includes("mp4"))
    throw new Error("Unsupported media type");
  return isStream && !canPlayStreams()
    ? (await import("./HlsVideoPlayer.tsx")).HlsVideoPlayer
    : HtmlVideoPlayer;
};
