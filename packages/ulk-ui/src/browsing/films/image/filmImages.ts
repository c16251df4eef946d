/*
 * Turns a film and a media type into a picture's address, and adds the alt text and placeholder
 * type that image components need. The names of the media types are also parts of other keys, so a
 * new type needs an entry in `mediaNames`, a matching method of the CDN client and an alt text.
 */
import { cdnClient } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { Film } from "ulk-domain/sales-api/contract";
import { useUlkContext } from "../../../frame/useUlkContext.ts";

export const FilmImageMediaType = {
  Advertisement: "Advertisement",
  Backdrop: "Backdrop",
  Poster: "Poster",
  Still: "Still",
  TitleTreatment: "TitleTreatment",
} as const;
export type FilmImageMediaType = keyof typeof FilmImageMediaType;

/**
 * Names of the CDN client's methods. `satisfies` demands one for each type, yet keeps the literal
 * names that the indexed call needs.
 */
const mediaNames = {
  Advertisement: "advertisement",
  Backdrop: "backdrop",
  Poster: "poster",
  Still: "still",
  TitleTreatment: "titleTreatment",
} as const satisfies Record<FilmImageMediaType, string>;

export const getFilmImageUrl = (
  film: Film,
  mediaType: FilmImageMediaType,
  size?: MediaSizeOptions,
) => {
  const mediaName = mediaNames[mediaType];
  // The type may come from the chain's content.
  if (!mediaName) throw new Error(`Cannot get URL for unknown media type: '${mediaType}'.`);
  return cdnClient.instance.film(film)[mediaName](size);
};

/** Props for an `Image` or a `HeroBanner` that shows the film. */
export const useFilmImage = (
  film: Film,
  mediaType: FilmImageMediaType,
  size?: MediaSizeOptions,
) => {
  const { i18n, accessibilityText } = useUlkContext();
  const src = getFilmImageUrl(film, mediaType, size);
  const filmTitle = i18n.translatable(film.title);
  // The key is built from the type: "Poster" reads `filmPosterAltTextFormat`.
  const alt = i18n.template(accessibilityText[`film${mediaType}AltTextFormat`], { filmTitle });
  return { src, alt, placeholderType: `film${mediaType}` } as const;
};
