/*
 * Draws the outline of the film list while the films are loading: a block for each film, and in it
 * a block for each cinema with a row of showtime placeholders. The ids and the config come from
 * the picker's context, so film details and cinema names are left out here if the config hides
 * them. The blocks carry the class names of the real list, so that styles for those apply here
 * too.
 */
import { DetailSkeleton } from "../../../basics/detail/Detail.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmThumbnailSkeleton } from "../../films/thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleSkeleton } from "../../films/title/FilmTitleUI.tsx";
import { ShowtimeListSkeleton } from "../list/ShowtimeList.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import "./ShowtimePickerFilm.css";

const filmCss = cssBlock("wx-showtime-picker-film");
const siteCss = cssBlock("wx-showtime-picker-site");
const siteDetailsCss = cssBlock("wx-showtime-picker-site-details");

/**
 * The same for each cinema, as the real number isn't used here.
 */
const showtimesOfSite = 7;

/** One placeholder for each id, or two while these aren't known. */
const placeholdersFor = (ids: readonly string[]) => (ids.length > 0 ? ids : ["1", "2"]);

const SiteSkeleton = () => {
  const { siteDetails } = useShowtimePicker().config;
  return (
    <div className={siteCss.block({ skeleton: true })}>
      {siteDetails.show && (
        <div className={siteDetailsCss.block()}>
          <div className={siteDetailsCss.element("heading")}>
            <div className={siteDetailsCss.element("name", { skeleton: true }, "wx-skeleton")} />
          </div>
        </div>
      )}
      <ShowtimeListSkeleton numberOfShowtimes={showtimesOfSite} />
    </div>
  );
};

/**
 * With 3 film ids and no site ids, for example, this draws 3 films with 2 cinemas each, so 6 rows
 * of 7 showtime placeholders.
 */
export const ShowtimePickerFilmListSkeleton = () => {
  const { filmIds, siteIds, config } = useShowtimePicker();
  // The media type is needed even if the details are hidden, as it is also a modifier of the
  // film's block.
  const { show: showFilmDetails, mediaType } = config.filmDetails;
  return (
    <div className="wx-showtime-picker-film-list">
      {placeholdersFor(filmIds).map((filmId) => (
        <div
          key={filmId}
          className={filmCss.block({ noFilmDetails: !showFilmDetails, [mediaType]: true })}
        >
          {showFilmDetails && (
            <>
              <div className="wx-showtime-picker-film-thumbnail">
                <FilmThumbnailSkeleton mediaType={mediaType} />
              </div>
              <div className="wx-showtime-picker-film-details">
                <FilmTitleSkeleton />
              </div>
              <DetailSkeleton className="wx-film-runtime" />
            </>
          )}
          <div className="wx-showtime-picker-site-list">
            {placeholdersFor(siteIds).map((siteId) => (
              <SiteSkeleton key={siteId} />
            ))}
          </div>
        </div>
      ))}
    </div>
  );
};
ShowtimePickerFilmListSkeleton.displayName = "ShowtimePickerFilmListSkeleton";
