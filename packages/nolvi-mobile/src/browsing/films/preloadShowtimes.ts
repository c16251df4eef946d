import {
  createShowtimeQuery,
  getFilmScreeningDates,
  loadFilmScreeningDates,
  loadShowtimesForFirstBusinessDate,
} from "ulk-domain/browsing";

/** Loads during the page transition what the film's page shows last. The page reports a failure. */
export const preloadShowtimes = (filmId: string) => {
  const query = createShowtimeQuery([filmId]);
  if (query.siteIds.length === 0 || getFilmScreeningDates(query)) return;
  for (const load of [loadFilmScreeningDates, loadShowtimesForFirstBusinessDate])
    load(query).catch(() => {});
};
