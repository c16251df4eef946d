import type { FilmScreeningDate } from "../sales-api/contract/films.ts";

interface FilmAtSite {
  filmId: string;
  siteId: string;
}

const isScreened = ({ filmScreenings }: FilmScreeningDate, { filmId, siteId }: FilmAtSite) =>
  filmScreenings.some(
    (screening) =>
      screening.filmId === filmId && screening.sites.some((site) => site.siteId === siteId),
  );

/** The next day on which a cinema shows a film; after the last one, the latest earlier day. */
export const getAdjacentScreeningDate = (
  dates: readonly FilmScreeningDate[],
  businessDate: string,
  film: FilmAtSite,
) => {
  const days = dates
    .filter((date) => isScreened(date, film))
    .map((date) => date.businessDate)
    .toSorted();
  return days.find((day) => day > businessDate) ?? days.filter((day) => day < businessDate).at(-1);
};
