/*
 * Draws one film as an article: its header, a legend of the attributes, the cinemas with their
 * showtimes and a link to more. Settings come from the picker's context and decide which of these
 * parts appear. FilmProvider wraps them all, because the parts of the header take the film from
 * there and not from a prop.
 */
import { observer } from "mobx-react-lite";
import { getFilmAvailability } from "ulk-domain/browsing";
import type { Film, Showtime } from "ulk-domain/sales-api/contract";
import { getShowtimeAttributes } from "../../../basics/attributes/getShowtimeAttributes.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmProvider } from "../../films/context/FilmProvider.tsx";
import { AttributeLegend } from "../attribute-legend/AttributeLegend.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import { ShowtimePickerFilmActionLink } from "./ShowtimePickerFilmActionLink.tsx";
import { ShowtimePickerFilmHeader } from "./ShowtimePickerFilmHeader.tsx";
import { showtimePickerFilmElementId } from "./showtimePickerFilmElementId.ts";
import { ShowtimePickerSiteList } from "./ShowtimePickerSiteList.tsx";
import "./ShowtimePickerFilm.css";

interface ShowtimePickerFilmProps {
  film: Film;
  /** Of this film, at all cinemas. */
  showtimes: readonly Showtime[];
}

const css = cssBlock("wx-showtime-picker-film");

/**
 * Explains the attributes of this film's showtimes at all cinemas together, so there is one legend
 * for each film and not one for each cinema.
 */
const Legend = observer(({ showtimes }: Pick<ShowtimePickerFilmProps, "showtimes">) => {
  const { config, displayText, cdnOptions } = useShowtimePicker();
  // Without a filter function the attributes pass unchanged.
  const { attributeFilterFn = (attributes) => attributes } = config.attributeLegend;
  const attributes = attributeFilterFn(getShowtimeAttributes(showtimes));
  // Checked after filtering, so a filter that removes everything also removes the legend with its
  // button.
  if (attributes.length === 0) return null;
  return (
    <AttributeLegend
      showLabel={false}
      heading={displayText.attributeLegendLabel}
      attributes={attributes}
      viewLegendButtonLabel={displayText.attributeLegendViewButtonLabel}
      modalHelpText={displayText.attributeLegendModalHelpText}
      iconCdnOptions={cdnOptions.attributeIcon}
    />
  );
});
Legend.displayName = "Legend";

/** A film with its showtimes at each cinema. */
export const ShowtimePickerFilm = observer(({ film, showtimes }: ShowtimePickerFilmProps) => {
  const { config } = useShowtimePicker();
  // The media type becomes a modifier of the block, such as "Poster", and stays there without the
  // details. Styles can tell that case by noFilmDetails.
  const { show: showFilmDetails, mediaType } = config.filmDetails;
  return (
    <FilmProvider film={film} filmAvailability={getFilmAvailability(film.id)}>
      <article
        id={showtimePickerFilmElementId(film.id)}
        className={css.block({ noFilmDetails: !showFilmDetails, [mediaType]: true })}
      >
        {showFilmDetails && <ShowtimePickerFilmHeader film={film} />}
        {config.attributeLegend.show && <Legend showtimes={showtimes} />}
        <ShowtimePickerSiteList filmId={film.id} showtimes={showtimes} />
        {config.filmActionLink.show && <ShowtimePickerFilmActionLink film={film} />}
      </article>
    </FilmProvider>
  );
});
ShowtimePickerFilm.displayName = "ShowtimePickerFilm";
