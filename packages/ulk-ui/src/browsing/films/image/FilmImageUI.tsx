/*
 * Draws a film's picture and the skeleton that holds its place. The address and alt text come from
 * `useFilmImage`, and both versions put the media type on the block as a modifier, so that styles
 * can treat them alike.
 */
import type { MediaSizeOptions } from "ulk-domain/media";
import type { Film } from "ulk-domain/sales-api/contract";
import { Image } from "../../../basics/image/Image.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useFilmImage } from "./filmImages.ts";
import type { FilmImageMediaType } from "./filmImages.ts";
import "./FilmImage.css";

interface FilmImageUIProps {
  film: Film;
  config: {
    mediaType: FilmImageMediaType;
    isDisabled?: boolean;
    /** Puts a larger, pale copy behind the picture. */
    showGlow?: boolean;
  };
  cdnOptions?: { filmImage?: MediaSizeOptions };
}

const css = cssBlock("wx-film-image");

/**
 * The glow is the same picture a second time, so its alt text is empty and screen readers hear of
 * the film once. A disabled picture has no glow, even if `showGlow` is set.
 */
export const FilmImageUI = ({ film, config, cdnOptions }: FilmImageUIProps) => {
  const { mediaType, isDisabled, showGlow } = config;
  const image = useFilmImage(film, mediaType, cdnOptions?.filmImage);
  return (
    <div className={css.block({ mediaType })}>
      {showGlow && !isDisabled && (
        <Image className={css.element("img", { glow: true })} src={image.src} alt="" />
      )}
      <Image
        {...image}
        className={css.element("img")}
        isDisabled={isDisabled}
        // A list has far more pictures than the screen shows.
        loading="lazy"
      />
    </div>
  );
};
FilmImageUI.displayName = "FilmImageUI";

export const FilmImageSkeleton = ({ mediaType }: { mediaType: FilmImageMediaType }) => (
  <div className={css.block({ mediaType, skeleton: true })} />
);
FilmImageSkeleton.displayName = "FilmImageSkeleton";
