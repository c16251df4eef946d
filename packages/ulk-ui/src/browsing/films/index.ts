export { WexelFilmContextComponent } from "./context/FilmContext.tsx";
export { useFilmContext } from "./context/FilmContextValue.ts";
export { WexelFilmClassificationDescriptionComponent } from "./details/FilmClassificationDescription.tsx";
export { FilmCustomActionList } from "./details/FilmCustomActionList.tsx";
export { WexelFilmGenresComponent } from "./details/FilmGenres.tsx";
export { WexelFilmActorsComponent, WexelFilmDirectorsComponent } from "./details/FilmPeople.tsx";
export { WexelFilmReleaseDateComponent } from "./details/FilmReleaseDate.tsx";
export { WexelFilmRuntimeComponent } from "./details/FilmRuntime.tsx";
export { WexelFilmSynopsisComponent } from "./details/FilmSynopsis.tsx";
export { WexelFilmThumbnailComponent } from "./thumbnail/FilmThumbnail.tsx";
export { WexelFilmTitleComponent } from "./title/FilmTitle.tsx";
export { FilmListMode } from "./list/FilmList.defaults.ts";
export { WexelFilmListComponent } from "./list/FilmList.tsx";
export {
  FilmHeroBannerMediaType,
  FilmHeroBannerType,
} from "./hero-banner/FilmHeroBanner.defaults.ts";
export { WexelFilmHeroBannerComponent } from "./hero-banner/FilmHeroBanner.tsx";
export type { FilmThumbnailMediaType } from "./thumbnail/filmThumbnailProps.ts";
