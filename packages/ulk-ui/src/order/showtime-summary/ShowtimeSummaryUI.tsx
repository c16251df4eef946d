/*
 * Draws the summary for a showtime that is already known: an optional backdrop, then thumbnail,
 * title, details, attribute legend and order total. The film is looked up once and passed down to
 * the images, the title and the details, whereas the order total is given nothing and finds its
 * own data. Settings decide which optional parts appear, and some are also passed on as CSS
 * modifiers so that the layout can react to them. Being an observer, it draws again when the film
 * record or other observable data that it reads changes.
 */
import { observer } from "mobx-react-lite";
import { getFilm, getFilmCensorRating } from "ulk-domain/browsing";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { getShowtimeAttributes } from "../../basics/attributes/getShowtimeAttributes.ts";
import { FilmImageUI } from "../../browsing/films/image/FilmImageUI.tsx";
import { FilmImageMediaType } from "../../browsing/films/image/filmImages.ts";
import { FilmTitleUI } from "../../browsing/films/title/FilmTitleUI.tsx";
import { AttributeLegend } from "../../browsing/showtimes/attribute-legend/AttributeLegend.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { WexelOrderTotalsComponent } from "../totals/OrderTotals.tsx";
import type { ShowtimeSummaryProps } from "./ShowtimeSummary.defaults.ts";
import { ShowtimeSummaryDetails } from "./ShowtimeSummaryDetails.tsx";
import "./ShowtimeSummary.css";

interface ShowtimeSummaryUIProps extends ShowtimeSummaryProps {
  /**
   * Required here, unlike in the public component, which looks it up and draws this one only when
   * it is found.
   */
  showtime: Showtime;
}

const css = cssBlock("wx-showtime-summary");

/**
 * A component of its own, so that attributes are gathered and filtered only when the legend is
 * switched on.
 */
const ShowtimeSummaryAttributeLegend = observer((props: ShowtimeSummaryUIProps) => {
  const { showtime, config, displayText, cdnOptions } = props;
  // The defaults stand in only for undefined settings: no label, and a filter that lets each
  // attribute through.
  const { showLabel = false, attributeFilterFn = (attributes) => attributes } =
    config.attributeLegend;
  // The helper takes a list of showtimes, hence the list of one. The filter gets the whole list at
  // once, so it can reorder attributes as well as drop them.
  const attributes = attributeFilterFn(getShowtimeAttributes([showtime]));
  // Checked after filtering, so a filter that removes everything leaves no empty box around the
  // legend.
  if (attributes.length === 0) return null;
  return (
    <div className="wx-showtime-summary-attribute-legend">
      <AttributeLegend
        heading={displayText.attributeLegendLabel}
        showLabel={showLabel}
        attributes={attributes}
        viewLegendButtonLabel={displayText.attributeLegendViewButtonLabel}
        modalHelpText={displayText.attributeLegendModalHelpText}
        iconCdnOptions={cdnOptions.attributeIcon}
      />
    </div>
  );
});
ShowtimeSummaryAttributeLegend.displayName = "ShowtimeSummaryAttributeLegend";

/** Reads the film, the cinema and the chosen seats. */
export const ShowtimeSummaryUI = observer((props: ShowtimeSummaryUIProps) => {
  const { showtime, config, displayText, assets, cdnOptions } = props;
  const { showFilmBackdrop, showOrderTotal } = config;
  // The media type goes to the image as well as to the class names of the wrapper and thumbnail,
  // so that image and layout agree on the shape.
  const { show: showThumbnail, mediaType } = config.filmThumbnail;
  const film = getFilm(showtime.filmId);
  // The showtime's film has to be in the store by now; a missing one stops the rendering instead
  // of leaving a summary without a title.
  if (!film) throw new Error(`Cannot find film ${showtime.filmId}.`);
  return (
    <div className={css.block()}>
      {showFilmBackdrop && (
        <div className={css.element("backdrop")}>
          <FilmImageUI
            film={film}
            config={{ mediaType: FilmImageMediaType.Backdrop }}
            cdnOptions={{ filmImage: cdnOptions.filmBackdropImage }}
          />
        </div>
      )}
      <div className={css.element("wrapper", { filmBackdrop: showFilmBackdrop })}>
        <div
          className={css.element("showtime-info-wrapper", {
            showThumbnail,
            showOrderTotal,
            mediaType,
          })}
        >
          {showThumbnail && (
            <div className={css.element("thumbnail", { mediaType })}>
              <FilmImageUI
                film={film}
                config={{ mediaType }}
                cdnOptions={{ filmImage: cdnOptions.filmThumbnailImage }}
              />
            </div>
          )}
          <FilmTitleUI
            as={config.filmTitle.headingLevel}
            film={film}
            censorRating={getFilmCensorRating(film)}
            censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
          />
          <ShowtimeSummaryDetails
            film={film}
            showtime={showtime}
            config={config}
            displayText={displayText}
            assets={assets}
          />
        </div>
        {config.attributeLegend.show && <ShowtimeSummaryAttributeLegend {...props} />}
        {showOrderTotal && <WexelOrderTotalsComponent />}
      </div>
    </div>
  );
});
ShowtimeSummaryUI.displayName = "ShowtimeSummaryUI";
