/*
 * Picks the message for a picker without films, and the title of the film that it may name. The
 * first reason that fits wins: a selected filter option, then film details that are shown, then
 * the film on that date.
 */
import { getFilm } from "ulk-domain/browsing";
import { countSelectedFilterOptions, FilterType, ShowtimeFilterKey } from "ulk-domain/filters";
import type { ShowtimePickerProps } from "./ShowtimePickerContext.ts";
import type { ShowtimePickerSettings } from "./showtimePickerSchema.ts";

/**
 * Counts over all showtime filter keys, so one selected option in one section is enough.
 */
const hasSelectedOptions = (filterId: string) =>
  countSelectedFilterOptions({
    id: filterId,
    type: FilterType.Showtime,
    keys: Object.values(ShowtimeFilterKey),
  }) > 0;

/** Says why a picker has no films to show. */
export const getNoFilmsMessage = (
  { filter, filmDetails }: Pick<ShowtimePickerSettings["config"], "filter" | "filmDetails">,
  /** Those that the picker is limited to. */
  [filmId, ...otherFilmIds]: readonly string[] = [],
): ShowtimePickerProps["invalidStateMessage"] => {
  // Must come first, as a picker that shows film details would otherwise never get the filter
  // message.
  if (filter && hasSelectedOptions(filter.filterId)) return { messageType: "NoShowtimesForFilter" };
  if (filmDetails.show) return { messageType: "NoShowtimesForSitesOnDate" };
  // One film id gives the title of that film, if it is found. None, or two and more, leave the
  // title undefined.
  return {
    messageType: "NoShowtimesForFilmOnDate",
    messageFilmTitle: filmId && otherFilmIds.length === 0 ? getFilm(filmId)?.title : undefined,
  };
};
