/*
 * Shows the genres of the surrounding film, either as a list of tags or as one entry of a
 * description list. It builds on FilmOrSkeleton directly, since FilmDetail takes a single string
 * and genres are several items.
 */
import { getGenres } from "ulk-domain/browsing";
import { DescriptionListItem } from "../../../basics/description-list/DescriptionListItem.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { FilmOrSkeleton } from "../context/FilmOrSkeleton.tsx";
import { plainFilmDetailSchema } from "./FilmDetail.tsx";
import type { PlainFilmDetailProps } from "./FilmDetail.tsx";
import "./FilmGenres.css";

/**
 * Has no config on purpose of the schema, where it is optional: without one, the tags are drawn.
 */
const defaults = { displayText: { label: "Genres" } };

const css = cssBlock("wx-film-genres");

export const FilmGenres = ({ config, displayText }: PlainFilmDetailProps) => {
  const i18n = useI18n();
  return (
    <FilmOrSkeleton skeleton={<div className={css.block({ skeleton: true }, "wx-skeleton")} />}>
      {(film) => {
        const genres = getGenres(film.genreIds);
        // Otherwise an empty list, or a title with nothing after it, would remain on the page.
        if (genres.length === 0) return null;
        // The label, and with it showLabel, matters only in this layout; the tags have none.
        if (config?.inDescriptionList)
          return (
            <DescriptionListItem
              className={css.block()}
              title={displayText.label}
              hideTitle={!config.showLabel}
              description={genres.map(({ name }) => i18n.translatable(name))}
            />
          );
        return (
          <ul className={css.block()}>
            {genres.map(({ id, name }) => (
              <li key={id} className={css.element("tag")}>
                {i18n.translatable(name)}
              </li>
            ))}
          </ul>
        );
      }}
    </FilmOrSkeleton>
  );
};
FilmGenres.displayName = "FilmGenres";

export const WexelFilmGenresComponent = publicComponent(
  FilmGenres,
  defaults,
  plainFilmDetailSchema,
);
