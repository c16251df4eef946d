import type { ComponentType } from "react";
import { cdnClient } from "ulk-domain/media";
import { getVideoSourceType, VideoSourceType } from "./getVideoSourceType.ts";
import { HtmlVideoPlayer } from "./HtmlVideoPlayer.tsx";
import type { VideoElementProps } from "./VideoElementProps.ts";

/** Whether the browser plays streams itself, as Safari does. */
const canPlayStreams = () =>
  document.createElement("video").canPlayType("application/vnd.apple.mpegurl") !== "";

/** Loads the player that can play a video. Throws if none can. */
export const choosePlayer = async (
  src: string | undefined,
): Promise<ComponentType<VideoElementProps>> => {
  if (!src) throw new Error("Cannot render the VideoPlayer component without a src URL.");
  // Throws if it is no address, which the browser would look up beside the page.
  const { href } = new URL(src);
  if (getVideoSourceType(href) === VideoSourceType.YouTube)
    return (await import("./YouTubeVideoPlayer.tsx")).loadYouTubeVideoPlayer();

  // Undefined if the server doesn't say: then the browser has to find out.
  const mediaType = (await cdnClient.instance.getCdnMediaType(href))?.toLowerCase();
  const isStream = mediaType?.includes("mpegurl");
  if (mediaType && !isStream && !mediaType.includes("mp4"))
    throw new Error("Unsupported media type");
  return isStream && !canPlayStreams()
    ? (await import("./HlsVideoPlayer.tsx")).HlsVideoPlayer
    : HtmlVideoPlayer;
};
