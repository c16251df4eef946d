/*
 * Connects the thumbnail to the film context and makes it public. FilmOrSkeleton hands over the
 * film or shows the skeleton, which gets the same media type as the picture. The public version
 * adds the defaults and the schema for its props.
 */
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { FilmOrSkeleton } from "../context/FilmOrSkeleton.tsx";
import { filmThumbnailDefaults, filmThumbnailSchema } from "./filmThumbnailProps.ts";
import type { FilmThumbnailProps } from "./filmThumbnailProps.ts";
import { FilmThumbnailSkeleton, FilmThumbnailUI } from "./FilmThumbnailUI.tsx";

/** The picture of the surrounding film. */
export const FilmThumbnail = (props: FilmThumbnailProps) => (
  <FilmOrSkeleton skeleton={<FilmThumbnailSkeleton mediaType={props.config.mediaType} />}>
    {(film) => <FilmThumbnailUI {...props} film={film} />}
  </FilmOrSkeleton>
);
FilmThumbnail.displayName = "FilmThumbnail";

export const WexelFilmThumbnailComponent = publicComponent(
  FilmThumbnail,
  filmThumbnailDefaults,
  filmThumbnailSchema,
);
