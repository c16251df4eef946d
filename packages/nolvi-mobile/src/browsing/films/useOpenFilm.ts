import {
  createShowtimeQuery,
  getFilmScreeningDates,
  loadFilmScreeningDates,
  loadShowtimesForFirstBusinessDate,
} from "ulk-domain/browsing";
import type { Film } from "ulk-domain/sales-api/contract";
import { useNavigateToFilm } from "../../navigation/destinations.ts";

/** Loads during the page transition what the film's page shows last. The page reports a failure. */
const preloadShowtimes = (filmId: string) => {
  const query = createShowtimeQuery([filmId]);
  if (query.siteIds.length === 0 || getFilmScreeningDates(query)) return;
  for (const load of [loadFilmScreeningDates, loadShowtimesForFirstBusinessDate])
    load(query).catch(() => {});
};

/** Opens a film's page. */
export const useOpenFilm = () => {
  const navigateToFilm = useNavigateToFilm();
  return ({ id }: Film) => {
    preloadShowtimes(id);
    navigateToFilm(id);
  };
};
