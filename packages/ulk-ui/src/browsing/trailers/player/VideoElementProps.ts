import type { ComponentProps, Ref } from "react";

/** Props of the players, which all behave like a video element. */
export interface VideoElementProps extends Omit<
  ComponentProps<"video">,
  "children" | "height" | "onError" | "preload" | "ref" | "src" | "width"
> {
  src?: string;
  /** Called when the video can't be played, with the element's error if it has one. */
  onError?: (error?: MediaError) => void;
  /** Called when a stream can't be played. */
  onFailedToLoad?: () => void;
  ref?: Ref<HTMLVideoElement>;
}
