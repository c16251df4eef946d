/*
 * Feeds a stream to a plain video element through hls.js, with one hls.js player for each address,
 * destroyed when the address changes or the component goes.
 */
import Hls from "hls.js/light";
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { logger } from "ulk-domain/logger";
import { HtmlVideoPlayer } from "./HtmlVideoPlayer.tsx";
import type { VideoElementProps } from "./VideoElementProps.ts";

/** Plays a stream where the browser itself can't. */
export const HlsVideoPlayer = (props: VideoElementProps) => {
  const { src, ref, onFailedToLoad, ...attributes } = props;
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => video.current as HTMLVideoElement, []);
  // Calls the newest callback without being a dependency of the effect, so a new function from the
  // parent doesn't restart the stream.
  const fail = useEffectEvent(() => onFailedToLoad?.());
  const isSupported = Hls.isSupported();

  useEffect(() => {
    if (!isSupported || !src || !video.current) return undefined;
    const player = new Hls();
    player.on(Hls.Events.ERROR, (_event, { type, details, fatal }) => {
      logger.error(`Failed to stream a video: ${type}, ${details}`);
      // Other errors are just logged, and the stream goes on.
      if (!fatal) return;
      player.destroy();
      fail();
    });
    player.loadSource(src);
    player.attachMedia(video.current);
    return () => player.destroy();
  }, [isSupported, src]);

  // hls.js supplies the media itself, so the element gets an address only where hls.js can't run.
  return <HtmlVideoPlayer {...attributes} ref={video} src={isSupported ? undefined : src} />;
};
HlsVideoPlayer.displayName = "HlsVideoPlayer";
