import { mapDefined } from "../records/lists.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getListedRecords } from "./getListedRecords.ts";

export const getFilm = (filmId: string) => getLastPayload(stores.browsing.data.filmsById[filmId]);

export const getFilms = selector((filmIds: readonly string[]) => mapDefined(filmIds, getFilm));

/** In the order of the server; nothing until they are loaded. */
export const getAllFilms = selector(() =>
  getListedRecords(stores.browsing.data.allFilmIds, getFilm),
);

/** What a cinema shows; nothing until that is loaded. */
export const getSiteFilms = selector((siteId: string) =>
  getListedRecords(stores.browsing.data.filmIdsBySiteId[siteId], getFilm),
);
