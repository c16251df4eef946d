import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getMemberData } from "./memberDetails.ts";

/** Nothing until it is loaded, as with the two below. */
export const getWatchlistFilms = selector(() => {
  const films = getMemberData(stores.loyalty.data.memberWatchlistFilmsById);
  return films && Object.values(films);
});

export const getWatchlistFilmIds = selector(() => getWatchlistFilms()?.map(({ filmId }) => filmId));

export const isFilmInWatchlist = (filmId: string) => getWatchlistFilmIds()?.includes(filmId);
