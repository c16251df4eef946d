/*
 * Splits one film's showtimes by cinema and draws an entry for each cinema of the picker. The site
 * ids of the context decide which cinemas appear and in what order, and the showtimes only fill
 * them.
 */
import { useMemo } from "react";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { groupBy } from "ulk-domain/records";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useShowtimePicker } from "./ShowtimePickerContext.ts";
import { noShowtimes } from "./noShowtimes.ts";
import { ShowtimePickerSite } from "./ShowtimePickerSite.tsx";

interface ShowtimePickerSiteListProps {
  filmId: string;
  showtimes: readonly Showtime[];
}

const css = cssBlock("wx-showtime-picker-site-list");

/** Also names cinemas that don't show the film. */
export const ShowtimePickerSiteList = ({ filmId, showtimes }: ShowtimePickerSiteListProps) => {
  const { siteIds } = useShowtimePicker();
  // With site ids A and B and showtimes at B and C, A is listed without showtimes, B with its own,
  // and C not at all.
  const showtimesBySiteId = useMemo(() => groupBy(showtimes, ({ siteId }) => siteId), [showtimes]);
  return (
    <ul className={css.block()}>
      {siteIds.map((siteId) => (
        <li key={siteId}>
          <ShowtimePickerSite
            siteId={siteId}
            filmId={filmId}
            showtimes={showtimesBySiteId.get(siteId) ?? noShowtimes}
          />
        </li>
      ))}
    </ul>
  );
};
ShowtimePickerSiteList.displayName = "ShowtimePickerSiteList";
