import { getFilmCensorRating } from "ulk-domain/browsing";
import type { CastAndCrewMember, Film } from "ulk-domain/sales-api/contract";
import { FilmSynopsisLength } from "../../../frame/vocabulary.ts";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import { hasAllPlaceholderValues } from "../../../texts/placeholders.ts";

/** If a format has only minutes, these are all of them. Empty for an unknown runtime. */
export const formatRuntime = (
  minutes: number | undefined,
  runtimeFormat: string,
  i18n: I18nFormatter,
) =>
  minutes
    ? i18n.template(
        runtimeFormat,
        hasAllPlaceholderValues(runtimeFormat, { minutes })
          ? { minutes }
          : { hours: Math.floor(minutes / 60), minutes: minutes % 60 },
      )
    : "";

export const formatPersonNameList = (people: readonly CastAndCrewMember[], i18n: I18nFormatter) =>
  i18n.personNameList(people.map(({ name }) => name));

/** In the current language; empty if the film has no such synopsis. */
export const getFilmSynopsis = (film: Film, length: FilmSynopsisLength, i18n: I18nFormatter) => {
  const full = i18n.translatable(film.synopsis);
  const short = i18n.translatable(film.shortSynopsis);
  if (length === FilmSynopsisLength.FullOnly) return full;
  if (length === FilmSynopsisLength.ShortOnly) return short;
  return length === FilmSynopsisLength.Longest ? full || short : short || full;
};

/** Why the film has its rating: the chain's own words for this film, or else those of the rating. */
export const getClassificationDescription = (film: Film, i18n: I18nFormatter) =>
  i18n.translatable(film.censorRatingNote) ||
  i18n.translatable(getFilmCensorRating(film)?.classificationDescription);
