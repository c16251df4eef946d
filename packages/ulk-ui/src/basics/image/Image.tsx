import { useEffect, useRef, useState } from "react";
import type { ComponentProps } from "react";
import { LoadingState } from "ulk-domain/stores";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { ImagePlaceholderType } from "../../frame/settings/defaultPlaceholderAssets.ts";
import { ImagePlaceholder } from "./ImagePlaceholder.tsx";
import "./Image.css";

export interface ImageProps extends Omit<ComponentProps<"img">, "onLoad" | "onError"> {
  src?: string;
  /** Shown when `src` can't be loaded. */
  fallbackSrc?: string;
  /** Shown while there is no picture. */
  placeholderType?: ImagePlaceholderType;
  onLoad?: () => void;
  onError?: () => void;
  isDisabled?: boolean;
}

/** Pictures loaded since the app started, which need no placeholder the next time. */
const loadedImageSources = new Set<string>();

const isImageSourceLoaded = (source?: string) =>
  source !== undefined && loadedImageSources.has(source);

const css = cssBlock("wx-image");

interface ImageState {
  source?: string;
  loadingState: LoadingState;
}

const getInitialState = (source?: string): ImageState => {
  if (!source) return { source, loadingState: LoadingState.NotLoaded };
  const isLoaded = isImageSourceLoaded(source);
  return { source, loadingState: isLoaded ? LoadingState.Success : LoadingState.Loading };
};

/** A picture, with a placeholder while it loads and when it can't be loaded. */
export const Image = (props: ImageProps) => {
  const { src, fallbackSrc, placeholderType, onLoad, onError, isDisabled, className, ...rest } =
    props;
  if (fallbackSrc && !src)
    throw new Error("Must provide an image src before providing a fallback.");

  const [given, setGiven] = useState({ src, fallbackSrc });
  const [{ source, loadingState }, setState] = useState(() => getInitialState(src));
  if (given.src !== src || given.fallbackSrc !== fallbackSrc) {
    setGiven({ src, fallbackSrc });
    setState(getInitialState(src));
  }

  /** Ignores events of an earlier picture. */
  const end = (next: ImageState) => setState((state) => (state.source === source ? next : state));
  const handleLoad = () => {
    if (!source) return;
    onLoad?.();
    loadedImageSources.add(source);
    end({ source, loadingState: LoadingState.Success });
  };
  const handleError = () => {
    onError?.();
    const hasOther = fallbackSrc && fallbackSrc !== source;
    end(hasOther ? getInitialState(fallbackSrc) : { source, loadingState: LoadingState.Failure });
  };

  const hasFailed = loadingState === LoadingState.Failure;
  useEffect(() => {
    if (!hasFailed) return undefined;
    const retry = () =>
      setState((state) =>
        state.loadingState === LoadingState.Failure ? getInitialState(src) : state,
      );
    window.addEventListener("online", retry);
    return () => {
      window.removeEventListener("online", retry);
      // A refresh hides it for a moment.
      retry();
    };
  }, [hasFailed, src]);

  const element = useRef<HTMLImageElement>(null);
  useEffect(() => {
    const image = element.current;
    // Loaded before the event handlers were added.
    if (image?.complete && image.src) image.decode().then(handleLoad, handleError);
    // eslint-disable-next-line react/exhaustive-deps -- only once, for the first picture
  }, []);

  const isShown = loadingState === LoadingState.Success;
  const hasImage = source && !hasFailed;
  return (
    <div
      className={css.block({ loadingState, disabled: isDisabled }, className)}
      // Names a link that contains only this picture.
      {...(!hasImage && rest.alt && { role: "img", "aria-label": rest.alt })}
    >
      {hasImage && (
        <img
          {...rest}
          ref={element}
          src={source}
          className={css.element("img", { loadingState })}
          onLoad={handleLoad}
          onError={handleError}
        />
      )}
      {placeholderType && !isShown && (
        <ImagePlaceholder
          type={placeholderType}
          className={css.element("placeholder", { loadingState })}
        />
      )}
    </div>
  );
};
Image.displayName = "Image";
