/*
 * Checks which message a picker without films gets, for a filter with a selection, one without and
 * one that was never built, and for pickers limited to one film or two. The setup runs once as the
 * module loads, and all cases share the films and filters that it stores.
 */
import { buildShowtimeFilter, setFilterValue } from "ulk-domain/filters";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { expect, it } from "vitest";
import { exampleFilms } from "../../films/exampleFilms.ts";
import { getNoFilmsMessage } from "./getNoFilmsMessage.ts";

const { ferry, signal } = exampleFilms;
// The title in a message is looked up by film id, so the films must be stored before the cases
// run.
mergeBrowsingRelatedData({ films: [ferry, signal] }, 30);

/**
 * The cast lets the showtime leave out its other fields.
 */
const showtimes = [{ id: "1", filmId: ferry.id, attributeIds: ["ov"] }] as Showtime[];
// Both filters are built from the same showtime, so they differ only in the option selected below.
for (const filterId of ["untouched", "used"]) buildShowtimeFilter(filterId, showtimes);
const selection = { key: "attribute", value: "ov", selected: true } as const;
setFilterValue({ id: "used", type: "Showtime", ...selection });

// The first two cases differ only in the filter, which shows that a selected option goes before
// the film details setting.
it.each([
  { filterId: "used", showsFilms: true, type: "NoShowtimesForFilter" },
  { filterId: "untouched", showsFilms: true, type: "NoShowtimesForSitesOnDate" },
  { filterId: "unknown", showsFilms: false, type: "NoShowtimesForFilmOnDate" },
  { showsFilms: false, filmIds: [ferry.id], type: "NoShowtimesForFilmOnDate", title: ferry.title },
  { showsFilms: false, filmIds: [ferry.id, signal.id], type: "NoShowtimesForFilmOnDate" },
])("filter $filterId, films shown: $showsFilms, limited to $filmIds: $type", (given) => {
  const { filterId, showsFilms, filmIds, type, title } = given;
  const filmDetails = { show: showsFilms, mediaType: "Poster", headingLevel: "h2" } as const;
  const filter = filterId ? { filterId } : undefined;
  const message = getNoFilmsMessage({ filter, filmDetails }, filmIds);
  // As toEqual skips undefined properties, a case without a title passes whether the message lacks
  // the title or has it as undefined.
  expect(message).toEqual({ messageType: type, messageFilmTitle: title });
});
