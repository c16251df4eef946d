/*
 * Draws the hero banner for a film of which only the id is given. `Loaded` gets the loader, the
 * stored data, a skeleton and a failure message, and hands the film to `FilmHeroBannerUI` together
 * with the other settings.
 */
import { observer } from "mobx-react-lite";
import { getFilm, getFilmAvailability, loadFilmWithAvailability } from "ulk-domain/browsing";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import type { FilmHeroBannerSettings } from "./FilmHeroBanner.defaults.ts";
import { FilmHeroBannerSkeleton, FilmHeroBannerUI } from "./FilmHeroBannerUI.tsx";

interface FilmHeroBannerNormalProps extends FilmHeroBannerSettings {
  filmId: string;
}

/**
 * Availability is read before the film, so a film that is stored without it doesn't count as
 * loaded and the banner isn't drawn half informed.
 */
export const FilmHeroBannerNormal = observer(({ filmId, ...props }: FilmHeroBannerNormalProps) => (
  <Loaded
    load={loadFilmWithAvailability}
    args={[filmId]}
    data={getFilmAvailability(filmId) && getFilm(filmId)}
    skeleton={<FilmHeroBannerSkeleton config={props.config} />}
    failed={getFailedMessage(props, "wx-film-hero-banner-message")}
  >
    {(film) => (
      <FilmHeroBannerUI {...props} film={film} filmAvailability={getFilmAvailability(film.id)} />
    )}
  </Loaded>
));
FilmHeroBannerNormal.displayName = "FilmHeroBannerNormal";
