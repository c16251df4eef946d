/*
 * Keeps the state of choosing a player: pending, chosen or failed. Each change replaces the whole
 * state, so a player and a failure never stand together.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { ComponentType } from "react";
import { logger } from "ulk-domain/logger";
import { choosePlayer } from "./choosePlayer.ts";
import type { VideoElementProps } from "./VideoElementProps.ts";

interface PlayerState {
  src?: string;
  attempt: number;
  /** Undefined until it is chosen. */
  Player?: ComponentType<VideoElementProps>;
  hasFailed?: boolean;
}

interface PlayerEvents {
  onVideoLoaded?: () => void;
  onVideoFailedToLoad?: () => void;
}

/** Chooses the player for a video, again when its address changes. */
export const usePlayer = (src: string | undefined, events: PlayerEvents = {}) => {
  const [state, setState] = useState<PlayerState>({ src, attempt: 0 });
  const { attempt } = state;
  // Set during the render, so the old player is never drawn with the new address.
  if (state.src !== src) setState({ src, attempt });

  const show = useEffectEvent((Player: ComponentType<VideoElementProps>) => {
    setState({ src, attempt, Player });
    events.onVideoLoaded?.();
  });
  const fail = () => setState({ src, attempt, hasFailed: true });
  const failToLoad = useEffectEvent((error: Error) => {
    logger.error(`Failed to load video, ${error.message}`);
    fail();
    events.onVideoFailedToLoad?.();
  });
  useEffect(() => {
    // Cleared by a new address, a retry or unmounting, so a slow earlier choice can't replace a
    // later one.
    let isNewest = true;
    choosePlayer(src).then(
      (player) => isNewest && show(player),
      (error) => isNewest && failToLoad(error),
    );
    return () => {
      isNewest = false;
    };
  }, [src, attempt]);

  // Raising the attempt, say from 0 to 1, runs the effect again although the address is the same.
  return { ...state, load: () => setState({ src, attempt: attempt + 1 }), fail };
};
