export { WexelFilmTrailerButtonComponent } from "./button/FilmTrailerButton.tsx";
export { chooseFilmTrailer } from "./chooseFilmTrailer.ts";
export { getVideoSourceType, VideoSourceType } from "./player/getVideoSourceType.ts";
