import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmTitleSkeleton } from "../../films/title/FilmTitleUI.tsx";
import { ShowtimeListSkeleton } from "../list/ShowtimeList.tsx";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";

const css = cssBlock("wx-showtime-picker-film-list");
const filmCss = cssBlock("wx-showtime-picker-film");
const siteCss = cssBlock("wx-showtime-picker-site");
const siteDetailsCss = cssBlock("wx-showtime-picker-site-details");

const showtimesOfSite = 7;

/** As many placeholders as there are ids, or a few while they aren't known. */
const placeholdersFor = (ids: readonly string[]) => (ids.length > 0 ? ids : ["1", "2"]);

const SitePlaceholder = () => (
  <div className={siteCss.block({ skeleton: true })}>
    {useShowtimePicker().config.siteDetails.show && (
      <div className={siteDetailsCss.element("heading", { skeleton: true }, "wx-skeleton")} />
    )}
    <ShowtimeListSkeleton numberOfShowtimes={showtimesOfSite} />
  </div>
);

export const ShowtimePickerFilmListSkeleton = () => {
  const { filmIds, siteIds, config } = useShowtimePicker();
  const { show: showFilmDetails, mediaType } = config.filmDetails;
  return (
    <div className={css.block({ skeleton: true })}>
      {placeholdersFor(filmIds).map((filmId) => (
        <div
          key={filmId}
          className={filmCss.block({ noFilmDetails: !showFilmDetails, [mediaType]: true })}
        >
          {showFilmDetails && <FilmTitleSkeleton />}
          {placeholdersFor(siteIds).map((siteId) => (
            <SitePlaceholder key={siteId} />
          ))}
        </div>
      ))}
    </div>
  );
};
ShowtimePickerFilmListSkeleton.displayName = "ShowtimePickerFilmListSkeleton";
