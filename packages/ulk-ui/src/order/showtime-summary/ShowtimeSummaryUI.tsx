import type { MediaSizeOptions } from "ulk-domain/media";
import type { CensorRating, Film } from "ulk-domain/sales-api/contract";
import { FilmImageUI } from "../../browsing/films/image/FilmImageUI.tsx";
import { FilmTitleUI } from "../../browsing/films/title/FilmTitleUI.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import "./ShowtimeSummary.css";

interface ShowtimeSummaryDetail {
  id: "site" | "screen" | "startsAt" | "runtime" | "seats";
  heading: string;
  detail: string;
}

interface ShowtimeSummaryUIProps {
  film: Film;
  censorRating?: CensorRating;
  details: readonly ShowtimeSummaryDetail[];
  config: {
    filmThumbnail: { show: boolean; mediaType: "Poster" | "Still" | "Backdrop" };
    filmTitle: { headingLevel: HeadingLevel };
  };
  cdnOptions?: Partial<Record<"filmThumbnailImage" | "censorRatingIcon", MediaSizeOptions>>;
}

const css = cssBlock("wx-showtime-summary");
const detailsCss = cssBlock("wx-showtime-summary-details");
const itemCss = cssBlock("wx-showtime-summary-showtime-detail-item");

/** The film and showtime being booked, at the top of each order page. */
export const ShowtimeSummaryUI = (props: ShowtimeSummaryUIProps) => {
  const { film, censorRating, details, config, cdnOptions } = props;
  const { show: showThumbnail, mediaType } = config.filmThumbnail;
  return (
    <div className={css.block()}>
      <div className={css.element("wrapper")}>
        <div className={css.element("showtime-info-wrapper", { showThumbnail, mediaType })}>
          {showThumbnail && (
            <div className={css.element("thumbnail", { mediaType })}>
              <FilmImageUI
                film={film}
                config={{ mediaType }}
                cdnOptions={{ filmImage: cdnOptions?.filmThumbnailImage }}
              />
            </div>
          )}
          <FilmTitleUI
            as={config.filmTitle.headingLevel}
            film={film}
            censorRating={censorRating}
            censorRatingIconCdnOptions={cdnOptions?.censorRatingIcon}
          />
          <dl className={detailsCss.element("details-grid", { mediaType })}>
            {details.map(({ id, heading, detail }) => (
              <div key={id} className={itemCss.block({ [id]: true })}>
                <dt>{heading}</dt>
                <dd>{detail}</dd>
              </div>
            ))}
          </dl>
        </div>
      </div>
    </div>
  );
};
ShowtimeSummaryUI.displayName = "ShowtimeSummaryUI";
