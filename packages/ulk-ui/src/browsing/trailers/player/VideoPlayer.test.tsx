/*
 * Plays a YouTube video through `VideoPlayer` with a double in place of the service's player. One
 * test follows the whole life: the script fails to load, a retry succeeds, the video plays, seeks
 * and ends, and unmounting destroys the service's player.
 */
import { createRef } from "react";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { loadScript } from "../../../frame/loadScript.ts";
import { draw } from "../../../root/testing/draw.tsx";
import { VideoPlayer } from "./VideoPlayer.tsx";
import type { VideoPlayerHandle } from "./VideoPlayer.tsx";

// Keeps the real script from being requested. The mock returns undefined, which counts as loaded.
vi.mock("../../../frame/loadScript.ts", () => ({ loadScript: vi.fn() }));

const PlayerState = { PLAYING: 1, PAUSED: 2, ENDED: 0, BUFFERING: 3 };

/** Stands for the service's own player, in its frame. */
class ServicePlayer {
  /**
   * The instance made last, through which the test reaches a player that it doesn't create itself.
   */
  static newest: ServicePlayer;
  private readonly listeners = new Map<string, (event: { data: number }) => void>();
  private readonly start: () => void;
  readonly destroy = vi.fn();
  readonly seekTo = vi.fn();

  /**
   * Keeps `onReady` instead of calling it, so the test decides when the player is ready.
   */
  constructor(_frame: HTMLIFrameElement, { events }: { events: { onReady: () => void } }) {
    this.start = events.onReady;
    ServicePlayer.newest = this;
  }
  becomeReady = () => this.start();
  addEventListener = (name: string, listener: (event: { data: number }) => void) =>
    this.listeners.set(name, listener);
  /**
   * Reports a new state as the service would, and does nothing while no listener is registered.
   */
  change = (data: number) => this.listeners.get("onStateChange")?.({ data });
  playVideo = () => this.change(PlayerState.PLAYING);
  pauseVideo = () => this.change(PlayerState.PAUSED);
  getOption = () => [];
  getPlayerState = () => PlayerState.PAUSED;
  getCurrentTime = () => 0;
  getDuration = () => 90;
  getVideoLoadedFraction = () => 1;
}

test("plays a YouTube video, once its player could be loaded", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  // Only the first load fails, so the error message with its button appears and the second load
  // goes through.
  vi.mocked(loadScript).mockRejectedValueOnce(new Error("offline"));
  // Set by hand, because the mocked script doesn't define it.
  Object.assign(window, { YT: { Player: ServicePlayer, PlayerState } });
  const player = createRef<VideoPlayerHandle>();
  const onPlay = vi.fn();
  const onEnded = vi.fn();
  const { unmount } = await draw(
    <VideoPlayer
      ref={player}
      src="https://youtu.be/abcdefghijk"
      displayText={{ failedToLoadTitle: "Failed", failedToLoadRetryButtonLabel: "Retry" }}
      assets={{ failedToLoadIconName: "film" }}
      events={{ onRetryButtonClicked: () => player.current?.load() }}
      onPlay={onPlay}
      onEnded={onEnded}
    />,
  );
  // The button only calls the handler given above, which reaches `load` through the ref; the ref
  // therefore has to work while the message is shown.
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.poll(() => ServicePlayer.newest).toBeDefined();
  const service = ServicePlayer.newest;
  service.becomeReady();

  // Not awaited, since what counts is that the double's state change arrives as `onPlay`.
  void player.current?.play();
  await expect.poll(() => onPlay.mock.calls.length).toBe(1);
  player.current?.setTime(30);
  await expect.poll(() => service.seekTo.mock.calls[0]).toEqual([30, true]);
  service.change(PlayerState.ENDED);
  expect(onEnded).toHaveBeenCalledOnce();

  // Unmounting releases the element, after which the service's player has to be destroyed once.
  await unmount();
  await expect.poll(() => service.destroy.mock.calls.length).toBe(1);
});
