/*
 * Draws the title of a film with its censor rating, as a link that the picker's settings and
 * events control. The film comes as a prop and is passed on to the title, so no film context is
 * needed for it here.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { getCensorRating } from "ulk-domain/browsing";
import type { Film } from "ulk-domain/sales-api/contract";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmTitleUI } from "../../films/title/FilmTitleUI.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

interface FilmProps {
  film: Film;
}

const css = cssBlock("wx-showtime-picker-film-details");

/**
 * Both the address and the listener are optional. The handler is made only if there is a listener,
 * and hands it the film instead of the click event.
 */
const FilmLink = ({ film, children }: FilmProps & { children: ReactNode }) => {
  const { config, events } = useShowtimePicker();
  const { onFilmClicked } = events;
  return (
    <Link
      href={config.filmUrlFactory?.(film)}
      onClick={onFilmClicked && (() => onFilmClicked(film))}
    >
      {children}
    </Link>
  );
};

export const ShowtimePickerFilmDetails = observer(({ film }: FilmProps) => {
  // The rating is looked up while drawing, and only for a film that has a rating id; otherwise the
  // title gets undefined.
  const { config, cdnOptions } = useShowtimePicker();
  return (
    <div className={css.block()}>
      <FilmLink film={film}>
        <FilmTitleUI
          as={config.filmDetails.headingLevel}
          film={film}
          censorRating={film.censorRatingId ? getCensorRating(film.censorRatingId) : undefined}
          censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
        />
      </FilmLink>
    </div>
  );
});
ShowtimePickerFilmDetails.displayName = "ShowtimePickerFilmDetails";
