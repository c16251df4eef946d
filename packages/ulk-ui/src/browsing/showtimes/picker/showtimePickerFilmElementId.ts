/** The id of a film's element, for pages that scroll to it. */
export const showtimePickerFilmElementId = (filmId: string) =>
  `wx-showtime-picker-film-list__item--film-id-${filmId}`.toLowerCase();
