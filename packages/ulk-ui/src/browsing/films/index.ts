export { WexelFilmClassificationDescriptionComponent } from "./details/FilmClassificationDescription.tsx";
export { FilmCustomActionList } from "./details/FilmCustomActionList.tsx";
export { WexelFilmGenresComponent } from "./details/FilmGenres.tsx";
export { WexelFilmActorsComponent, WexelFilmDirectorsComponent } from "./details/FilmPeople.tsx";
export { WexelFilmReleaseDateComponent } from "./details/FilmReleaseDate.tsx";
export { WexelFilmRuntimeComponent } from "./details/FilmRuntime.tsx";
export { WexelFilmSynopsisComponent } from "./details/FilmSynopsis.tsx";
export { WexelFilmThumbnailComponent } from "./thumbnail/FilmThumbnail.tsx";
export { WexelFilmTitleComponent } from "./title/FilmTitle.tsx";
