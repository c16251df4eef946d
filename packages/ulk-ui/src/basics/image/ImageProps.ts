import type { ComponentProps } from "react";
import type { ImagePlaceholderType } from "../../frame/settings/defaultPlaceholderAssets.ts";

export interface ImageProps extends Omit<ComponentProps<"img">, "onLoad" | "onError"> {
  src?: string;
  /** Shown when `src` can't be loaded. */
  fallbackSrc?: string;
  /** What stands there while there is no picture. */
  placeholderType?: ImagePlaceholderType;
  onLoad?: () => void;
  onError?: () => void;
  isDisabled?: boolean;
}
