/*
 * Draws placeholders for the film list while it loads, as a grid or as a carousel. It uses the
 * class names of the real lists with a `skeleton` modifier, so that the page moves little when the
 * films arrive.
 */
import { Carousel } from "../../../basics/carousel/Carousel.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmThumbnailSkeleton } from "../thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleSkeleton } from "../title/FilmTitleUI.tsx";
import { FilmListMode } from "./FilmList.defaults.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";
import "./FilmList.css";

const gridCss = cssBlock("wx-film-list-grid");
const carouselCss = cssBlock("wx-film-list-carousel");
const filmCss = cssBlock("wx-film-list-film");
const skeleton = { skeleton: true };

/** More than any screen shows at once. */
const filmCounts: Record<FilmListMode, number> = { Grid: 17, Carousel: 7 };

export const FilmListSkeleton = ({ config }: Pick<FilmListProps, "config">) => {
  const { mode, carousel, thumbnail } = config;
  // The index will do as a key, because placeholders are all alike and never change places.
  const films = Array.from({ length: filmCounts[mode] }, (_, index) => (
    <li key={index} className={filmCss.block(skeleton)}>
      <FilmThumbnailSkeleton mediaType={thumbnail.mediaType} />
      <FilmTitleSkeleton />
    </li>
  ));
  if (mode === FilmListMode.Grid)
    return (
      <ul className={gridCss.block(skeleton)} aria-busy="true">
        {films}
      </ul>
    );
  // The real carousel is used here too, disabled, as there is nothing to scroll to yet. The media
  // type is on the block as in the loaded row.
  return (
    <div
      className={carouselCss.block({ mediaType: thumbnail.mediaType, skeleton: true })}
      aria-busy="true"
    >
      <Carousel config={carousel} disabled>
        {films}
      </Carousel>
    </div>
  );
};
FilmListSkeleton.displayName = "FilmListSkeleton";
