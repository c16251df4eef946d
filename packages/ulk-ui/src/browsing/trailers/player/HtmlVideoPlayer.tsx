import { cssBlock } from "../../../frame/cssBlock.ts";
import type { VideoElementProps } from "./VideoElementProps.ts";

const css = cssBlock("wx-html-video-player");

/** The browser's own player. An attribute given as undefined removes its default. */
export const HtmlVideoPlayer = (props: VideoElementProps) => {
  const { src, className, onError, onFailedToLoad: _, ...attributes } = props;
  return (
    <video
      controls
      controlsList="nodownload"
      muted={false}
      {...attributes}
      className={css.block({}, className)}
      onError={({ currentTarget }) => onError?.(currentTarget.error ?? undefined)}
    >
      {/* An address that can't be loaded is reported here, and never by the element around it. */}
      {src && <source src={src} onError={() => onError?.()} />}
    </video>
  );
};
HtmlVideoPlayer.displayName = "HtmlVideoPlayer";
