import { useImperativeHandle, useRef } from "react";
import type { ComponentRef } from "react";
import YouTubeVideo from "youtube-video-element/react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { loadScript } from "../../../frame/loadScript.ts";
import type { VideoElementProps } from "./VideoElementProps.ts";

const css = cssBlock("wx-youtube-video-player");

const YouTubeVideoPlayer = (props: VideoElementProps) => {
  const { className, ref, onError, onFailedToLoad: _, ...attributes } = props;
  const video = useRef<ComponentRef<typeof YouTubeVideo>>(null);
  // It has the methods of a video element. Its own ref would ignore the cleanup function.
  useImperativeHandle(ref, () => video.current as HTMLVideoElement, []);
  return (
    <YouTubeVideo
      {...attributes}
      ref={video}
      className={css.block({}, className)}
      onError={() => onError?.()}
    />
  );
};
YouTubeVideoPlayer.displayName = "YouTubeVideoPlayer";

/** Loads the service's script first: the element couldn't report its failure, or try again. */
export const loadYouTubeVideoPlayer = async () => {
  await loadScript("https://www.youtube.com/iframe_api", "onYouTubeIframeAPIReady");
  return YouTubeVideoPlayer;
};
