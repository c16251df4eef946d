import { cdnClient } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { Film } from "ulk-domain/sales-api/contract";
import { Image } from "../../../basics/image/Image.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import "./FilmImage.css";

const mediaNames = {
  Advertisement: "advertisement",
  Backdrop: "backdrop",
  Poster: "poster",
  Still: "still",
  TitleTreatment: "titleTreatment",
} as const;
export type FilmImageMediaType = keyof typeof mediaNames;

interface FilmImageUIProps {
  film: Film;
  config: { mediaType: FilmImageMediaType; isDisabled?: boolean };
  cdnOptions?: { filmImage?: MediaSizeOptions };
}

const css = cssBlock("wx-film-image");

export const FilmImageUI = ({ film, config, cdnOptions }: FilmImageUIProps) => {
  const { i18n, accessibilityText } = useUlkContext();
  const { mediaType, isDisabled } = config;
  const filmTitle = i18n.translatable(film.title);
  return (
    <div className={css.block({ mediaType })}>
      <Image
        className={css.element("img")}
        src={cdnClient.instance.film(film)[mediaNames[mediaType]](cdnOptions?.filmImage)}
        placeholderType={`film${mediaType}`}
        alt={i18n.template(accessibilityText[`film${mediaType}AltTextFormat`], { filmTitle })}
        isDisabled={isDisabled}
      />
    </div>
  );
};
FilmImageUI.displayName = "FilmImageUI";

export const FilmImageSkeleton = ({ mediaType }: { mediaType: FilmImageMediaType }) => (
  <div className={css.block({ mediaType, skeleton: true })} />
);
FilmImageSkeleton.displayName = "FilmImageSkeleton";
