/*
 * Finds the showtime of the surrounding order context and hands it to the summary's drawing part.
 * The context gives only an id; the record comes from the browsing store, which may not have it
 * yet, and then a skeleton or nothing takes its place. As the component is a MobX observer, it
 * draws again when the observable data that it read changes, so it needs no loading state of its
 * own. The exported component wraps it with default props and a schema.
 */
import { observer } from "mobx-react-lite";
import { getShowtime } from "ulk-domain/browsing";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { FilmImageSkeleton } from "../../browsing/films/image/FilmImageUI.tsx";
import { FilmTitleSkeleton } from "../../browsing/films/title/FilmTitleUI.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { useOrderContextShowtimeId } from "../context/useOrderContextShowtimeId.ts";
import { showtimeSummaryDefaults, showtimeSummarySchema } from "./ShowtimeSummary.defaults.ts";
import type { ShowtimeSummaryProps } from "./ShowtimeSummary.defaults.ts";
import { ShowtimeSummaryUI } from "./ShowtimeSummaryUI.tsx";
import "./ShowtimeSummary.css";

const css = cssBlock("wx-showtime-summary");

/**
 * Shares its block, wrapper and thumbnail class names with ShowtimeSummaryUI, so a class renamed
 * there has to be renamed here too.
 */
const ShowtimeSummarySkeleton = ({ config }: Pick<ShowtimeSummaryProps, "config">) => {
  const { show: showThumbnail, mediaType } = config.filmThumbnail;
  return (
    <div className={css.block({ skeleton: true })}>
      <div className={css.element("showtime-info-wrapper", { showThumbnail, mediaType })}>
        {showThumbnail && (
          <div className={css.element("thumbnail", { mediaType })}>
            <FilmImageSkeleton mediaType={mediaType} />
          </div>
        )}
        <FilmTitleSkeleton />
        <div
          className={css.element("showtime-summary-details", { skeleton: true }, "wx-skeleton")}
        />
      </div>
    </div>
  );
};
ShowtimeSummarySkeleton.displayName = "ShowtimeSummarySkeleton";

/** The film and showtime being booked, at the top of each order page. */
export const ShowtimeSummary = observer((props: ShowtimeSummaryProps) => {
  // Both hooks run before the first return, because React needs the same hooks in each render.
  const { enableSkeletonLoadingIndicators } = useConfig();
  const showtimeId = useOrderContextShowtimeId();
  if (!showtimeId) return null;
  const showtime = getShowtime(showtimeId);
  if (showtime) return <ShowtimeSummaryUI {...props} showtime={showtime} />;
  // Reached only with an id whose showtime isn't in the store.
  return enableSkeletonLoadingIndicators ? <ShowtimeSummarySkeleton config={props.config} /> : null;
});
ShowtimeSummary.displayName = "ShowtimeSummary";

export const WexelShowtimeSummaryComponent = publicComponent(
  ShowtimeSummary,
  showtimeSummaryDefaults,
  showtimeSummarySchema,
);
