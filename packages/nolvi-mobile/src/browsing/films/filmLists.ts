import { FilmCategory } from "ulk-domain/sales-api/contract";

interface FilmListNames {
  /** Shared with the components that change the filter. */
  filterId: string;
  /** Identifies the list to the service that promotes films. */
  componentId: string;
}

/** The start loads it, so that Home is drawn with its films at once. */
export const homeFilmList = { filterId: "home", componentId: "home-film-list" };

const alwaysVisibleFilterValues = { category: [FilmCategory.NowShowing, FilmCategory.ComingSoon] };

/** The films at the guest's cinemas, for components and loaders. */
export const getFilmList = ({ filterId, componentId }: FilmListNames) => ({
  filter: { filterId, filterBySelectedSites: true, alwaysVisibleFilterValues },
  componentId,
});
