/*
 * Shows one of three things, depending on `usePlayer`: an error message, an empty player as a
 * skeleton, or the player chosen for the address. The parent controls the video through a handle
 * that works in all three. A failure while playing goes back to `usePlayer`, which removes the
 * player, and the ref's cleanup then releases its element.
 */
import { useCallback, useImperativeHandle, useRef } from "react";
import type { Ref } from "react";
import { Button } from "../../../basics/button/Button.tsx";
import { Message } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useAssets } from "../../../frame/useUlkContext.ts";
import { HtmlVideoPlayer } from "./HtmlVideoPlayer.tsx";
import { releaseVideo } from "./releaseVideo.ts";
import { usePlayer } from "./usePlayer.ts";
import type { VideoElementProps } from "./VideoElementProps.ts";
import "./VideoPlayer.css";

export interface VideoPlayerHandle {
  /**
   * Undefined while no chosen player is drawn.
   */
  play(): Promise<void> | undefined;
  pause(): void;
  /** Starts again, also after a failure. */
  load(): void;
  /** In seconds. */
  setTime(seconds: number): void;
}

export interface VideoPlayerProps extends Omit<
  VideoElementProps,
  "onError" | "onFailedToLoad" | "ref"
> {
  displayText: { failedToLoadTitle: string; failedToLoadRetryButtonLabel: string };
  assets: { failedToLoadIconName: string };
  events?: {
    /**
     * Called when a player has been chosen, which is before the video's own data has arrived.
     */
    onVideoLoaded?: () => void;
    /**
     * Called when no player could be chosen, and when a stream breaks down for good.
     */
    onVideoFailedToLoad?: () => void;
    /** Called with the video element's error, if it has one. */
    onVideoError?: (error?: MediaError) => void;
    /**
     * The button does nothing else: to try again, the parent must call `load` on the handle.
     */
    onRetryButtonClicked?: () => void;
  };
  ref?: Ref<VideoPlayerHandle>;
}

const css = cssBlock("wx-video-player");

/** Plays a file, a stream or a YouTube video. It can also be used with the props of a video element. */
export const VideoPlayer = (props: VideoPlayerProps) => {
  const { src, displayText, assets, events, className, ref, ...attributes } = props;
  const { Player, hasFailed, load, fail } = usePlayer(src, events);

  const { retryButtonIconName } = useAssets();

  const video = useRef<HTMLVideoElement>(null);
  // The cleanup uses `element`, as the ref is already cleared by then. The function must stay the
  // same between renders: a new one would make React run the cleanup and stop a video that is
  // playing.
  const keepVideo = useCallback((element: HTMLVideoElement) => {
    video.current = element;
    return () => {
      video.current = null;
      releaseVideo(element);
    };
  }, []);
  // Renewed at each render, because `load` holds the number of the current attempt. An old one
  // would set the same number twice, and the second retry would choose no player.
  useImperativeHandle(ref, () => ({
    play: () => video.current?.play(),
    pause: () => video.current?.pause(),
    load,
    setTime: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  // Comes before the check for a player: after a failure there is none either, and the skeleton
  // would be shown for good.
  if (hasFailed)
    return (
      <Message
        isError
        className="wx-video-player-message"
        iconName={assets.failedToLoadIconName}
        title={displayText.failedToLoadTitle}
      >
        <Button
          className={css.element("retry-button", {}, "wx-button--full-width")}
          iconName={retryButtonIconName}
          color="Primary"
          size="Large"
          label={displayText.failedToLoadRetryButtonLabel}
          onClick={events?.onRetryButtonClicked}
        />
      </Message>
    );
  if (!Player)
    return <HtmlVideoPlayer {...attributes} className={css.block({ skeleton: true }, className)} />;
  return (
    <div className={css.block({}, className)}>
      <Player
        {...attributes}
        ref={keepVideo}
        src={src}
        onError={(error) => {
          // Fails before the parent hears of it, so that a handler that calls `load` at once has
          // the last word.
          fail();
          events?.onVideoError?.(error);
        }}
        onFailedToLoad={() => {
          fail();
          events?.onVideoFailedToLoad?.();
        }}
      />
    </div>
  );
};
VideoPlayer.displayName = "VideoPlayer";
