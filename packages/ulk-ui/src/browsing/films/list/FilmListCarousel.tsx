/*
 * Lays films out in a carousel and draws them in full only as the guest gets near them.
 * `useRowsInReach` decides how many are drawn, and the film that holds its `endRef` marks where
 * more are needed.
 */
import type { ReactNode } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { Carousel } from "../../../basics/carousel/Carousel.tsx";
import { useRowsInReach } from "../../../basics/row-list/useRowsInReach.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmThumbnailSkeleton } from "../thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleUI } from "../title/FilmTitleUI.tsx";
import type { FilmListProps } from "./FilmList.defaults.ts";

interface FilmListCarouselProps extends Pick<FilmListProps, "config"> {
  films: readonly Film[];
  children: (film: Film) => ReactNode;
}

const css = cssBlock("wx-film-list-carousel");
/**
 * The block that `FilmListFilm` uses as well, so its elements are styled inside these items.
 */
const filmCss = cssBlock("wx-film-list-film");

/** What a phone shows at once. */
const firstFilms = 3;
/** How many films before the last drawn one the next are drawn. */
const reach = 4;

/** Films that are far away have only their titles, so that the row keeps its height. */
export const FilmListCarousel = ({ config, films, children }: FilmListCarouselProps) => {
  const { mediaType } = config.thumbnail;
  const { rows, endRef } = useRowsInReach(films, firstFilms);
  // With 11 of 18 films drawn this is 7, so the eighth film carries the ref. With 3 drawn, 3 - 4
  // would be negative, so the first film does. Once all are drawn there is nothing to wait for,
  // and no film gets it.
  const endIndex = rows.length < films.length ? Math.max(0, rows.length - reach) : undefined;
  return (
    <div className={css.block({ mediaType })}>
      <Carousel config={config.carousel}>
        {films.map((film, index) => (
          <li
            key={film.id}
            ref={index === endIndex ? endRef : undefined}
            className={filmCss.block({ waiting: index >= rows.length })}
          >
            {index < rows.length ? (
              children(film)
            ) : (
              <>
                <FilmThumbnailSkeleton mediaType={mediaType} />
                <FilmTitleUI as="span" film={film} />
              </>
            )}
          </li>
        ))}
      </Carousel>
    </div>
  );
};
FilmListCarousel.displayName = "FilmListCarousel";
