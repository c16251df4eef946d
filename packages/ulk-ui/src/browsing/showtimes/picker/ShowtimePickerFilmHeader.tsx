/*
 * Draws the upper part of a film in the picker: thumbnail, title and synopsis, custom actions,
 * runtime and trailer button. The film prop serves the links only; the other parts get no film
 * from here, so the header has to stand within a FilmProvider, as in ShowtimePickerFilm. Settings,
 * texts, assets and events come from the picker's context and are handed on in the shape each part
 * expects.
 */
import type { ReactNode } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmCustomActionList } from "../../films/details/FilmCustomActionList.tsx";
import { FilmPromotedTag } from "../../films/details/FilmPromotedTag.tsx";
import { FilmRuntime } from "../../films/details/FilmRuntime.tsx";
import { FilmSynopsis } from "../../films/details/FilmSynopsis.tsx";
import { FilmThumbnail } from "../../films/thumbnail/FilmThumbnail.tsx";
import { FilmTitle } from "../../films/title/FilmTitle.tsx";
import { FilmWatchlistButton } from "../../films/watchlist-button/FilmWatchlistButton.tsx";
import { FilmTrailerButton } from "../../trailers/button/FilmTrailerButton.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

interface FilmProps {
  film: Film;
}

const thumbnailCss = cssBlock("wx-showtime-picker-film-thumbnail");
const detailsCss = cssBlock("wx-showtime-picker-film-details");

/**
 * Used around both the thumbnail and the title, so a click on either has the same effect. Address
 * and listener are optional, and without a listener no handler is set.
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

/**
 * The watchlist button is turned off within the thumbnail and drawn after the link instead.
 * Turning it on in both places would show it twice.
 */
const Thumbnail = ({ film }: FilmProps) => {
  const { config, cdnOptions, events } = useShowtimePicker();
  // Used twice: as a modifier for the styles of the block and as the kind of image that the
  // thumbnail shows. Both have to agree.
  const { mediaType } = config.filmDetails;
  return (
    <div className={thumbnailCss.block({ [mediaType]: true })}>
      <FilmPromotedTag componentId={config.componentId} />
      <FilmLink film={film}>
        <FilmThumbnail
          config={{ mediaType, showWatchlistButton: false }}
          cdnOptions={cdnOptions}
          events={events}
        />
      </FilmLink>
      {/* Beside the link, as there can be no button in it. */}
      <FilmWatchlistButton config={{ iconOnly: true }} events={events} />
    </div>
  );
};

/**
 * The heading is outside and the link inside, so the title is drawn as a span to avoid a heading
 * within a heading.
 */
const Details = ({ film }: FilmProps) => {
  const { config, displayText, cdnOptions } = useShowtimePicker();
  return (
    <div className={detailsCss.block()}>
      {/* In a link that is a button it would be no heading for screen readers. */}
      <Heading level={config.filmDetails.headingLevel}>
        <FilmLink film={film}>
          <FilmTitle as="span" cdnOptions={cdnOptions} />
        </FilmLink>
      </Heading>
      <FilmSynopsis
        config={{ length: config.filmSynopsisLength, showLabel: false, inDescriptionList: false }}
        displayText={{ label: displayText.filmSynopsisLabel }}
      />
    </div>
  );
};

/** What a guest wants to know of a film before its showtimes. */
export const ShowtimePickerFilmHeader = ({ film }: FilmProps) => {
  const { config, displayText, assets, events } = useShowtimePicker();
  // Each group has its own show setting. The wrapper of the trailer button is drawn even without
  // the button, so its place in the layout stays. The trailer settings are passed on whole, with
  // showLabel set last so that it wins.
  const { customFilmActions, playTrailerButton } = config;
  return (
    <>
      <Thumbnail film={film} />
      <Details film={film} />
      {customFilmActions.show && <FilmCustomActionList />}
      <FilmRuntime
        config={{ showLabel: true, inDescriptionList: false }}
        displayText={{ label: displayText.runtimeLabel }}
      />
      <div className="wx-showtime-picker-film__trailer-button-wrapper">
        {playTrailerButton.show && (
          <FilmTrailerButton
            config={{ ...playTrailerButton, showLabel: true }}
            displayText={displayText}
            assets={assets}
            events={events}
          />
        )}
      </div>
    </>
  );
};
ShowtimePickerFilmHeader.displayName = "ShowtimePickerFilmHeader";
